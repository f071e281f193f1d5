import { HeaderTitle } from '@react-navigation/elements';
import type { ComponentProps } from 'react';

export type PageTitleProps = ComponentProps<typeof HeaderTitle>;

/** The title in a header, where small phones have no room for a long one on one line. */
export const PageTitle = ({ style, ...others }: PageTitleProps) => (
  <HeaderTitle
    {...others}
    numberOfLines={2}
    adjustsFontSizeToFit
    minimumFontScale={0.7}
    style={[style, { textAlign: 'center' }]}
  />
);
