import { StyleSheet } from 'react-native';

/** The looks of texts that the pages of all walkthroughs share. */
export const pageStyles = StyleSheet.create({
  title: { marginHorizontal: 44 },
  text: { marginTop: 16, marginHorizontal: 44 },
});
