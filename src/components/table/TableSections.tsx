import { Animated, StyleSheet, View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { wholeSections } from '../lists/sections';
import { SpanContext } from './TableCell';
import { useRowWindow } from './useRowWindow';
import type { RowsProps, Section, VirtualTableProps } from './VirtualTable';

interface TableSectionsProps extends RowsProps, Pick<VirtualTableProps, 'renderSectionHeader' | 'borderColor'> {
  sections: readonly Section[];
}

/** Rows in sections under their header; only those near the view are drawn. */
export function TableSections({
  sections,
  drawRow,
  renderSectionHeader,
  borderColor,
  scroll,
  onScroll,
  footer,
  ...list
}: TableSectionsProps) {
  const { windowProps, onSpan } = useRowWindow(scroll, { onScroll, footer });
  return (
    <SpanContext value={onSpan}>
      <Animated.SectionList
        {...windowProps}
        {...list}
        sections={wholeSections(sections)}
        renderItem={({ item, index, section }) => <>{drawRow(item, index, section.data.length, section)}</>}
        renderSectionHeader={
          renderSectionHeader &&
          ((info) => (
            <View style={[styles.sectionHeader, borderColor && [styles.underlined, { borderColor }]]}>
              {renderSectionHeader(info)}
            </View>
          ))
        }
      />
    </SpanContext>
  );
}

const styles = StyleSheet.create({
  sectionHeader: { backgroundColor: whiteColor },
  underlined: { borderBottomWidth: StyleSheet.hairlineWidth },
});
