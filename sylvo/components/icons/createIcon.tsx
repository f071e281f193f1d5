import type { ComponentProps } from 'react';
import { Path, type PathProps } from 'react-native-svg';
import Icon, { type IconSize } from './Icon.component';

/** One filled outline, in the icon's colour unless it has a `fill` of its own. */
type IconLayer = Pick<PathProps, 'fill' | 'fillOpacity' | 'opacity'> & { d: string };

type IconDrawing = {
  /** Also the title, unless the caller gives one. */
  name: string;
  viewBox?: string;
  /** Only for an icon that has a size of its own. */
  size?: IconSize;
  /** From back to front. */
  layers: readonly IconLayer[];
};

export type IconAttributes = Omit<ComponentProps<typeof Icon>, 'children'>;

/**
 * Makes an icon. Whatever the caller gives beyond the icon's own settings replaces them, the drawing aside:
 * so a button can draw an icon of fixed size at its own size.
 */
export function createIcon({ name, viewBox, size, layers }: IconDrawing) {
  const drawing = layers.map(layer => (
    // Phones don't hand the surface's fill rule down to the layers, and holes would be filled.
    <Path key={layer.d} fill="currentColor" fillRule="evenodd" clipRule="evenodd" {...layer} />
  ));

  return Object.assign(
    (attributes: IconAttributes) => (
      <Icon viewBox={viewBox} size={size} {...attributes} title={attributes.title || name}>
        {drawing}
      </Icon>
    ),
    { displayName: name },
  );
}
