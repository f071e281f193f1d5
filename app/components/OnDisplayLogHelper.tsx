/*
 * Wraps its children in a view and ties usage events to the time that the view is mounted. The
 * effect runs on mount and its cleanup on unmount. Both go through effect events, which see the
 * props of the latest render without being dependencies. So a new installation writes nothing by
 * itself, but a later Dismissed names it.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import type { Op } from '@/app/logging/Op';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';

type OnDisplayLogHelperProps = {
  op: Op;
  /** Named in the events. */
  installation?: InstallationRecord | null;
  includeDismissedLog?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Writes a usage event when its content appears and, if asked, another when it goes away. */
export function OnDisplayLogHelper({
  op,
  installation,
  includeDismissedLog = false,
  containerStyle,
  children,
}: OnDisplayLogHelperProps) {
  const log = useEffectEvent((func: Func) => {
    const attributes = new FormattedAttributesBuilder();
    if (installation) attributes.installation(installation);
    logEvent(func, op, attributes.format());
  });
  const logDismissed = useEffectEvent(() => {
    if (includeDismissedLog) log(Func.Dismissed);
  });

  // With op or installation as a dependency, a change of either would write another Displayed
  // although nothing new has appeared.
  useEffect(() => {
    log(Func.Displayed);
    return () => logDismissed();
  }, []);

  return <View style={[styles.container, containerStyle]}>{children}</View>;
}

const styles = StyleSheet.create({ container: { width: '100%', height: '100%' } });
