import ArrowDownWideNarrow from 'lucide-react-native/icons/arrow-down-wide-narrow';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { showActionSheet } from '~/components/dialogs/ActionSheet';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useHere } from '~/components/hooks/useHere';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { multiSelectPic, takeInvoicePhotos, uploadApprovalImages } from '~/components/media/picking';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { InvoiceCounterpartList } from './InvoiceCounterpartList';
import { InvoiceSortPanel, sortOrders } from './InvoiceSortPanel';

/** A tab's place is the nature that it asks for. */
const tabs = ['全部', '进项发票', '销项发票'];
const SORT_WIDTH = 88;

/** A project's invoices by counterparty, and the way to add more. */
export default function InvoiceManage({ route }: ScreenProps<'InvoiceManage'>) {
  const { projectId } = route.params;
  const [nature, setNature] = useState(0);
  const [orderDesc, setOrderDesc] = useState(sortOrders[0].id);
  const [isShowFilter, setShowFilter] = useState(false);
  // On a narrow phone the tabs leave room for the button beside them.
  const tabWidth = Math.min(100, (useScreenSize().width - SORT_WIDTH) / tabs.length);

  useHeaderButton('统计', () => navigate('InvoiceTotal', { projectId }), { color: whiteColor });

  const here = useHere();
  const add = async () => {
    const imageUrls = await here(getPhotos());
    if (imageUrls?.length) navigate('InvoiceDetailContent', { imageUrls, edit: true, projectId });
  };
  const sort = (order: number) => {
    setOrderDesc(order);
    setShowFilter(false);
  };

  const page = (
    <View style={styles.page}>
      <InvoiceCounterpartList query={{ projectId, nature, orderDesc }} />
      {isShowFilter && <InvoiceSortPanel currentSelected={orderDesc} onConfirm={sort} />}
    </View>
  );
  const sortButton = () => (
    <TouchableOpacity style={styles.sort} onPress={() => setShowFilter(!isShowFilter)} accessibilityRole="button">
      <ArrowDownWideNarrow size={16} color={grayTextColor} />
      <Text style={styles.sortText}>排序</Text>
    </TouchableOpacity>
  );

  return (
    <View style={styles.page}>
      <SearchEntryBar
        dark
        text="请输入供应商名称进行搜索"
        onPress={() => navigate('invoiceManageSearch', { currentPage: nature, projectId })}
      />
      <TabView
        page={nature}
        onChangeTab={({ i }) => setNature(i)}
        renderTabBar={(bar) => (
          <UnderlineTabBar {...bar} itemWidth={tabWidth} underlineWidth={32} renderRight={sortButton} />
        )}
        pages={tabs.map((heading) => ({ heading, content: (isActive) => (isActive ? page : null) }))}
      />
      <FooterButton text="新增发票" onPress={add} />
    </View>
  );
}

/** The addresses of uploaded photos; none when the person gave up. */
async function getPhotos() {
  const source = await showActionSheet({ title: '选择照片', options: ['拍照', '相册', '取消'], cancelIndex: 2 });
  if (source === 0) return takeInvoicePhotos();
  const picked = source === 1 ? await multiSelectPic(6) : [];
  return picked.length ? uploadApprovalImages(picked, '图片上传失败') : undefined;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  sort: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    height: touchSize,
    paddingHorizontal: spaces.s,
  },
  sortText: { fontSize: fontSizes.note, color: grayTextColor },
});
