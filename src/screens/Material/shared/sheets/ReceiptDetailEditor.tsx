import Plus from 'lucide-react-native/icons/plus';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { useFollowing } from '~/components/hooks/useFollowing';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { isIOS } from '~/native/platform';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { isEmpty } from '~/utils/objects';
import { takeOut } from '~/utils/takeOut';
import { CellInput } from '../CellInput';

/** One delivery of a material. */
export interface ReceiptCount {
  count?: string;
  /** From 1. */
  sequence?: number;
}

interface ReceiptDetailEditorProps {
  visible: boolean;
  value: MaterialRow;
  isDetail?: boolean;
  affirmCallBack: (details: ReceiptCount[]) => void;
  cancelCallBack: () => void;
}

/** The quantities of a material's deliveries. What was typed stays when the sheet is closed without confirming. */
export function ReceiptDetailEditor({
  visible,
  value,
  isDetail = false,
  affirmCallBack,
  cancelCallBack,
}: ReceiptDetailEditorProps) {
  const { height } = useWindowDimensions();
  const scroll = useRef<ScrollView>(null);
  const [details, setDetails] = useFollowing(
    value.receiptCountDetails as readonly ReceiptCount[] | null | undefined,
    (given): readonly ReceiptCount[] => (given?.length ? given : [{}]),
  );
  const [message, setMessage] = useState('');
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening begins without one
  useEffect(() => setMessage(''), [visible]);

  const confirm = () => {
    if (isDetail) return cancelCallBack();
    if (details.some(({ count }) => isEmpty(count))) return setMessage('请完善信息');
    affirmCallBack(details.map((one, index) => ({ ...one, sequence: index + 1 })));
  };

  const columns: TableColumn<ReceiptCount>[] = [
    { title: '序号', width: 60, align: 'center', render: (_, _row, index) => index + 1 },
    {
      title: '数量',
      dataIndex: 'count',
      flex: 1,
      align: 'center',
      render: (count, _, index) => (
        <CellInput
          value={count}
          editable={!isDetail}
          placeholder="请输入"
          keyboardType="numeric"
          style={styles.count}
          accessibilityLabel={`第${index + 1}次数量`}
          onChange={(text) =>
            setDetails(details.map((one, at) => (at === index ? { count: clearNoNumDot(text) } : one)))
          }
        />
      ),
    },
    ...(isDetail
      ? []
      : [
          {
            title: '操作',
            width: 72,
            align: 'center' as const,
            render: (_: unknown, row: ReceiptCount, index: number) => (
              <TouchableOpacity
                style={styles.delete}
                onPress={() => takeOut(() => setDetails(details.filter((one) => one !== row)))}
                accessibilityRole="button"
                accessibilityLabel={`删除第${index + 1}次`}
              >
                <Text style={styles.deleteText}>删除</Text>
              </TouchableOpacity>
            ),
          },
        ]),
  ];

  return (
    <DialogLayer
      visible={visible}
      animationType="fade"
      avoidKeyboard
      onPressBackdrop={cancelCallBack}
      onRequestClose={cancelCallBack}
      style={styles.layer}
    >
      <View style={[styles.sheet, { maxHeight: height - (isIOS() ? 350 : 300) }]}>
        <HeaderWithCancelTitle title="添加收料明细" dismissCallBack={cancelCallBack} />
        <Row style={styles.bar}>
          <Text style={styles.name} numberOfLines={1}>
            品名：{value.materialName}
          </Text>
          <Text style={styles.gray}>总量:{value.receiptCount || '--'}</Text>
        </Row>
        <ScrollView
          ref={scroll}
          style={styles.list}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={() => scroll.current?.scrollToEnd()}
        >
          <DataTable columns={columns} dataSource={details} rowKey={(_, index) => index} scrollX={false} />
        </ScrollView>
        {!isDetail && (
          <TouchableOpacity
            style={styles.add}
            onPress={() => setDetails([...details, {}])}
            accessibilityRole="button"
            accessibilityLabel="继续添加"
          >
            <Plus size={16} color={primaryColor} />
            <Text style={styles.addText}>继续添加</Text>
          </TouchableOpacity>
        )}
        {message ? <Text style={styles.message}>{message}</Text> : null}
        <FooterButton text="确定" onPress={confirm} />
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { width: '100%', backgroundColor: whiteColor, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  bar: { minHeight: 40, alignItems: 'center', paddingHorizontal: spaces.edge, backgroundColor: '#F2F2F7' },
  name: { flex: 1, color: grayTextColor },
  gray: { color: grayTextColor },
  list: { flexGrow: 0, flexShrink: 1 },
  content: { padding: spaces.edge },
  count: { alignSelf: 'stretch', textAlign: 'center' },
  delete: { minHeight: touchSize, marginVertical: -10, justifyContent: 'center' },
  deleteText: { fontSize: 14, color: dangerColor },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    minHeight: touchSize,
    paddingHorizontal: spaces.m,
    gap: spaces.xs,
  },
  addText: { fontSize: fontSizes.body, color: primaryColor },
  message: { fontSize: fontSizes.note, color: dangerColor, textAlign: 'center' },
});
