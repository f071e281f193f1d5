import { useFocusEffect } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { asWrapper } from './asWrapper';
import { applyOrientation } from './OrientationPreference';

/** Each time the screen comes to the front, the phone turns as it wishes and the navigation has ended. */
export function withNavigationEvents<Props extends object>(WrappedScreen: ComponentType<Props>) {
  function ScreenWithNavigationEvents(props: Props) {
    useFocusEffect(arrive);
    return (
      <View style={AppStyles.fitParentV}>
        <WrappedScreen {...props} />
      </View>
    );
  }

  const screen = asWrapper('withNavigationEvents', ScreenWithNavigationEvents, WrappedScreen);

  function arrive() {
    applyOrientation(screen.orientationPreference);
    NavigationService.navigationEnded();
  }

  return screen;
}
