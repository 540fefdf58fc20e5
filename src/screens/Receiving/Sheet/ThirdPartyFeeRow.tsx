import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Text } from '~/components/text/Text';
import { SheetLine } from '~/screens/Machinery/shared/SheetRows';
import { feeLines, ThirdPartyFeeEditor } from '~/screens/Receiving/shared/ThirdPartyFeeEditor';
import type { ThirdPartyFee } from '~/services/Receiving/receiving';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface ThirdPartyFeeRowProps {
  isEdit: boolean;
  title?: string;
  unit?: string;
  itemData?: ThirdPartyFee | null;
  onChange: (fee: ThirdPartyFee) => void;
}

/** What another supplier is paid for the delivery; it is no part of the delivery's amount. */
export function ThirdPartyFeeRow({
  isEdit,
  title = '第三方其他费用(元)',
  unit,
  itemData,
  onChange,
}: ThirdPartyFeeRowProps) {
  const [isOpen, setOpen] = useState(false);
  const fee = itemData?.supplierId ? itemData : undefined;
  return (
    <View style={styles.block}>
      <SheetLine title={title} isEdit={isEdit} hiddenBottowLine>
        {isEdit && (
          <Button transparent onPress={() => setOpen(true)} style={styles.action}>
            {fee ? '修改' : '+增加'}
          </Button>
        )}
        {!isEdit && !fee && <Text style={styles.none}>无</Text>}
      </SheetLine>
      {fee && <Text style={styles.lines}>{feeLines(fee).join('\n')}</Text>}
      <ThirdPartyFeeEditor
        visible={isOpen}
        data={fee}
        unit={unit}
        cancelCallBack={() => setOpen(false)}
        affirmCallBack={(saved) => {
          setOpen(false);
          onChange(saved);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderBottomWidth: 1, borderColor: grayTextColor },
  action: { flex: 1, alignItems: 'flex-end', paddingHorizontal: 0 },
  none: { fontSize: fontSizes.body, fontWeight: 'bold' },
  lines: { paddingHorizontal: spaces.s, paddingBottom: spaces.s, fontSize: 14, lineHeight: 22 },
});
