import Check from 'lucide-react-native/icons/check';
import type { ReactElement, ReactNode, Ref } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { dividerColor, primaryColor } from '~/theme/colors';
import { DataList } from '../lists/DataList';
import { Text } from '../text/Text';
import { BottomSelectModal, type BottomSelectModalProps, type BottomSelectRef } from './BottomSelectModal';

/** What is chosen with the row that stands for all. */
interface AllRecords {
  $all: true;
}

type Overlay = Omit<BottomSelectModalProps<unknown, unknown>, 'renderOverlay' | 'onSelect' | 'ref'>;

export interface SelectListSheetProps<Row> extends Overlay {
  data?: readonly Row[] | null;
  /** The field that identifies a record; the chosen value is one of this field. */
  rowKey?: string;
  labelKey?: string;
  /** A field that tells records of the same name apart, shown below it. */
  noteKey?: string;
  /** A first row that stands for all records. */
  hasAll?: boolean;
  allTitle?: string;
  onSelect?: (record: Row & Partial<AllRecords>) => void;
  title?: ReactNode;
  /** In place of the words for an empty list, such as while it loads. */
  whenEmpty?: ReactElement;
  warpRef?: Ref<BottomSelectRef>;
}

type Entry = Record<string, unknown> & Partial<AllRecords>;

const ROW_HEIGHT = 50;

/** A sheet that lists records with a check mark on the chosen one. */
export function SelectListSheet<Row extends object>({
  data,
  rowKey = 'id',
  labelKey = 'name',
  noteKey,
  hasAll = false,
  allTitle = '所有的',
  onSelect,
  whenEmpty,
  warpRef,
  ...rest
}: SelectListSheetProps<Row>) {
  const all: Entry = { [rowKey]: '', [labelKey]: allTitle, $all: true };
  const records = (data ?? []).filter(Boolean) as readonly unknown[] as readonly Entry[];
  const rows = hasAll ? [all, ...records] : records;

  return (
    <BottomSelectModal<unknown, unknown>
      {...rest}
      ref={warpRef}
      height={Math.max(ROW_HEIGHT * rows.length + 60, 200)}
      onSelect={onSelect as (record: unknown) => void}
      renderOverlay={(select, selected) => (
        <DataList
          data={rows}
          rowKey={rowKey}
          extraData={selected}
          ListEmptyComponent={whenEmpty}
          renderRow={({ item: record }) => {
            const isChosen = record.$all ? isAll(selected) : record[rowKey] === selected;
            return (
              <TouchableOpacity
                style={styles.row}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                onPress={() => (record.$all ? select({ $all: true }) : select(record, record[rowKey]))}
              >
                <View style={styles.label}>
                  <Text numberOfLines={1}>{String(record[labelKey] ?? '')}</Text>
                  {noteKey && record[noteKey] ? (
                    <Text note numberOfLines={1}>
                      {String(record[noteKey])}
                    </Text>
                  ) : null}
                </View>
                {isChosen && <Check size={22} color={primaryColor} />}
              </TouchableOpacity>
            );
          }}
        />
      )}
    />
  );
}

/** Before any choice, all are meant. */
const isAll = (value: unknown) => value == null || value === '' || Boolean((value as Partial<AllRecords>).$all);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    marginLeft: 16,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  label: { flex: 1, marginRight: 12 },
});
