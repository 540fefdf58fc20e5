import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Store from 'lucide-react-native/icons/store';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { RoundedAvatar } from '~/components/media/Avatar';
import { thumbnailOf } from '~/components/media/PictureTile';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { type ReceivingOrderRecord, TYPE_DRAFT } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { grayColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';

const PHOTO = 80;

/** The project's receipts that were saved and not yet submitted. */
export default function ReceivingDraftList() {
  const { receivingMaterialStore } = useStores();
  const [drafts] = useState(() => receivingMaterialStore.getReceivingDraftsPageStore(TYPE_DRAFT));
  useShownAgain(() => quietly(drafts.refreshList()));
  return (
    <PagedListView
      store={drafts}
      emptyTitle="暂无草稿"
      contentContainerStyle={styles.list}
      renderRow={({ item }) => <DraftCard draft={item} />}
    />
  );
}

function DraftCard({ draft }: { draft: ReceivingOrderRecord }) {
  const photos = (draft.totalImageList ?? []).slice(0, 3);
  const facts = { 收料人员: draft.signer, 收料日期: draft.signTime, 材料概述: draft.itemAbstract };
  const open = () => navigate('CreateReceivingOrder', { draftId: draft.id, status: TYPE_DRAFT });
  return (
    <TouchableOpacity style={styles.card} onPress={open} accessibilityRole="button">
      <Row style={styles.line}>
        <Store size={18} color={primaryColor} />
        <Text style={styles.supplier} numberOfLines={2}>
          {draft.supplierName || '-'}
        </Text>
        <ChevronRight size={20} color={grayColor} />
      </Row>
      {photos.length ? (
        <Row style={styles.photos}>
          {photos.map((url, index) => (
            <RoundedAvatar key={index} src={thumbnailOf(url, PHOTO)} style={styles.photo} />
          ))}
        </Row>
      ) : (
        Object.entries(facts).map(([label, value]) => (
          <Row key={label} style={styles.line}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value} numberOfLines={1}>
              {value || '-'}
            </Text>
          </Row>
        ))
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: spaces.xs },
  card: {
    gap: spaces.s,
    marginHorizontal: spaces.edge,
    marginTop: spaces.s,
    padding: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  line: { alignItems: 'center', justifyContent: 'space-between', gap: spaces.s },
  supplier: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  photos: { gap: spaces.s },
  photo: { width: PHOTO, height: PHOTO, borderRadius: 4 },
  label: { fontSize: fontSizes.body, color: grayTextColor },
  value: { maxWidth: '65%', fontSize: fontSizes.body },
});
