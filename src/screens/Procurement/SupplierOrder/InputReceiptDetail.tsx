import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FooterButton } from '~/components/controls/FooterButton';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Row } from '~/components/layout/Row';
import type { LocalFile } from '~/components/media/picking';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OrderMaterialLine } from '~/services/Procurement/supplierOrder';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, placeholderTextColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot, isMissing } from '~/utils/amounts';
import { refuse } from '~/utils/feedback';
import { LoadedOrder } from './LoadedOrder';
import { Band, LineRow } from './parts';
import { ReceiptPhotoPicker } from './ReceiptPhotoPicker';
import { kindOf, words } from './rules';

type Props = ScreenProps<'InputReceiptDetail'>;

/** Takes what has really come of each material, with photos as evidence. */
export default function InputReceiptDetail({ route: opened }: Props) {
  return (
    <LoadedOrder id={opened.params.id}>
      {(order) => <Form route={opened} lines={order.orderMaterialList ?? []} />}
    </LoadedOrder>
  );
}

function Form({ route: { params }, lines }: Pick<Props, 'route'> & { lines: readonly OrderMaterialLine[] }) {
  const { orderStore } = useStores();
  const [typed, setTyped] = useState<Readonly<Record<number, string>>>({});
  const [photos, setPhotos] = useState<readonly LocalFile[]>([]);
  const [remark, setRemark] = useState<string>();
  const noteChange = useUnsavedWork();
  const save = useSaving();

  const submit = () => {
    const counts = lines.map(({ id }, index) => ({ id, count: typed[index] }));
    return save({
      check() {
        // 0 says that nothing has come of a material.
        if (counts.some(({ count }) => isMissing(count))) return '请输入已收货数量';
        if (!photos.length) return '请上传图片凭证';
      },
      async send() {
        const isSent = await orderStore.uploadImagesAndSubmitReceipt(photos, params.id, counts, remark);
        if (!isSent) refuse('图片上传失败，收货单尚未提交，请检查网络后重试');
      },
      done: '提交成功',
      onSaved: params.onReceiptChanged,
    });
  };

  return (
    <>
      <FormScrollView style={styles.page}>
        <Band title="物料信息" />
        {lines.map((line, index) => (
          <LineRow
            key={line.id}
            name={line.materialName}
            notes={[
              words(kindOf(line), '/ 规格型号:', line.specification, ' / 单位: ', line.unit),
              words('发货数量:', line.despatchQuantity, line.unit),
            ]}
          >
            <Row>
              <AppTextInput
                selectTextOnFocus
                style={styles.count}
                keyboardType="numeric"
                maxLength={50}
                placeholder="输入实收数量"
                placeholderTextColor={placeholderTextColor}
                accessibilityLabel={words(line.materialName, '实收数量')}
                value={typed[index] ?? ''}
                onChangeText={(text) => {
                  noteChange();
                  setTyped((all) => ({ ...all, [index]: clearNoNumDot(text) }));
                }}
              />
              <Text style={styles.unit}>{line.unit}</Text>
            </Row>
          </LineRow>
        ))}
        <ReceiptPhotoPicker
          photos={photos}
          onPhotos={(taken) => {
            noteChange();
            setPhotos(taken);
          }}
          remark={remark}
          onRemark={(text) => {
            noteChange();
            setRemark(text);
          }}
        />
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  count: {
    width: 108,
    height: touchSize,
    paddingHorizontal: spaces.s,
    borderRadius: 6,
    textAlign: 'right',
    fontSize: 14,
    backgroundColor: containerBackgroundColor,
  },
  unit: { alignSelf: 'center', minWidth: 22, marginLeft: spaces.xs, fontSize: 14 },
});
