import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { FieldComponentProps, FormValues } from '../../../components/form/types';
import { Text } from '../../../components/text/Text';
import { dividerColor, grayTextColor, placeholderTextColor, primaryColor } from '../../../theme/colors';
import { fontSizes, spaces } from '../../../theme/sizes';
import { amountOf, OtherItemsEditor } from '../../Machinery/shared/OtherItemsEditor';

export interface ExtraFeesRowProps extends FieldComponentProps<readonly FormValues[] | null> {
  title?: string;
  /** Only shows the fees. */
  isDetail?: boolean;
}

/** Haulage, fitting and the like, which are edited in a sheet. */
export function ExtraFeesRow({ value, onChange, title = '额外费用', isDetail }: ExtraFeesRowProps) {
  const [isOpen, setOpen] = useState(false);
  const fees = value ?? [];
  return (
    <View style={styles.block}>
      <TouchableOpacity
        style={styles.heading}
        disabled={isDetail}
        onPress={() => setOpen(true)}
        accessibilityRole={isDetail ? undefined : 'button'}
      >
        <Text style={[styles.title, isDetail && styles.quiet]}>{title}</Text>
        {!fees.length && <Text style={styles.hint}>{isDetail ? '无' : '如:拖车、安装费等'}</Text>}
        {!isDetail && <Text style={styles.link}>{fees.length ? '修改' : '+增加'}</Text>}
      </TouchableOpacity>
      {fees.map((fee, index) => (
        <Text key={index} style={styles.fee}>{`${fee.remarkName ?? '-'}: ${amountOf(fee) ?? '-'}元`}</Text>
      ))}
      {isOpen && (
        <OtherItemsEditor
          data={fees}
          title={title}
          subTitle="费用"
          subContent="金额"
          affirmCallBack={(saved) => {
            setOpen(false);
            onChange?.(saved);
          }}
          cancelCallBack={() => setOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: spaces.edge, borderTopWidth: 1, borderBottomWidth: 1, borderColor: dividerColor },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: 48 },
  title: { flex: 1, fontSize: fontSizes.body },
  quiet: { color: grayTextColor },
  hint: { fontSize: fontSizes.note, color: placeholderTextColor },
  link: { fontSize: fontSizes.body, color: primaryColor },
  fee: { marginBottom: spaces.s, fontSize: 14, color: grayTextColor },
});
