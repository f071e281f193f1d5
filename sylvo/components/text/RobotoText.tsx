import type { Text, TextProps } from 'react-native';

// 'react-native' itself would hand out the component below: see metro.config.js.
const PlainText: typeof Text = require('react-native/Libraries/Text/Text').default;

/**
 * Stands in for the toolkit's text on Android, in libraries too. Makers put fonts of their own on their
 * phones, whose other widths would break our layouts. A font that the text's own style names wins.
 */
export default function RobotoText({ style, ...others }: TextProps) {
  return <PlainText {...others} style={[roboto, style]} />;
}

RobotoText.displayName = 'Text';

const roboto = { fontFamily: 'Roboto' };
