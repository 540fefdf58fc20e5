import { type ReactElement, useRef } from 'react';
import { SectionList, type SectionListProps, StyleSheet, TouchableOpacity, View } from 'react-native';
import { backgroundColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Text } from '../text/Text';
import { DataListRow, type RenderRow } from './DataListRow';
import { wholeSections } from './sections';

export interface ListSection<Row> {
  title: string;
  data: readonly Row[];
}

type List<Row> = SectionList<Row, ListSection<Row>>;

export interface SectionedListProps<Row>
  extends Omit<SectionListProps<Row, ListSection<Row>>, 'sections' | 'renderItem' | 'renderSectionHeader'> {
  data?: readonly ListSection<Row>[];
  renderRow: RenderRow<Row, ListSection<Row>>;
  /** In place of the section's title. */
  renderHeader?: (info: { section: ListSection<Row> }) => ReactElement | null;
  warpRef?: (list: List<Row> | null) => void;
  /** The titles at the side, which lie over the rows' right end. */
  hasIndex?: boolean;
}

const MOST_TRIES = 100;

/** Rows in sections, with the sections' titles at the right edge to jump to them. */
export function SectionedList<Row>({
  data: given,
  renderRow,
  renderHeader = ({ section }) => <SectionTitle title={section.title} />,
  warpRef,
  hasIndex = true,
  ...rest
}: SectionedListProps<Row>) {
  const data = wholeSections(given);
  const list = useRef<List<Row>>(null);
  const jump = useRef({ sectionIndex: 0, tries: 0 });

  const scrollTo = (sectionIndex: number, tries = 0) => {
    jump.current = { sectionIndex, tries };
    list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, animated: false });
  };

  /** A list is only as long as what it has drawn so far: goes to its end, and on from there. */
  const comeCloser = () => {
    const { sectionIndex, tries } = jump.current;
    list.current?.getScrollResponder()?.scrollToEnd({ animated: false });
    if (tries < MOST_TRIES) setTimeout(() => scrollTo(sectionIndex, tries + 1), 30);
  };

  return (
    <View style={styles.page}>
      <SectionList
        // A jump has to draw all rows on its way.
        maxToRenderPerBatch={50}
        {...rest}
        ref={(current) => {
          list.current = current;
          warpRef?.(current);
        }}
        sections={data}
        renderSectionHeader={renderHeader}
        onScrollToIndexFailed={comeCloser}
        renderItem={({ item, index, section }) => (
          <DataListRow
            item={item}
            index={index}
            last={index === section.data.length - 1}
            section={section}
            renderRow={renderRow}
            extraData={rest.extraData}
          />
        )}
      />
      {hasIndex && (
        <View style={styles.index} pointerEvents="box-none">
          {data.map(({ title }, index) => (
            <TouchableOpacity
              key={`${index} ${title}`}
              style={styles.entry}
              delayPressIn={0}
              onPressIn={() => scrollTo(index)}
              accessibilityRole="button"
              accessibilityLabel={`跳到${title ?? ''}`}
            >
              <Text style={styles.entryText}>{title?.toUpperCase()}</Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
    </View>
  );
}

const SectionTitle = ({ title }: { title?: string | null }) => (
  <View style={styles.title}>
    <Text gray>{title?.toUpperCase()}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  title: { paddingHorizontal: spaces.edge, paddingVertical: spaces.xs, backgroundColor },
  index: { position: 'absolute', right: 0, top: 0, bottom: 80, justifyContent: 'center' },
  entry: { minWidth: touchSize, paddingRight: spaces.s, paddingVertical: 2, alignItems: 'flex-end' },
  entryText: { color: primaryColor, fontSize: fontSizes.small, lineHeight: 16 },
});
