import ChevronDown from 'lucide-react-native/icons/chevron-down';
import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { type KeyboardTypeOptions, StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { WorkContentItem } from '~/services/Workforce/labour';
import { grayColor, grayTextColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';
import type { ContentRow } from './registerRules';
import { WorkContentPicker } from './WorkContentPicker';

interface WorkContentTableProps {
  hasSupplier: boolean;
  contractId: string;
  items: readonly ContentRow[];
  onChange: (update: (items: readonly ContentRow[]) => ContentRow[]) => void;
}

/** What was done, and how much of it. */
export function WorkContentTable({ hasSupplier, contractId, items, onChange }: WorkContentTableProps) {
  const [isOpen, setOpen] = useState(false);
  const lastKey = useRef(0);
  const add = (item: WorkContentItem) => {
    const key = ++lastKey.current;
    onChange((rows) => [...rows, { ...item, key }]);
    setOpen(false);
  };
  const edit = (key: number, fields: Partial<ContentRow>) =>
    onChange((rows) => rows.map((row) => (row.key === key ? { ...row, ...fields } : row)));
  const remove = (key: number) => onChange((rows) => rows.filter((row) => row.key !== key));

  return (
    <View>
      <Row style={styles.row}>
        <Text style={[styles.cell, styles.content, styles.title]}>工作内容</Text>
        <Text style={[styles.cell, styles.unit, styles.title]}>单位</Text>
        <Text style={[styles.cell, styles.left, styles.title]}>剩余工作量</Text>
        <Text style={[styles.cell, styles.done, styles.title]}>本期完成工作量</Text>
      </Row>
      {items.map((row) => (
        <Row key={row.key} style={styles.row}>
          <Row style={[styles.cell, styles.content]}>
            <Text style={styles.contentText}>{row.content || '-'}</Text>
            <TouchableOpacity
              onPress={() => takeOut(() => remove(row.key))}
              hitSlop={14}
              accessibilityRole="button"
              accessibilityLabel={`移除${row.content ?? ''}`}
            >
              <X size={14} color={grayColor} />
            </TouchableOpacity>
          </Row>
          <Cell
            label={`${row.content ?? ''}单位`}
            value={row.unit}
            style={styles.unit}
            onChange={(unit) => edit(row.key, { unit })}
          />
          <Text style={[styles.cell, styles.left, styles.text]}>{row.surplusCount || '--'}</Text>
          <Cell
            label={`${row.content ?? ''}本期完成工作量`}
            value={row.completeCount}
            style={styles.done}
            keyboardType="decimal-pad"
            onChange={(completeCount) => edit(row.key, { completeCount })}
          />
        </Row>
      ))}
      {hasSupplier ? (
        <TouchableOpacity style={styles.add} onPress={() => setOpen(true)} accessibilityRole="button">
          <Text style={styles.link}>请选择工作内容</Text>
          <ChevronDown size={16} color={primaryColor} />
        </TouchableOpacity>
      ) : (
        <View style={styles.add}>
          <Text style={styles.none}>请先选择供应商</Text>
        </View>
      )}
      <WorkContentPicker visible={isOpen} contractId={contractId} onPick={add} onClose={() => setOpen(false)} />
    </View>
  );
}

interface CellProps {
  label: string;
  value?: string | null;
  style: object;
  keyboardType?: KeyboardTypeOptions;
  onChange: (text: string) => void;
}

const Cell = ({ label, value, style, keyboardType, onChange }: CellProps) => (
  <View style={[styles.cell, style]}>
    <AppTextInput
      style={styles.input}
      value={value ?? ''}
      onChangeText={onChange}
      placeholder="请输入"
      keyboardType={keyboardType}
      accessibilityLabel={label}
    />
  </View>
);

const line = { borderColor: grayTextColor };

const styles = StyleSheet.create({
  row: { minHeight: touchSize, borderBottomWidth: 1, ...line },
  cell: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2, borderRightWidth: 1, ...line },
  title: { paddingVertical: spaces.edge, fontSize: fontSizes.small, textAlign: 'center' },
  content: { flex: 1 },
  contentText: { flex: 1, fontSize: fontSizes.note, textAlign: 'center' },
  unit: { width: 45 },
  left: { width: 76 },
  done: { width: 108, borderRightWidth: 0 },
  text: { paddingVertical: spaces.edge, fontSize: fontSizes.note, textAlign: 'center' },
  input: { width: '100%', minHeight: touchSize, fontSize: fontSizes.note, textAlign: 'center' },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    minHeight: touchSize,
    borderBottomWidth: 1,
    ...line,
  },
  link: { color: primaryColor },
  none: { color: noteColor },
});
