import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { navigate } from '~/navigation/navigate';
import type { BannerItem } from '~/services/Workbench/home';
import { useStores } from '~/stores/useStores';

const TURN_AFTER = 3000;
const DEEP_LINK = 1;
const WEB_PAGE = 2;

/** Pictures that turn by themselves; a tap opens what they tell of. */
export function BannerCarousel({ data }: { data: readonly BannerItem[] }) {
  const { redirect, root } = useStores();
  const { width } = useScreenSize();
  const [page, setPage] = useState(0);
  const scroller = useRef<ScrollView>(null);
  const shown = Math.min(page, data.length - 1);

  // Starts anew after every turn, so a page that the person turned to stays as long as the others.
  useEffect(() => {
    const timer = setTimeout(() => {
      const next = (shown + 1) % data.length;
      scroller.current?.scrollTo({ x: next * width });
      setPage(next);
    }, TURN_AFTER);
    return () => clearTimeout(timer);
  }, [shown, data.length, width]);

  const open = ({ type, pageUrl, title }: BannerItem) => {
    if (!pageUrl) return;
    if (type === DEEP_LINK) redirect(pageUrl);
    if (type === WEB_PAGE) navigate('WebViewPage', { url: `${root.htmlHost}/${pageUrl}`, title: title ?? undefined });
  };

  return (
    <View>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onMomentumScrollEnd={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {data.map((banner, i) => (
          <TouchableOpacity
            key={banner.url || i}
            activeOpacity={0.9}
            onPress={() => open(banner)}
            accessibilityRole="button"
            accessibilityLabel={banner.title ?? undefined}
          >
            <Image source={{ uri: banner.url }} style={{ width, height: (width * 120) / 375 }} />
          </TouchableOpacity>
        ))}
      </ScrollView>
      <View style={styles.dots} pointerEvents="none">
        {data.map((banner, i) => (
          <View key={banner.url || i} style={[styles.dot, i === shown && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { position: 'absolute', bottom: 7, alignSelf: 'center', flexDirection: 'row', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#FFFFFF50' },
  current: { width: 20, backgroundColor: '#FFFFFF' },
});
