import type { ReactNode } from 'react';
import { useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';

interface PhotoCarouselProps {
  children: readonly ReactNode[];
  /** The page that it begins with. */
  index?: number;
  /** The width of a page. */
  pageSize: number;
  onPageChanged: (index: number) => void;
}

/** Pages side by side, one in sight. */
export function PhotoCarousel({ children, index = 0, pageSize, onPageChanged }: PhotoCarouselProps) {
  const shown = useRef(index);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = Math.round(nativeEvent.contentOffset.x / pageSize);
    if (page === shown.current || !children[page]) return;
    shown.current = page;
    onPageChanged(page);
  };
  return (
    <ScrollView
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      contentOffset={{ x: index * pageSize, y: 0 }}
      onScroll={follow}
    >
      {children.map((page, at) => (
        <View key={at} style={{ width: pageSize }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
