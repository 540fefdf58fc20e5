import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { PictureViewer } from '~/components/media/PictureViewer';
import { findUrlByIndex, getPreviewImageUrls, previewContractAttacthment } from '~/components/media/previews';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { HtmlText } from '~/components/text/HtmlText';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import type { UploadedFile } from '~/utils/files';

export const Status = { DRAFT: 'DRAFT', PUBLISH: 'PUBLISH' } as const;

export default function NoticeDetailPage({ navigation, route }: ScreenProps<'NoticeDetailPage'>) {
  const { noticeDetailStore } = useStores();
  const { id } = route.params;
  const { data: notice, loading, reload } = useLoaded(() => noticeDetailStore.fetchNoticeDetail(id), id);
  const [pictureIndex, showPicture] = useState<number>();

  if (!notice) return <LoadState loading={loading} message="网络错误" onRefresh={reload} />;
  if (!notice.state || notice.state === Status.DRAFT)
    return <EmptyView code="content" title={notice.state ? '公告已撤回' : '公告已删除'} />;

  const attachments = notice.attachments ?? [];
  const pictures = getPreviewImageUrls(attachments) ?? [];
  const open = (file: UploadedFile) => {
    if (pictures.includes(file)) showPicture(findUrlByIndex(pictures, file.url));
    else previewContractAttacthment({ contractAccessoryName: file.name, contractAccessoryUrl: file.url });
  };
  const leave = () => {
    showPicture(undefined);
    onBack(navigation);
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <Text style={styles.title}>{notice.title}</Text>
      <Text style={styles.time}>{notice.publishTime}</Text>
      <HtmlText html={notice.content} />
      {attachments.length > 0 && <Text style={styles.heading}>附件</Text>}
      {attachments.map((file, index) => (
        <Text
          key={index}
          style={styles.attachment}
          onPress={() => open(file)}
          accessibilityRole="link"
        >{`${index + 1}、${file.name ?? '附件'}`}</Text>
      ))}
      {pictureIndex !== undefined && (
        <SlideModal visible onRequestClose={leave}>
          <PictureViewer images={pictures} startIndex={pictureIndex} onTap={() => showPicture(undefined)} />
        </SlideModal>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  content: { padding: 16, paddingBottom: 40 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: 'bold' },
  time: {
    marginBottom: 12,
    paddingVertical: 10,
    fontSize: 12,
    color: grayTextColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  heading: { marginTop: 20, fontSize: 15, fontWeight: 'bold' },
  attachment: { paddingVertical: 11, fontSize: 15, color: primaryColor },
});
