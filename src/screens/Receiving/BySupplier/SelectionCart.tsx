import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Button } from '~/components/controls/Button';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MaterialCartBar } from '~/screens/Material/shared/MaterialCartBar';
import { onlyIdOf } from '~/screens/Receiving/shared/receiptLines';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';
import { nameColumn, remainderColumn } from './columns';
import type { Selection } from './Selection';

/** The bar that counts what is chosen, and the sheet that lists it. */
export const SelectionCart = observer(function SelectionCart({
  selection,
  onSubmit,
}: {
  selection: Selection;
  onSubmit: () => void;
}) {
  const { rows, keys } = selection;
  const [isOpen, setOpen] = useState(false);
  const { height } = useWindowDimensions();
  if (isOpen && !rows.length) setOpen(false);

  const removal: TableColumn<MaterialRow> = {
    title: '操作',
    width: 64,
    align: 'center',
    render: (_, row) => (
      <Button
        transparent
        style={styles.remove}
        textStyle={styles.danger}
        onPress={() => takeOut(() => selection.choose(keys.filter((key) => key !== onlyIdOf(row))))}
      >
        删除
      </Button>
    ),
  };
  const bar = (
    <MaterialCartBar
      num={rows.length}
      onShow={() => setOpen(!isOpen)}
      onSubmit={() => {
        setOpen(false);
        onSubmit();
      }}
    />
  );

  return (
    <>
      {bar}
      <SheetPopWindow isVisible={isOpen} dismissCallBack={() => setOpen(false)}>
        <Row style={styles.heading}>
          <Text style={styles.title}>已添加的材料</Text>
          <Button transparent onPress={() => selection.choose([])}>
            清空
          </Button>
        </Row>
        <ScrollView style={{ maxHeight: height / 2 }}>
          <DataTable
            scrollX={false}
            hasSideBorder={false}
            columns={[nameColumn(rows.length), remainderColumn((row) => selection.remainderOf(row)), removal]}
            dataSource={rows}
            rowKey={onlyIdOf}
          />
        </ScrollView>
        {bar}
      </SheetPopWindow>
    </>
  );
});

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: spaces.edge,
    paddingVertical: spaces.xs,
  },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  remove: { alignSelf: 'stretch', paddingHorizontal: 0 },
  danger: { color: dangerColor },
});
