import ShareIcon from 'lucide-react-native/icons/share-2';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { besideArrow, NavigationBar } from '~/components/headers/NavigationBar';
import { useHere } from '~/components/hooks/useHere';
import { NativeShare } from '~/native/NativeShare';
import { isAndroid } from '~/native/platform';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { type AlbumFilters, shareResource } from '~/services/SiteCircle/album';
import { useStores } from '~/stores/useStores';
import { backgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { AlbumDayList } from './AlbumDayList';
import { AlbumStore } from './AlbumStore';
import { WhiteAlbumButton } from './albumButtons';
import { dayField, filtersOf, periodField, personField, projectField } from './photoFilters';

const fieldsFor = (watermarkType: string | undefined, projectId: string | undefined) => {
  if (!watermarkType) return [projectField(3.5), periodField(3), personField(3.5, projectId)];
  if (watermarkType === 'my') return [projectField(7), dayField(3)];
  return [projectField(3.5), dayField(3), personField(3.5, projectId)];
};

/** The photos of one watermark, or all, from which several can be shared at once. */
export default observer(function AlbumIndex({ navigation, route }: ScreenProps<'AlbumIndex'>) {
  const root = useStores();
  const { props: category } = route.params;
  const watermarkType = category?.watermarkType ?? undefined;
  const [search, setSearch] = useState<AlbumFilters>(() => filtersOf({ watermarkType }));
  const [album] = useState(() => new AlbumStore(root, search));
  const [isChoosing, setChoosing] = useState(false);
  const [toggle, setToggle] = useState<'全选' | '全不选'>('全选');

  const filter = (values: AlbumFilters) => {
    const next = filtersOf({ ...values, watermarkType });
    setSearch(next);
    album.search(next);
    setToggle('全选');
  };
  const stopChoosing = () => {
    setChoosing(false);
    setToggle('全选');
    album.clearSelectList();
  };
  const toggleAll = () => {
    album.setSelectAll(toggle === '全选');
    setToggle(toggle === '全选' ? '全不选' : '全选');
  };
  const here = useHere();
  const share = async () => {
    const sharing = shareResource(album.getSelectedImageKeys);
    root.loading.setFullLoading(sharing);
    const { token } = (await here(sharing)) ?? {};
    if (!token) refuse('分享没有成功，请重试');
    NativeShare.shareWeb(`来自${root.orgName ?? ''}的分享`, `/album.html?token=${token}`, 'Vorrim水印相机', 1);
  };

  const title = category?.watermarkType ? (category.title ?? '') : '全部照片';
  const total = album.albumPageStore.restResult.allCount;
  return (
    <View style={styles.page}>
      {isChoosing ? (
        <NavigationBar
          style={styles.bar}
          statusBar={statusBar}
          titleColor={whiteColor}
          title={`已选择${album.selectedCount}张图片`}
          leftButton={HeaderButtons.getLeftBackText(stopChoosing, whiteColor, '取消')}
          rightButton={HeaderButtons.getRightButton(toggle, toggleAll)}
        />
      ) : (
        <NavigationBar
          style={styles.bar}
          statusBar={statusBar}
          titleColor={whiteColor}
          title={total == null ? title : `${title}(${total})`}
          contentStyle={isAndroid() ? besideArrow : undefined}
          leftButton={HeaderButtons.getLeftBackButtonWithText(() => onBack(navigation), whiteColor)}
          rightButton={
            <TouchableOpacity
              style={styles.share}
              onPress={() => setChoosing(true)}
              accessibilityRole="button"
              accessibilityLabel="选择照片"
            >
              <ShareIcon size={20} color={whiteColor} />
            </TouchableOpacity>
          }
        />
      )}
      <FilterBar fields={fieldsFor(watermarkType, search.projectId)} onConfirm={filter} />
      <AlbumDayList album={album} isEditStatus={isChoosing} />
      <WhiteAlbumButton isEnable={isChoosing && album.selectedCount > 0} shareCallBack={share} />
    </View>
  );
});

const statusBar = { backgroundColor: primaryColor, barStyle: 'light-content' } as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor },
  bar: { backgroundColor: primaryColor },
  share: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
