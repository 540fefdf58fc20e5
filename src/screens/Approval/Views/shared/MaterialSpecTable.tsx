import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import ImagePickerField from '~/components/form/fields/ImagePickerField';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import { OverQuantityDetailModal } from '~/screens/Material/shared/OverQuantityDetailModal';
import { ReceiptDetailEntry } from '~/screens/Material/shared/ReceiptDetailEntry';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor, normalColor, noteColor } from '~/theme/colors';
import { decimal } from '~/utils/amounts';
import { CellText, fixedColumn } from '../parts/columns';
import { type Fields, joined, type List, listOf, textOf, withUnit } from '../parts/values';

/** What it says of a table's column holds over what its type gives. */
export interface MaterialSpecColumn extends TableColumn {
  label?: string;
  /** "numeric", "imagePicker", "selectSubject" or "countDetail"; any other is text. */
  type?: string;
  /** Of a numeric column, in place of the rows' own. */
  unit?: string;
}

interface MaterialSpecTableProps extends Omit<FormRowProps, 'value' | 'children'> {
  value?: List<MaterialRow>;
  columns?: readonly MaterialSpecColumn[];
  materialOrigin?: number | string | null;
  fixed?: boolean;
  /** A tap on a material shows its quantities. */
  isAside?: boolean;
  hasSideBorder?: boolean;
}

/** Materials with the caller's columns, only to be read. */
export default function MaterialSpecTable({
  value,
  columns = [],
  materialOrigin,
  fixed = true,
  isAside = false,
  hasSideBorder = true,
  ...row
}: MaterialSpecTableProps) {
  const [detail, setDetail] = useState<{ visible: boolean; data?: MaterialRow }>({ visible: false });
  const name = fixedColumn('材料/规格', 'materialName', 106, {
    fixed,
    render: (_, data) => (
      <MaterialNameCell
        data={data}
        materialOrigin={materialOrigin}
        onPress={isAside ? () => setDetail({ visible: true, data }) : undefined}
      />
    ),
  });
  return (
    <FormRow {...row} inline={false}>
      <View style={styles.table}>
        <DataTable
          columns={[name, ...columns.map(toColumn)]}
          dataSource={listOf(value)}
          rowKey={(material, index) => `${index} ${material.supplierMaterial}`}
          hasSideBorder={hasSideBorder}
        />
        {detail.data && (
          <OverQuantityDetailModal {...detail} onClose={() => setDetail({ ...detail, visible: false })} />
        )}
      </View>
    </FormRow>
  );
}

const toColumn = ({ label, type, unit, width, ...own }: MaterialSpecColumn): TableColumn => ({
  title: label,
  width: width || 80,
  align: type === 'numeric' ? 'flex-end' : undefined,
  render: (value, row) => {
    switch (type) {
      case 'numeric':
        return (
          <Quantity
            count={value}
            unit={unit || row.unitName || row.unit}
            surplus={own.dataIndex === 'applyCount' ? row.surplusCount : undefined}
          />
        );
      case 'imagePicker':
        return <ImagePickerField preview value={listOf(value)} imageMaxNum={20} />;
      case 'selectSubject':
        return joined([value, row.subjectNextName], '/');
      case 'countDetail':
        return <ReceiptDetailEntry isDetail value={row} />;
      default:
        return textOf(value);
    }
  },
  ...own,
});

function Quantity({ count, unit, surplus }: Fields<'count' | 'unit' | 'surplus'>) {
  const hasLimit = !decimal(surplus).eq(0);
  return (
    <>
      <CellText
        color={hasLimit && decimal(count).gt(decimal(surplus)) ? dangerColor : normalColor}
        style={styles.right}
      >
        {withUnit(count, unit && ` ${unit}`)}
      </CellText>
      {hasLimit && <Text style={[styles.surplus, styles.right]}>{`可申请:${surplus}`}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  table: { flex: 1 },
  right: { textAlign: 'right' },
  surplus: { marginTop: 2, fontSize: 11, color: noteColor },
});
