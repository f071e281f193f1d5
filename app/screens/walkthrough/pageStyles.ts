import { StyleSheet } from 'react-native';

/** The widest that a picture is drawn on a tablet. */
export const maxUIWidth = 700;

/** The looks of texts that the pages of all walkthroughs share. */
export const pageStyles = StyleSheet.create({
  title: { marginHorizontal: 44 },
  text: { marginTop: 16, marginHorizontal: 44 },
});
