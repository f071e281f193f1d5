import { HeaderTitle } from '@react-navigation/elements';
import type { ComponentProps } from 'react';

export type FormTitleProps = ComponentProps<typeof HeaderTitle>;

/** The title of a recording form in its header, where small phones have no room for it on one line. */
export const FormTitle = ({ style, ...others }: FormTitleProps) => (
  <HeaderTitle
    {...others}
    numberOfLines={2}
    adjustsFontSizeToFit
    minimumFontScale={0.7}
    style={[style, { textAlign: 'center' }]}
  />
);
