import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import type { Loaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { LoadState } from '~/components/states/LoadState';
import type { RowKey, TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { sumOf } from '~/utils/amounts';
import type { LinkParams } from '../routes';
import { DocumentTable } from './DocumentTable';

interface DocumentSelectProps<Row> {
  route: { key: string; params: LinkParams<Row> };
  documents: Loaded<readonly Row[]>;
  columns: readonly TableColumn<Row>[];
  /** What a document allows to be asked for. */
  amountKey: keyof Row & string;
  rules: readonly string[];
  editable?: boolean;
}

/** Any number of documents for a request. Until they have come nothing can be confirmed, which would unlink all. */
export function DocumentSelect<Row extends { id: string }>(props: DocumentSelectProps<Row>) {
  const { route, documents, columns, amountKey, rules, editable = true } = props;
  const { initData, callBack } = route.params;
  const [ids, setIds] = useState<readonly RowKey[]>(() => initData?.map(({ id }) => id) ?? []);
  // In its own detail a document can be paid, changed or voided.
  useShownAgain(documents.reload);
  if (!documents.data) return <LoadState loading={documents.loading} onRefresh={documents.reload} />;

  const chosen = documents.data.filter(({ id }) => ids.includes(id));
  const finish = () => {
    if (!callBack) return;
    callBack(chosen.length ? chosen : undefined);
    closeScreen(route.key);
  };

  return (
    <>
      <DocumentTable
        columns={columns}
        rows={documents.data}
        rowSelection={editable ? { selectedRowKeys: ids, onChange: setIds } : undefined}
        notice={<Notice rules={rules} />}
      />
      {editable && (
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <Text style={styles.total}>
            可申请<Text style={styles.figure}>{sumOf(chosen, amountKey)}</Text>元
          </Text>
          <Button primary rounded onPress={finish} style={styles.button}>
            确定
          </Button>
        </SafeAreaView>
      )}
    </>
  );
}

const Notice = ({ rules }: { rules: readonly string[] }) => (
  <View style={styles.notice}>
    <Text bold>温馨提示</Text>
    {rules.map((rule, index) => (
      <Text key={rule} style={styles.rule}>{`${index + 1}、${rule}`}</Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  notice: { gap: spaces.xs, padding: spaces.edge, borderRadius: 4, backgroundColor: '#FFF7E8' },
  rule: { fontSize: fontSizes.note, color: grayTextColor },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    padding: spaces.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
    backgroundColor: whiteColor,
  },
  total: { flex: 1, fontSize: fontSizes.body },
  figure: { fontSize: 20, fontWeight: 'bold' },
  button: { minWidth: 120 },
});
