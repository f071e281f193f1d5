import type { FunctionComponent } from 'react';
import { getDisplayName } from './getDisplayName';
import type { OrientationPreference } from './OrientationPreference';

type Wrapper<Props> = FunctionComponent<Props> & { orientationPreference?: OrientationPreference };

/** Gives a wrapper its name, and all that stands on the wrapped component. */
export function asWrapper<Props>(
  wrapperName: string,
  wrapper: FunctionComponent<Props>,
  wrapped: { displayName?: string; name?: string },
): Wrapper<Props> {
  return Object.assign(wrapper, wrapped, { displayName: `${wrapperName}(${getDisplayName(wrapped)})` });
}
