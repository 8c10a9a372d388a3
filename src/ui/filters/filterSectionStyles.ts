import { StyleSheet } from 'react-native';
import { ThemeColors } from '../theme';

/** The styles of all filter sections, and of other boxes with a list to choose from. */
export const filterSectionStyles = StyleSheet.create({
  filter: { marginVertical: 20 },
  marginBottom: { marginBottom: 20 },
  text: { fontSize: 15 },

  // A row of pills
  categories: { height: 70, alignItems: 'center', columnGap: 10 },
  button: { minWidth: 120, height: 45 },

  // A search field over a list
  brandBox: {
    marginTop: 20,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: ThemeColors.fontColorGray,
    backgroundColor: ThemeColors.white,
    overflow: 'hidden',
  },
  searchInput: { height: 45, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  brandScrollView: { height: 220, paddingHorizontal: 10 },
  brandItem: { height: 45, flexDirection: 'row', alignItems: 'center' },
  brandItemIcon: { width: 24, alignItems: 'center' },
  brandItemText: { flex: 1, textAlign: 'center' },

  // Two fields side by side
  priceFilter: { flexDirection: 'row', columnGap: 20 },
  textInput: {
    flex: 1,
    minWidth: 0,
    height: 44,
    borderBottomWidth: 1,
    borderBottomColor: 'rgb(168, 166, 166)',
  },
});
