import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { DateRangeEditor } from '~/components/filter/DateRangeEditor';
import { mayAskFor } from '~/components/filter/dayRange';
import { FilterFooter } from '~/components/filter/FilterFooter';
import { RangeTile } from '~/components/filter/RangeTile';
import { DateWheel } from '~/components/pickers/DateWheel';
import { Text } from '~/components/text/Text';
import { dividerColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import type { FilterField } from './reportFilter';

type Values = Readonly<Record<string, unknown>>;

interface ReportFilterPanelProps {
  fields: readonly FilterField[];
  /** What has been entered so far, applied or not. */
  values: Values;
  onChange: (values: Values) => void;
  onSearch: (values: Values) => void;
}

/** The filters that the report itself brings. */
export function ReportFilterPanel({ fields, values, onChange, onSearch }: ReportFilterPanelProps) {
  // A wheel can't be turned while the panel scrolls.
  const [isOnWheel, setOnWheel] = useState(false);
  return (
    <View style={styles.panel}>
      <ScrollView scrollEnabled={!isOnWheel} keyboardShouldPersistTaps="handled">
        {fields.map((field) => (
          <View
            key={field.key}
            style={styles.field}
            onTouchStart={() => setOnWheel(Boolean(field.componentType?.match(/^(datetimeRange|monthPicker)$/)))}
            onTouchEnd={() => setOnWheel(false)}
            onTouchCancel={() => setOnWheel(false)}
          >
            <Text style={styles.label}>{field.label}</Text>
            <Editor
              field={field}
              value={values[field.key]}
              onChange={(value) => onChange({ ...values, [field.key]: value })}
            />
          </View>
        ))}
      </ScrollView>
      <FilterFooter
        confirmText="确认"
        onReset={() => {
          onChange({});
          onSearch({});
        }}
        onConfirm={() => {
          if (fields.every(({ key }) => isInOrder(values[key]))) onSearch(values);
        }}
      />
    </View>
  );
}

/** Ranges are the only values that are lists. */
const isInOrder = (value: unknown) => !Array.isArray(value) || mayAskFor(value[0], value[1]);

interface EditorProps {
  field: FilterField;
  value: unknown;
  onChange: (value: unknown) => void;
}

function Editor({ field: { componentType, format, label }, value, onChange }: EditorProps) {
  if (componentType === 'datetimeRange') {
    return (
      <DateRangeEditor
        type={format === 'YYYY-MM' ? 'month' : 'day'}
        placeholders={['开始时间', '结束时间']}
        value={value as string[] | undefined}
        onChange={onChange}
      />
    );
  }
  if (componentType === 'monthPicker') return <MonthPicker value={value as string | undefined} onChange={onChange} />;
  return (
    <AppTextInput
      style={styles.input}
      placeholder="请输入"
      accessibilityLabel={label ?? undefined}
      value={(value as string | undefined) ?? ''}
      onChangeText={onChange}
    />
  );
}

const MonthPicker = ({ value, onChange }: { value?: string; onChange: (month: string) => void }) => (
  <View>
    <RangeTile title="月份" isActive>
      {value || '请选择时间'}
    </RangeTile>
    <DateWheel type="month" value={value} onChange={onChange} />
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: whiteColor },
  field: { gap: 8, padding: 16, paddingBottom: 4 },
  label: { fontWeight: 'bold' },
  input: { minHeight: touchSize, paddingHorizontal: 12, borderWidth: 1, borderColor: dividerColor, borderRadius: 4 },
});
