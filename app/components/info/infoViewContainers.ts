import { StyleSheet } from 'react-native';

/** Where an info view stands on the page that a route opens for it. */
export const infoViewContainers = StyleSheet.create({
  centerJustifiedContainer: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  topJustifiedContainer: { alignItems: 'center', justifyContent: 'flex-start' },
});
