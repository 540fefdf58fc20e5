import { StyleSheet } from 'react-native';
import { normalColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** How the values of a sheet's rows look. */
export const rowStyles = StyleSheet.create({
  value: {
    flex: 1,
    minWidth: 0,
    paddingVertical: spaces.s,
    fontSize: fontSizes.body,
    fontWeight: 'bold',
    color: normalColor,
  },
  block: { fontSize: fontSizes.body, fontWeight: 'bold', color: normalColor },
  input: { minHeight: touchSize, paddingHorizontal: 0, fontWeight: 'normal' },
  right: { textAlign: 'right' },
  select: { flex: 1, minHeight: touchSize, paddingVertical: spaces.xs, flexDirection: 'row', alignItems: 'center' },
  atEnd: { justifyContent: 'flex-end' },
  choice: { flexShrink: 1, fontSize: fontSizes.body, color: normalColor },
  note: { fontSize: fontSizes.note, color: noteColor },
});
