import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import type { FieldComponentProps, FormValues } from '~/components/form/types';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { OtherFeeItem } from '~/services/Procurement/purchaseOrder';
import { dividerColor, grayTextColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { OtherFeeEditor } from './OtherFeeEditor';
import type { FeeKeys } from './otherFees';

interface OtherCostsBlockProps extends FieldComponentProps<readonly OtherFeeItem[] | null>, FeeKeys {
  title?: string;
  /** Stands before the number of each line in the editor. */
  subTitle?: string;
  unit?: string;
  /** Only shows the lines. */
  isDetail?: boolean;
  isTopBorder?: boolean;
  isBottomBorder?: boolean;
  titleStyle?: StyleProp<TextStyle>;
}

/** Freight, discounts and the like, which are edited in a sheet. */
export default function OtherCostsBlock({
  value,
  onChange,
  title = '其他费用',
  subTitle = '费用',
  unit = '元',
  typeKey = 'sumSymbol',
  labelKey = 'name',
  valueKey = 'amount',
  isDetail = false,
  isTopBorder = true,
  isBottomBorder = false,
  titleStyle,
}: OtherCostsBlockProps) {
  const [isOpen, setOpen] = useState(false);
  const lines: readonly FormValues[] = value ?? [];
  const save = (saved: OtherFeeItem[]) => {
    setOpen(false);
    onChange?.(saved);
  };

  return (
    <View style={[styles.block, isTopBorder && styles.top, isBottomBorder && styles.bottom]}>
      <Row style={styles.heading}>
        <Text style={[styles.title, isDetail && styles.quiet, titleStyle]}>{title || '其他事项'}</Text>
        {isDetail ? (
          !lines.length && <Text style={styles.quiet}>无</Text>
        ) : (
          <TouchableOpacity style={styles.edit} onPress={() => setOpen(true)} accessibilityRole="button">
            {!lines.length && <Text style={styles.hint}>如运费、优惠、抹零</Text>}
            <Text style={styles.link}>{lines.length ? '修改' : '+增加'}</Text>
          </TouchableOpacity>
        )}
      </Row>
      {lines.map((line, index) => (
        <Text key={index} style={styles.line}>
          {`(${String(line[typeKey]) === '1' ? '增加' : '减少'})${line[labelKey] ?? ''}: `}
          <Text bold style={styles.amount}>{`${line[valueKey] ?? ''}${unit}`}</Text>
        </Text>
      ))}
      {!isDetail && (
        <OtherFeeEditor
          {...{ title, subTitle, unit, typeKey, labelKey, valueKey }}
          visible={isOpen}
          data={value}
          affirmCallBack={save}
          cancelCallBack={() => setOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: spaces.edge, borderColor: dividerColor },
  top: { borderTopWidth: 1 },
  bottom: { borderBottomWidth: 1 },
  heading: { alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  title: { fontSize: fontSizes.body },
  quiet: { fontSize: fontSizes.body, color: grayTextColor },
  edit: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spaces.s,
    minHeight: 48,
  },
  hint: { fontSize: fontSizes.note, color: noteColor },
  link: { fontSize: fontSizes.body, color: primaryColor },
  line: { marginBottom: spaces.s, fontSize: 14, color: grayTextColor },
  amount: { fontSize: 14 },
});
