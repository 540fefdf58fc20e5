import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import type { RowKey } from '~/components/table/tableProps';
import { CartMaterialItem } from '~/screens/Material/shared/CartMaterialItem';
import { MaterialCartBar } from '~/screens/Material/shared/MaterialCartBar';
import type { MaterialRow } from '~/services/Material/material';
import type { MaterialInfoStore } from '~/stores/Material/MaterialInfoStore';

export const keyOf = (row: MaterialRow) => (row.materialId ?? row.id) as RowKey;

interface LibraryCartProps {
  cart: MaterialInfoStore;
  onSubmit: () => void;
}

/** What has been picked from the library: counted in a bar, listed in its sheet. */
export const LibraryCart = observer(function LibraryCart({ cart, onSubmit }: LibraryCartProps) {
  const [isOpen, setOpen] = useState(false);
  const rows = cart.selectedList;
  const close = () => setOpen(false);
  const submit = () => {
    close();
    onSubmit();
  };
  const remove = (row: MaterialRow) => {
    cart.setSelectedList(row);
    setOpen(cart.selectedList.length > 0);
  };

  return (
    <>
      <MaterialCartBar num={rows.length} onSubmit={submit} onShow={() => setOpen(true)} />
      <SheetPopWindow isVisible={isOpen && rows.length > 0} dismissCallBack={close}>
        <HeaderWithCancelTitle title={`已选材料(${rows.length})`} dismissCallBack={close} />
        <ScrollView style={styles.list}>
          {rows.map((row) => (
            <CartMaterialItem key={keyOf(row)} data={row} onClose={() => remove(row)} />
          ))}
        </ScrollView>
      </SheetPopWindow>
    </>
  );
});

const styles = StyleSheet.create({ list: { maxHeight: 420 } });
