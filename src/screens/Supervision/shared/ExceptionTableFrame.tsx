import { ScrollView, StyleSheet } from 'react-native';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { DataTable, type DataTableProps } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import { fontSizes, spaces } from '~/theme/sizes';

interface ExceptionTableFrameProps<Row> extends Pick<DataTableProps<Row>, 'columns' | 'rowKey'> {
  /** Explains the kind of exception. */
  topText: string;
  list?: readonly Row[] | null;
}

export const ExceptionTableFrame = <Row,>({ topText, list, ...table }: ExceptionTableFrameProps<Row>) => (
  <PrimaryBox>
    <Text style={styles.text}>{topText}</Text>
    <SectionGap style={styles.band} />
    <ScrollView>
      <DataTable {...table} dataSource={list} tableFooter={<Spacer height={100} />} />
    </ScrollView>
  </PrimaryBox>
);

const styles = StyleSheet.create({
  text: { margin: spaces.m, fontSize: fontSizes.body },
  band: { height: 10, marginBottom: 15, backgroundColor: '#E9EBED' },
});
