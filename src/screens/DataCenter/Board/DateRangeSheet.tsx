import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { mayAskFor } from '~/components/filter/dayRange';
import { FilterFooter } from '~/components/filter/FilterFooter';
import { Divider } from '~/components/layout/Dividers';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';

export interface DateRange {
  startDate: string;
  endDate: string;
}

interface DateRangeSheetProps {
  visible: boolean;
  value: DateRange;
  onClose: () => void;
  onReset: () => void;
  onConfirm: (range: DateRange) => void;
}

export function DateRangeSheet({ visible, value, onClose, onReset, onConfirm }: DateRangeSheetProps) {
  const dates = useRef<DateRangeFieldRef>(null);
  return (
    <SheetPopWindow isVisible={visible} dismissCallBack={onClose} appendViewStyles={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.title}>选择时间</Text>
        <TouchableOpacity style={styles.cancel} onPress={onClose} accessibilityRole="button">
          <Text style={styles.cancelText}>取消</Text>
        </TouchableOpacity>
      </View>
      <Divider />
      <DateRangeField ref={dates} type="day" startDate={value.startDate} endDate={value.endDate} />
      <FilterFooter
        onReset={onReset}
        onConfirm={() => {
          const startDate = dates.current?.getStartDate() ?? '';
          const endDate = dates.current?.getEndDate() ?? '';
          if (mayAskFor(startDate, endDate)) onConfirm({ startDate, endDate });
        }}
      />
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  head: { height: 52, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 17, fontWeight: 'bold' },
  cancel: {
    position: 'absolute',
    right: 0,
    height: 52,
    minWidth: touchSize,
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  cancelText: { color: grayTextColor },
});
