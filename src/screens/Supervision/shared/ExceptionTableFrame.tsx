import { StyleSheet, View } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import { NoContentView } from '~/components/states/NoContentView';
import { DataTable, type DataTableProps } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import { quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import { fontSizes, spaces } from '~/theme/sizes';
import { ExceptionFrame } from './ExceptionFrame';

export interface ExceptionSection<Row> {
  /** Shown with the number of rows. */
  title?: string;
  list: readonly Row[];
  hasHeader?: boolean;
}

interface ExceptionTableFrameProps<Row> extends Pick<DataTableProps<Row>, 'columns' | 'rowKey'> {
  topText: string;
  load: Loaded;
  sections: readonly ExceptionSection<Row>[];
}

/** Exceptions as one table, or as several with the same columns. */
export const ExceptionTableFrame = <Row,>({ topText, load, sections, ...table }: ExceptionTableFrameProps<Row>) => (
  <ExceptionFrame topText={topText} load={load}>
    {() => (
      <>
        {!sections.length && <NoContentView textTips="暂无数据" />}
        {sections.map(({ title, list, hasHeader }, index) => (
          <View key={index}>
            {index > 0 && <SectionGap style={styles.band} />}
            {title === undefined ? (
              <Spacer height={15} />
            ) : (
              <Text style={styles.title} accessibilityRole="header">{`${title}(${list.length})`}</Text>
            )}
            <DataTable
              {...quietTable}
              {...table}
              style={styles.table}
              dataSource={list}
              hasHeader={hasHeader}
              tableFooter={<Spacer height={15} />}
            />
          </View>
        ))}
        <Spacer height={85} />
      </>
    )}
  </ExceptionFrame>
);

const styles = StyleSheet.create({
  title: { padding: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold' },
  table: { marginHorizontal: spaces.s },
  band: { height: 10, backgroundColor: '#E9EBED' },
});
