/*
 * Decides where a retry leads: to the first screen, to the flow's own retry, to the check of a
 * fixed camera or to the connecting screen of a portable one. The cases are tried in this order
 * when the button is pressed, on the state of that moment. The hook also watches over the closing
 * of pages that take the camera with them.
 */
import { type NavigationAction, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { askToDiscardChanges } from '@/app/connectivity';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { openRoute } from '@/app/state/navigation/openRoute';
import type { ConnectionErrorParams } from '@/app/state/navigation/routeParameters';
import { AuthRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { getCurrentInstallationId, getIsKivoInstallation } from '@/app/state/selectors/currentInstallation';
import { startConnectionCheck } from './startConnectionCheck';
import { useCloseOnceOnline } from './useCloseOnceOnline';
import { useHasLostPortable } from './useHasLostPortable';

/**
 * Gives what the retry button of a connection error does. A promise lasts as long as the retry. The page closes by
 * itself when there is nothing left to retry.
 */
export function useRetryConnection(params: ConnectionErrorParams = {}): () => void | Promise<void> {
  const { onRetryConnection, localConnectingParams, leavesCamera } = params;
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const hasLostPortable = useHasLostPortable();
  const isOver = useCloseOnceOnline(params);

  const close = useEffectEvent(
    async (event: { data: { action: NavigationAction }; preventDefault(): void }) => {
      // Going back by itself once the camera is online is a GO_BACK too, and isOver lets it pass
      // without a question. The retry's replace and the popToTop below have other types.
      const isClosedByHand = ['GO_BACK', 'POP'].includes(event.data.action.type) && !isOver;
      if (!leavesCamera || !isClosedByHand) return;
      // Has to come before the await, as the navigation looks at the event as soon as the listener
      // returns.
      event.preventDefault();
      const isAgreed = await askToDiscardChanges();
      // Another screen may have come to the front while the question was open.
      if (isAgreed && navigation.isFocused()) navigation.dispatch(StackActions.popToTop());
    },
  );
  useEffect(() => navigation.addListener('beforeRemove', event => close(event)), [navigation]);

  return () => {
    logEvent(Func.Retried, Op.ConnectingToCamera);
    // Has to come first: after the log-out the camera no longer counts as portable, and the retry
    // would start the check of a fixed one.
    if (hasLostPortable()) return openRoute(navigation, AuthRoutes.SELECT_APP_MODE);
    if (onRetryConnection) return onRetryConnection();
    const state = getState();
    if (!getIsKivoInstallation(state)) return startConnectionCheck(navigation);
    // Without the current installation's id that screen would join nothing.
    const connecting = localConnectingParams ?? { installationId: getCurrentInstallationId(state) };
    navigation.dispatch(StackActions.replace(TabbedInstallationRoutes.LOCAL_CONNECTING, connecting));
  };
}
