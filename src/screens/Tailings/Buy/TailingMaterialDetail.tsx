import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import DetailRow from '~/components/form/fields/DetailRow';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { SectionCard } from '~/components/layout/SectionCard';
import { PictureTile } from '~/components/media/PictureTile';
import { handlePreviewImage } from '~/components/media/previews';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { normalColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { dial } from '~/utils/dial';
import { addressOf } from '~/utils/files';
import { FavoriteButton } from './FavoriteButton';

const PHOTO = 104;

/** One tailing of another project, with its photos and whom to call. */
export default function TailingMaterialDetail({ route: { params } }: ScreenProps<'TailingMaterialDetail'>) {
  const { id, onRefresh } = params;
  const { tailingStore } = useStores();
  const { data, loading, reload } = useLoaded(() => tailingStore.getTailingDetail(id), id);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => {
        if (!data) return null;
        const photos = (data.photoUrl ?? []).map(addressOf).filter((url) => url !== undefined);
        const { contactName, contactPhone } = data;
        return (
          <>
            <ScrollView contentContainerStyle={styles.page}>
              <SectionCard>
                <Row style={styles.heading}>
                  <Text style={styles.name}>{data.tailingsName || '-'}</Text>
                  <FavoriteButton item={{ ...data, id, tailingsId: id }} onChange={onRefresh} />
                </Row>
                {photos.length > 0 && (
                  <View style={styles.photos}>
                    {photos.map((url, index) => (
                      <PictureTile
                        key={`${index}-${url}`}
                        src={url}
                        size={PHOTO}
                        onPress={() => handlePreviewImage(photos, index)}
                      />
                    ))}
                  </View>
                )}
              </SectionCard>
              <SectionCard>
                <DetailRow label="数量" value={`${data.number ?? '-'}${data.unit ?? ''}`} />
                <DetailRow label="型号" value={data.model || '-'} />
                <DetailRow label="品牌" value={data.brand || '-'} />
                <DetailRow label="备注" value={data.remark || '-'} />
              </SectionCard>
              <SectionCard>
                <DetailRow label="所在项目" value={data.projectName || '-'} />
                <DetailRow label="距离" value={data.distance == null ? '-' : `${data.distance}km`} />
                {contactName ? <DetailRow label="联系人" value={contactName} /> : null}
              </SectionCard>
            </ScrollView>
            {contactPhone ? <FooterButton text="拨打电话" onPress={() => dial(contactPhone)} /> : null}
          </>
        );
      }}
    </LoadState>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: spaces.l },
  heading: { alignItems: 'center', gap: spaces.edge, paddingVertical: spaces.m },
  name: { flex: 1, fontSize: 20, fontWeight: 'bold', color: normalColor },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s, paddingBottom: spaces.m },
});
