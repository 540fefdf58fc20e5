import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { getItem, IS_FIRST_ENTER_SUPPLIER_QUOTES, setItem } from '~/utils/storage';
import { CloseableTipBubble } from './CloseableTipBubble';
import type { PickedQuote } from './compareColumns';
import { NegotiationSheet } from './NegotiationSheet';
import { QuoteCompareTable, type QuoteCompareTableHandle, TOTAL_PRICE } from './QuoteCompareTable';

const modes = [
  { heading: '单价对比', group: 'price' },
  { heading: '总价对比', group: TOTAL_PRICE },
];

/** The quotes on one category: prices are negotiated here, and suppliers appointed. */
export default function SupplierQuotes({ route: { params } }: ScreenProps<'SupplierQuotes'>) {
  const { quotationStore: store } = useStores();
  const { inquirySubjectId, inquirySubjectName, supplierCounts } = params.data;
  const { projectId } = useFormProject();
  const { width } = useWindowDimensions();
  const table = useRef<QuoteCompareTableHandle>(null);
  const [mode, setMode] = useState(0);
  const [isAppointing, setAppointing] = useState(false);
  const [picked, setPicked] = useState<PickedQuote>();
  const tip = useLoaded(async () => (await getItem(IS_FIRST_ENTER_SUPPLIER_QUOTES)) !== false);
  const hasQuotes = Number(supplierCounts) > 0;

  const changed = (message: string) => {
    Toast.show(message);
    params.onRefresh?.();
  };
  const negotiate = async ({ material, supplierName }: PickedQuote, negotiationPrice: number) => {
    const { supplierMaterial } = material;
    await store.fetchInputNegotiationPrice({
      projectId,
      inquirySubjectId,
      supplierMaterial,
      supplierName,
      negotiationPrice,
    });
    table.current?.reload();
    changed('洽谈价已保存');
  };
  const chooseSupplier = () => {
    const checkedList = table.current?.getCheckedList() ?? [];
    if (!checkedList.length) return Toast.show('请先勾选材料');
    navigate('AppointSupplier', {
      projectId,
      inquirySubjectId,
      checkedList,
      async onSelect([{ supplierName }]) {
        const supplierMaterialList = checkedList.map(({ supplierMaterial }) => supplierMaterial);
        await store.fetchAppointSupplier({ projectId, inquirySubjectId, supplierName, supplierMaterialList });
        // The table loads anew as it loses its boxes.
        setAppointing(false);
        changed('指定成功');
      },
    });
  };
  const actions = isAppointing
    ? [
        { text: '取消', onPress: () => setAppointing(false) },
        { text: '选择供应商', onPress: chooseSupplier },
      ]
    : [hasQuotes && { text: '指定供应商', onPress: () => setAppointing(true) }];

  return (
    <View style={styles.page}>
      <UnderlineTabBar
        tabs={modes.map(({ heading }) => heading)}
        activeTab={mode}
        goToPage={setMode}
        containerWidth={width}
        underlineWidth={60}
      />
      <View style={styles.page}>
        <QuoteCompareTable
          ref={table}
          projectId={projectId}
          inquirySubjectId={inquirySubjectId}
          inquirySubjectName={inquirySubjectName}
          group={modes[mode].group}
          editStatus={isAppointing}
          onPressQuote={setPicked}
        />
        {tip.data && hasQuotes && !isAppointing && (
          <CloseableTipBubble
            style={styles.tip}
            text="点报价可录入洽谈价，比价后在此指定供应商"
            closeCallback={() => setItem(IS_FIRST_ENTER_SUPPLIER_QUOTES, false).then(tip.reload)}
          />
        )}
      </View>
      <ActionBar actions={actions} />
      {picked && (
        <NegotiationSheet
          {...picked}
          onSave={(price) => negotiate(picked, price)}
          onClose={() => setPicked(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  tip: { position: 'absolute', right: spaces.edge, bottom: 0 },
});
