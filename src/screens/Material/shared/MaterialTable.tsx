import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import { Row } from '~/components/layout/Row';
import { pickerDate } from '~/components/pickers/picker';
import { DataTable, type DataTableProps } from '~/components/table/DataTable';
import { keyOf } from '~/components/table/tableLayout';
import type { RowKey } from '~/components/table/tableProps';
import { FormatNumber } from '~/components/text/FormatNumber';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { SelectMaterialButton } from './SelectMaterialButton';

/** Something that is set in several rows at once. */
export interface BatchAction {
  text: string;
  /** Gets the places of the ticked rows; false when the person gave up. */
  run: (indexes: number[]) => Promise<unknown>;
}

/** Sets a day. */
export const dayAction = (apply: (indexes: number[], day: string) => void): BatchAction => ({
  text: '设置日期',
  async run(indexes) {
    const today = dayjs();
    const options = { selectedValue: today.format('YYYY-MM-DD'), maxYear: today.year() + 3 };
    const day = await pickerDate(options).catch(() => undefined);
    if (!day) return false;
    apply(indexes, day);
  },
});

interface MaterialTableProps extends Omit<DataTableProps<MaterialRow>, 'dataSource' | 'rowSelection' | 'tableFooter'> {
  /** The label with what belongs to it. */
  row: Omit<FormRowProps, 'value' | 'children'>;
  rows: readonly MaterialRow[];
  /** How many of the rows can be ticked: the last ones may be empty. */
  filledCount?: number;
  total?: { title: string; value?: number; style?: StyleProp<TextStyle> };
  batch?: readonly BatchAction[];
  /** Shows the round button. */
  onSelect?: () => void;
  selectText?: string;
  children?: ReactNode;
}

/** A labelled table of materials that is filled in, with its total and the button that picks materials. */
export function MaterialTable({
  row,
  rows,
  filledCount = rows.length,
  total,
  batch = [],
  onSelect,
  selectText,
  children,
  ...table
}: MaterialTableProps) {
  const [ticked, setTicked] = useState<RowKey[]>();
  const filled = rows.slice(0, filledCount);

  const run = async (action: BatchAction) => {
    const indexes = filled.flatMap((one, index) => (ticked?.includes(keyOf(one, index, table.rowKey)) ? index : []));
    if (!indexes.length) return Toast.show('请先选择材料');
    if ((await action.run(indexes)) !== false) setTicked(undefined);
  };

  // In a frame the table reaches both sides, and only the texts keep off them.
  const inset = row.isTable && styles.inset;

  return (
    <View>
      <FormRow {...row} isTable={false} leftStyle={[inset, row.leftStyle]} inline={false}>
        <View style={styles.content}>
          {batch.length > 0 && filled.length > 0 && (
            <Row style={[styles.batch, inset]}>
              {ticked &&
                batch.map((action) => <Link key={action.text} text={action.text} onPress={() => run(action)} />)}
              <Link text={ticked ? '取消' : '批量设置'} onPress={() => setTicked(ticked ? undefined : [])} />
            </Row>
          )}
          <DataTable
            {...table}
            dataSource={ticked ? filled : rows}
            rowSelection={ticked && { selectedRowKeys: ticked, onChange: setTicked }}
          />
          {total && (
            <Row style={[styles.total, inset]}>
              <Text style={styles.totalTitle}>{total.title}</Text>
              {total.value ? (
                <FormatNumber value={total.value} style={[styles.sum, total.style]} />
              ) : (
                <Text style={[styles.sum, styles.none, total.style]}>系统生成</Text>
              )}
            </Row>
          )}
          {onSelect && !ticked && <SelectMaterialButton text={selectText} onPress={onSelect} />}
        </View>
      </FormRow>
      {children}
    </View>
  );
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} onPress={onPress} accessibilityRole="button">
    <Text style={styles.linkText}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  content: { flex: 1 },
  inset: { paddingHorizontal: spaces.edge },
  batch: { justifyContent: 'flex-end', marginTop: -spaces.s },
  link: { minHeight: touchSize, justifyContent: 'center', paddingLeft: spaces.m },
  linkText: { fontSize: fontSizes.body, color: primaryColor },
  total: { minHeight: touchSize, alignItems: 'center', gap: spaces.edge },
  totalTitle: { fontSize: fontSizes.body },
  sum: { flex: 1, fontSize: fontSizes.body, fontWeight: '500', textAlign: 'right' },
  none: { fontWeight: 'normal', color: noteColor },
});
