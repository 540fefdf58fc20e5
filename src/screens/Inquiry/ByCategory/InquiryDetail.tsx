import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { EnquiryLinkSheet, type ShareWay } from '~/screens/Inquiry/Sheet/shared/EnquiryLinkSheet';
import { CornerBadge } from '~/screens/Inquiry/shared/tableParts';
import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';
import { useStores } from '~/stores/useStores';
import { warningColor, whiteColor } from '~/theme/colors';
import { isUnconfirmed } from './isUnconfirmed';
import { quantityColumn, remarkColumn } from './materialColumns';
import { NoticeBar } from './NoticeBar';

const buttonTexts: Record<string, string | undefined> = { 1: '生成询价单', 2: '再次分享' };

/** The materials of one category, and the link on which suppliers quote for them. */
export default function InquiryDetail({ route: { params } }: ScreenProps<'InquiryDetail'>) {
  const root = useStores();
  const { inquirySubjectId, type } = params;
  const project = useFormProject(params);
  const { projectId } = project;
  const {
    data: materials,
    loading,
    reload,
  } = useLoaded(() => root.inquiryStore.fetchInquiryDetail({ inquirySubjectId, projectId }), inquirySubjectId);
  const [isSharing, setSharing] = useState(false);
  useShownAgain(reload);

  if (!materials) return <LoadState loading={loading} onRefresh={reload} />;

  const buttonText = buttonTexts[type];
  const waiting = materials.filter(isUnconfirmed).length;
  const getLink = (way: ShareWay) => {
    const path = `/inquirySheet.html?projectId=${projectId ?? ''}&inquirySubjectId=${inquirySubjectId}`;
    // The host completes the path for WeChat.
    return way === 'wechat' ? path : root.htmlHost && root.htmlHost + path;
  };

  return (
    <View style={styles.page}>
      {buttonText && waiting > 0 ? (
        <NoticeBar action="去确认" onPress={() => navigate('InquiryMaterialConfirm', { ...project, inquirySubjectId })}>
          <Text style={styles.name}>{`还有${waiting}种材料未确认，确认后才能询价`}</Text>
        </NoticeBar>
      ) : null}
      <View style={styles.page}>
        <DataTable
          scrollY
          hasSideBorder
          hasEmpty
          emptyCode="content"
          emptyTitle="暂无数据"
          rowKey="supplierMaterial"
          columns={columns}
          dataSource={materials}
        />
      </View>
      {buttonText && <FooterButton text={buttonText} disabled={waiting > 0} onPress={() => setSharing(true)} />}
      <EnquiryLinkSheet
        visible={isSharing}
        onCancel={() => setSharing(false)}
        materials={materials.map(({ name }) => ({ name }))}
        getLink={getLink}
        onShared={(way) => setSharing(way === 'wechat')}
      />
    </View>
  );
}

const columns: TableColumn<InquiryMaterial>[] = [
  {
    title: '材料名称',
    flex: 3,
    render: (_, material) => (
      <View style={styles.cell}>
        {isUnconfirmed(material) && <CornerBadge text="待确认" color={warningColor} />}
        <Text style={styles.name}>{material.name}</Text>
      </View>
    ),
  },
  { ...quantityColumn, title: '材料数量', width: 90 },
  remarkColumn,
];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  cell: { alignSelf: 'stretch' },
  name: { fontSize: 14 },
});
