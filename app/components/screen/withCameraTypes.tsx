/*
 * Reads two flags about the current installation from the store and hands them to the wrapped
 * component as props, so it needs no selectors of its own.
 */
import type { ComponentType } from 'react';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { getIsKivoInstallation, getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import { asWrapper } from './asWrapper';

export type CameraTypes = { isKivoInstall: boolean; isOutdoorInstall: boolean };

/** Tells a component which kind of camera the user is working with. */
export function withCameraTypes<Props extends object>(WrappedComponent: ComponentType<Props & CameraTypes>) {
  function ComponentWithCameraTypes(props: Props) {
    const isKivoInstall = useAppSelector(getIsKivoInstallation);
    const isOutdoorInstall = useAppSelector(getIsOutdoorInstallation);
    // The flags come after the spread, so they win over props of the same name from the caller.
    return <WrappedComponent {...props} isKivoInstall={isKivoInstall} isOutdoorInstall={isOutdoorInstall} />;
  }

  return asWrapper('withCameraTypes', ComponentWithCameraTypes, WrappedComponent);
}
