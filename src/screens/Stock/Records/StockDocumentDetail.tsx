import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { TitleContentRow } from '~/components/layout/TitleContentRow';
import { ImageUploader } from '~/components/media/ImageUploader';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { fittedColumns } from '~/components/table/fittedColumns';
import { Text } from '~/components/text/Text';
import { closeScreen, navigate, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { kindOfDocument, savedRowsOf, stockDirections } from '~/screens/Stock/shared/kinds';
import { StockMaterialTable } from '~/screens/Stock/shared/StockMaterialTable';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { confirm, Toast } from '~/utils/feedback';
import { formatNumber } from '~/utils/number';
import { InWarehouseDelete, InWarehouseEdit, OutWarehouseDelete, OutWarehouseEdit } from '~/utils/permissions';
import { columnsOf, factsOf } from './detailRules';
import { wayOfRecords } from './StockRecordTable';

const rights = {
  1: { remove: InWarehouseDelete, edit: InWarehouseEdit },
  2: { remove: OutWarehouseDelete, edit: OutWarehouseEdit },
};

/** What the names of the materials and the margins take of the screen. */
const BESIDE_COLUMNS = 130;

/** A saved document of either direction. */
export default observer(function StockDocumentDetail({
  route: { key, name, params },
}: ScreenProps<'InWarehouseDetail' | 'OutWarehouseDetail'>) {
  const way = wayOfRecords(name);
  const { permissionStore, [way.store]: store } = useStores();
  const { id } = params;
  const { width } = useScreenSize();
  const { data, loading, reload } = useLoaded(() => store.fetchDetail(id), id);
  useShownAgain(reload);

  const saved = data ?? {};
  const { processId, photos, remarks } = saved;
  const kind = kindOfDocument(way, saved);
  const isIn = way === stockDirections.in;
  const may = (what: 'remove' | 'edit') =>
    Number(saved.isApproval) !== 1 && permissionStore.checkPermission(rights[way.opType][what]);
  const remove = async () => {
    await confirm(`删除本张${way.word}单，相关数据将清空，是否确认删除`, '温馨提示', {
      confirm: '确认删除',
      cancel: '我再想想',
      isDanger: true,
    });
    await store.fetchDelete(id, kind.type);
    Toast.show('删除成功');
    closeScreen(key);
  };

  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => (
        <>
          <ScrollView>
            <View style={styles.block}>
              <Text
                style={styles.title}
              >{`${saved.operator || saved.recipient || '-'}的${saved.typeText ?? way.word}单`}</Text>
              <TitleContentRow
                style={styles.row}
                title={saved.stockName}
                content={String(formatDate(saved.date) ?? '')}
              />
            </View>
            <View style={styles.block}>
              <AccentSectionHeader label="材料明细" />
              <View style={styles.inset}>
                <StockMaterialTable
                  value={savedRowsOf(way, saved)}
                  columns={fittedColumns(columnsOf(kind), width - BESIDE_COLUMNS)}
                  total={formatNumber(saved.amount, undefined, '-')}
                />
              </View>
            </View>
            <View style={styles.block}>
              <AccentSectionHeader label="详细信息" />
              {factsOf(saved, isIn).map(([title, content]) => (
                <TitleContentRow style={styles.row} key={title} title={title} content={content || '-'} />
              ))}
            </View>
            {photos?.length ? (
              <View style={[styles.block, styles.inset]}>
                <ImageUploader
                  preview
                  label="单据照片"
                  value={photos.flatMap((url) => (url ? { name: url, url } : []))}
                />
              </View>
            ) : null}
            {remarks ? (
              <View style={styles.block}>
                <AccentSectionHeader label="备注" />
                <Text style={styles.remarks}>{remarks}</Text>
              </View>
            ) : null}
          </ScrollView>
          <ActionBar
            actions={[
              may('remove') && { text: '删除', onPress: remove, isMain: false, isDanger: true },
              may('edit') && { text: '编辑', onPress: () => push(kind.form, { id }), isMain: true },
              !!processId && { text: '查看审批详情', onPress: () => navigate('ApprovalDetail', { processId }) },
            ]}
          />
        </>
      )}
    </LoadState>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: spaces.edge },
  block: { marginTop: spaces.s, backgroundColor: whiteColor },
  inset: { paddingHorizontal: spaces.edge, paddingBottom: spaces.edge },
  title: { padding: spaces.m, paddingBottom: 0, fontSize: fontSizes.title, fontWeight: 'bold' },
  remarks: { padding: spaces.m, fontSize: fontSizes.body },
});
