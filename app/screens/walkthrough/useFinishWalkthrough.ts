import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { walkthroughViewed } from '@/app/connectivity';
import type { WalkthroughKey } from '@/app/state/records/WalkthroughKey';

/** Gives what the last page's button does: these walkthroughs aren't offered again, and the screen closes. */
export function useFinishWalkthrough(...viewed: WalkthroughKey[]): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  return () => {
    // A second tap while the screen is closing would close the one below as well.
    if (!navigation.isFocused()) return;
    for (const walkthrough of viewed) dispatch(walkthroughViewed(walkthrough));
    navigation.goBack();
  };
}
