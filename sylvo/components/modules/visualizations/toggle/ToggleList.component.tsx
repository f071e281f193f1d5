/*
 * Stacks its children in a plain View and, after the first render and whenever they change, checks
 * that they are toggles. The export adds the spacing props.
 */
import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { assertChildrenAreOfComponentType } from '@/sylvo/components/utilities/children';
import Toggle from './Toggle.component';

/** Toggles below one another, and nothing else. */
function ToggleList({ children, ...others }: ViewProps) {
  useEffect(() => assertChildrenAreOfComponentType(children, Toggle), [children]);
  return <View {...others}>{children}</View>;
}

export default withSpace(ToggleList);
