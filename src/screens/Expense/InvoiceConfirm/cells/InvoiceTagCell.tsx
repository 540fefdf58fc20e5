import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { grayTextColor, newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Cell, CellLine, type CellProps, CellText } from './Cell';

export interface InvoiceTagCellProps extends CellProps {
  value: unknown;
  tags: readonly { title: string; type: number }[];
  /** Before `onChange`, also for the tag that is chosen already. */
  onRefresh?: (type: number) => void;
  onChange: (type: number) => void;
}

export const InvoiceTagCell = ({ title, ...line }: InvoiceTagCellProps) => (
  <Cell title={title}>
    <TagLine {...line} />
  </Cell>
);

export function TagLine({ edit, value, tags, onRefresh, onChange }: Omit<InvoiceTagCellProps, 'title'>) {
  const chosen = tags.find(({ type }) => type === value);
  return (
    <CellLine>
      {edit ? (
        tags.map((tag) => (
          <TouchableOpacity
            key={tag.type}
            style={[styles.pill, tag === chosen && styles.chosen]}
            hitSlop={touchMargin}
            onPress={() => {
              onRefresh?.(tag.type);
              onChange(tag.type);
            }}
            accessibilityRole="radio"
            accessibilityState={{ checked: tag === chosen }}
          >
            <Text style={[styles.text, tag === chosen && styles.chosenText]}>{tag.title}</Text>
          </TouchableOpacity>
        ))
      ) : (
        <CellText value={chosen?.title} />
      )}
    </CellLine>
  );
}

const touchMargin = { top: 7, bottom: 7, left: 4, right: 4 };

const styles = StyleSheet.create({
  pill: {
    minWidth: 64,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.edge,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: newBackgroundColor,
    backgroundColor: newBackgroundColor,
  },
  chosen: { borderColor: primaryColor, backgroundColor: whiteColor },
  text: { fontSize: fontSizes.body, color: grayTextColor },
  chosenText: { color: primaryColor },
});
