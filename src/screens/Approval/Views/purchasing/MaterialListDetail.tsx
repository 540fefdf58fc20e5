import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DataTable } from '~/components/table/DataTable';
import { dividerColor } from '~/theme/colors';
import { listOf, textOf } from '../parts/values';
import type { DisplayProps } from '../shared/ListItemDetail';
import { nameColumn, type QuotedColumn, toTableColumn } from './quotedColumns';

/** A template's list of materials, with the columns that the template names. */
export default function MaterialListDetail({
  data,
  value,
  containerStyle,
}: DisplayProps & { containerStyle?: StyleProp<ViewStyle> }) {
  const { columns, isTable, hasTag } = data?.comConfig ?? {};
  return (
    <View style={[styles.area, isTable && styles.framed, containerStyle]}>
      <DataTable
        columns={[
          nameColumn(`材料名称(${textOf(value?.length)})`, hasTag),
          ...listOf<QuotedColumn>(columns).map((one) => toTableColumn({ ...one, comConfig: undefined })),
        ]}
        dataSource={listOf(value)}
        hasSideBorder={false}
      />
    </View>
  );
}

const line = StyleSheet.hairlineWidth;
const styles = StyleSheet.create({
  area: { borderBottomWidth: line, borderColor: dividerColor },
  framed: { marginVertical: 10, borderLeftWidth: line, borderRightWidth: line },
});
