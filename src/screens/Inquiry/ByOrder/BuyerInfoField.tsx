import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import DetailRow from '~/components/form/fields/DetailRow';
import { Text } from '~/components/text/Text';
import type { PricingSheetDetail } from '~/services/Inquiry/orderEnquiry';
import { grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

type BuyerInfo = PricingSheetDetail['purchaseInfo'];

const labels = [
  ['购货商', 'purchaseCompany'],
  ['联系人', 'purchaseContactName'],
  ['电话', 'purchaseContactPhone'],
  ['项目名称', 'projectName'],
  ['送货地址', 'deliveryAddress'],
] as const;

/** Who buys; a tap shows the rest. */
export function BuyerInfoField({ value, ...row }: Omit<FormRowProps, 'value'> & { value?: BuyerInfo }) {
  const [isOpen, setOpen] = useState(false);
  const { purchaseCompany, purchaseContactName, purchaseContactPhone } = value ?? {};
  const isLong = (purchaseCompany?.length ?? 0) > 14;
  return (
    <>
      <FormRow isLabelCenter {...row} hasArrow onPress={() => setOpen(true)}>
        <View style={styles.info}>
          <Text style={[styles.company, !isLong && styles.right]}>{purchaseCompany}</Text>
          <Text style={[styles.contact, styles.right]}>{[purchaseContactName, purchaseContactPhone].join(' ')}</Text>
        </View>
      </FormRow>
      <BuyerInfoPopup visible={isOpen} onClose={() => setOpen(false)} data={value} />
    </>
  );
}

const BuyerInfoPopup = ({ visible, onClose, data }: { visible: boolean; onClose: () => void; data: BuyerInfo }) => (
  <SheetPopWindow isVisible={visible} dismissCallBack={onClose} appendViewStyles={styles.sheet}>
    <HeaderWithCancelTitle title="购货商信息" dismissCallBack={onClose} cancelTextStyle={styles.cancel} />
    {labels.map(([label, field]) => (
      <DetailRow key={field} isPadding label={label} value={data?.[field]} />
    ))}
  </SheetPopWindow>
);

const styles = StyleSheet.create({
  info: { flex: 1, gap: 2 },
  company: { fontSize: 16 },
  contact: { fontSize: fontSizes.note, color: grayTextColor },
  right: { textAlign: 'right' },
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden', paddingBottom: spaces.edge },
  cancel: { fontSize: fontSizes.title, color: primaryColor },
});
