import { StyleSheet, TouchableOpacity } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { DataList } from '~/components/lists/DataList';
import { previewContractAttacthment } from '~/components/media/previews';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { DOC_FILE_SUFFIX, getFileSuffix, XLS_FILE_SUFFIX } from '~/utils/files';
import { attachmentsOf } from '../related';
import type { ContractAttachment } from '../routes';

function open({ name, realUrl: url }: ContractAttachment) {
  // Signed addresses end with a query, and some stores keep files without their suffix.
  const suffixes = [getFileSuffix(url.split('?')[0]), getFileSuffix(name)];
  const office = suffixes.find((suffix) => [...DOC_FILE_SUFFIX, ...XLS_FILE_SUFFIX].includes(suffix));
  if (suffixes.includes('pdf')) navigate('PreviewPdf', { url });
  else if (office) {
    const title = suffixes[1] === office ? `${name}` : `${name || '合同附件'}.${office}`;
    previewContractAttacthment({ contractAccessoryName: title, contractAccessoryUrl: url });
  } else navigate('PreviewImage', { images: [{ url }] });
}

export default function AttachmentListScreen({ route }: ScreenProps<'ContractAttachments'>) {
  const { items, id } = route.params;
  const { contractStore } = useStores();
  const { data, loading, reload } = useLoaded(
    async () => (id ? attachmentsOf(await contractStore.fetchContractDetail({ id })) : []),
    id,
  );
  if (!items && loading) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <DataList
      data={items ?? data}
      rowKey="realUrl"
      emptyCode="content"
      emptyTitle="当前合同没有附件"
      renderRow={({ item }) => (
        <TouchableOpacity style={styles.row} onPress={() => open(item)} accessibilityRole="link">
          <Text style={styles.name}>{item.name}</Text>
          <Chevron />
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: dividerColor,
    backgroundColor: whiteColor,
  },
  name: { flex: 1, fontSize: 15 },
});
