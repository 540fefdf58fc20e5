import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import SupplierSelectField from '~/components/form/business/SupplierSelectField';
import InputRow from '~/components/form/fields/InputRow';
import { useRunning } from '~/components/hooks/useRunning';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { confirmLoss, UNSAVED } from '~/components/hooks/useUnsavedWork';
import { Text } from '~/components/text/Text';
import { isIOS } from '~/native/platform';
import type { RouteName } from '~/navigation/RouteParams';
import { MATERIAL_SUPPLIER } from '~/services/Procurement/supplier';
import type { ThirdPartyFee } from '~/services/Receiving/receiving';
import { dangerColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { decimal } from '~/utils/amounts';
import { isEmpty } from '~/utils/objects';

/** A saved fee, as the forms show it. */
export const feeLines = ({ supplierName, costName, count, price, totalPrice }: ThirdPartyFee) =>
  Object.entries({
    供应商名称: supplierName,
    费用说明: costName,
    数量: count,
    单价: isEmpty(price) ? '' : `${price}元`,
    总价: totalPrice,
  }).map(([label, value]) => `${label}: ${value ?? ''}`);

interface ThirdPartyFeeEditorProps {
  visible?: boolean;
  /** Read as the editor opens. */
  data?: ThirdPartyFee | null;
  title?: string;
  unit?: string;
  /** The screen that holds the editor; the list of suppliers returns to it. */
  route?: RouteName;
  affirmCallBack: (fee: ThirdPartyFee) => void;
  cancelCallBack: () => void;
}

/** Edits what another supplier is paid for a delivery, such as its haulier. */
export const ThirdPartyFeeEditor = (props: ThirdPartyFeeEditorProps) =>
  props.visible ? <FeeSheet {...props} /> : null;

function FeeSheet({
  data,
  title = '第三方的其他费用',
  unit,
  route = 'ReceiveMaterial',
  affirmCallBack,
  cancelCallBack,
}: ThirdPartyFeeEditorProps) {
  const [fee, setFee] = useState<ThirdPartyFee>(data?.supplierId ? data : {});
  const [isRefused, setRefused] = useState(false);
  const isChanged = useRef(false);
  const [, run] = useRunning();
  const fields = useRef<ScrollView>(null);
  const { height } = useScreenSize();

  const change = (changed: ThirdPartyFee) => {
    isChanged.current = true;
    setFee((before) => ({ ...before, ...changed }));
  };
  /** By a tap beside the sheet, or the back key. */
  const leave = async () => {
    if (isChanged.current) await confirmLoss(UNSAVED);
    cancelCallBack();
  };
  const changeFactor = (factor: ThirdPartyFee) => {
    const { count, price } = { ...fee, ...factor };
    change({ ...factor, totalPrice: decimal(count).times(decimal(price)).toNumber() });
  };
  const save = () =>
    [fee.supplierId, fee.costName, fee.totalPrice].some(isEmpty) ? setRefused(true) : affirmCallBack(fee);

  return (
    <SheetPopWindow
      isVisible
      avoidKeyboard
      notSetOnDismiss
      dismissCallBack={() => void run(leave)}
      appendViewStyles={{ maxHeight: height - (isIOS() ? 350 : 300) }}
    >
      <HeaderWithCancelTitle title={title} dismissCallBack={cancelCallBack} />
      <ScrollView
        ref={fields}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={() => fields.current?.scrollToEnd()}
      >
        <SupplierSelectField
          {...ruled}
          required
          label="供应商名称"
          placeholder="请选择供应商"
          supplierType={MATERIAL_SUPPLIER}
          route={route}
          value={fee.supplierId ? { supplierId: fee.supplierId, supplierName: fee.supplierName } : null}
          onChange={(picked) => change({ supplierId: picked?.supplierId, supplierName: picked?.supplierName })}
        />
        <InputRow
          {...ruled}
          required
          label="费用说明"
          placeholder="请输入"
          value={fee.costName}
          onChange={(text) => change({ costName: String(text ?? '') })}
        />
        <InputRow {...figure(fee.count)} label="数量" onChange={(count) => changeFactor({ count })} />
        <InputRow {...figure(fee.price)} label="单价" unit={unit} onChange={(price) => changeFactor({ price })} />
        <InputRow
          {...figure(fee.totalPrice)}
          required
          label="总金额"
          unit={unit}
          onChange={(totalPrice) => change({ totalPrice })}
        />
      </ScrollView>
      {isRefused && <Text style={styles.message}>请完善输入信息</Text>}
      <FooterButton text="保存" onPress={save} />
    </SheetPopWindow>
  );
}

const ruled = { isSpace: true, noBorder: false };

const figure = (value: ThirdPartyFee['count']) =>
  ({ ...ruled, value: String(value ?? ''), isNumDot: true, keyboardType: 'numeric', placeholder: '请输入' }) as const;

const styles = StyleSheet.create({
  message: { paddingHorizontal: spaces.edge, paddingTop: spaces.s, color: dangerColor },
});
