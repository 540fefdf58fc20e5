import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import CirclePlayIcon from 'lucide-react-native/icons/circle-play';
import XIcon from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import type { RowInfo } from '~/components/lists/DataListRow';
import { PagedListView } from '~/components/lists/PagedListView';
import { Avatar } from '~/components/media/Avatar';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { PagedListStore } from '~/framework/PagedListStore';
import { push } from '~/navigation/navigate';
import { getHelperList, type HelpEntry } from '~/services/Workbench/help';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';

const renderRow = ({ item, last }: RowInfo<HelpEntry>) => <HelpRow entry={item} isLast={last} />;

export default function HelperCenter() {
  const stores = useStores();
  // A list of its own, so that the page still has every entry when the search closes.
  const [found] = useState(() => new PagedListStore<HelpEntry>(getHelperList, stores));
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SearchEntryBar
        white
        remote
        text="搜索功能"
        searchKey="name"
        store={found}
        renderItem={renderRow}
        btnStyle={styles.search}
        listProps={{ emptyCode: 'content', emptyTitle: '无结果\n尝试搜索其他词试试' }}
      />
      <SectionGap />
      <AccentSectionHeader label="功能说明及介绍" />
      <PagedListView
        store={stores.permissionManagerStore.coverListStore}
        renderRow={renderRow}
        ListFooterComponent={<Spacer height={100} />}
      />
    </View>
  );
}

function HelpRow({ entry: { name, introduction, videoFrame, video }, isLast }: { entry: HelpEntry; isLast: boolean }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const play = () =>
    video?.url ? push('WebViewPage', { url: video.url, title: video.title }) : Toast.show('该功能暂无视频');
  return (
    <View style={[styles.row, !isLast && styles.line]}>
      <FoldText text={`${name ?? ''}——${introduction ?? ''}`} onPress={() => setOpen(true)} />
      <TouchableOpacity style={styles.cover} onPress={play} accessibilityRole="button" accessibilityLabel="播放视频">
        <Avatar src={videoFrame} style={[StyleSheet.absoluteFill, styles.cover]} />
        <CirclePlayIcon size={40} color={whiteColor} fill="rgba(0,0,0,0.35)" strokeWidth={1.5} style={styles.play} />
      </TouchableOpacity>
      {isOpen && (
        <DialogLayer visible onPressBackdrop={close} onRequestClose={close}>
          <View style={styles.popup}>
            <TouchableOpacity style={styles.close} onPress={close} accessibilityRole="button" accessibilityLabel="关闭">
              <XIcon size={22} color={grayTextColor} />
            </TouchableOpacity>
            <Text style={styles.popupTitle}>{name}</Text>
            <ScrollView>
              <Text style={[styles.text, styles.popupText]}>{introduction}</Text>
            </ScrollView>
          </View>
        </DialogLayer>
      )}
    </View>
  );
}

/** Three lines at most; where the text needs more, a tap shows all of it. */
function FoldText({ text, onPress }: { text: string; onPress: () => void }) {
  const [width, setWidth] = useState(0);
  const [length, setLength] = useState(0);
  const isFolded = width > 0 && length >= 3 * width;
  const widthOf = ({ nativeEvent }: LayoutChangeEvent) => Math.floor(nativeEvent.layout.width);
  return (
    <TouchableOpacity
      style={styles.fold}
      disabled={!isFolded}
      onPress={onPress}
      onLayout={(event) => setWidth(widthOf(event))}
    >
      <View style={styles.ruler} aria-hidden>
        <Text style={styles.text} numberOfLines={1} onLayout={(event) => setLength(widthOf(event))}>
          {text}
        </Text>
      </View>
      <Text style={styles.text} numberOfLines={3}>
        {text}
      </Text>
      {isFolded && (
        <View style={styles.more}>
          <Text style={styles.moreText}>查看更多</Text>
          <ChevronDownIcon size={14} color={primaryColor} />
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  search: { height: 36, borderWidth: 1, borderColor: dividerColor, borderRadius: 4 },
  row: { flexDirection: 'row', gap: 24, marginHorizontal: 16, paddingVertical: 20 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  cover: { width: 150, height: 88, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  play: { zIndex: 1 },
  fold: { flex: 1, overflow: 'hidden' },
  ruler: { position: 'absolute', width: 2000, alignItems: 'flex-start', opacity: 0 },
  text: { fontSize: 14, lineHeight: 21, color: normalColor },
  more: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  moreText: { fontSize: 13, fontWeight: 'bold', color: primaryColor },
  popup: { width: '80%', maxHeight: '70%', paddingBottom: 24, borderRadius: 8, backgroundColor: whiteColor },
  close: { alignSelf: 'flex-end', padding: 11, paddingBottom: 0 },
  popupTitle: { paddingHorizontal: 20, paddingBottom: 12, fontSize: 17, fontWeight: 'bold', textAlign: 'center' },
  popupText: { paddingHorizontal: 20, textAlign: 'center' },
});
