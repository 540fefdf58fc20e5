import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { layerTop } from '../../dialogs/Popover';
import type { Box } from '../../dialogs/placePopover';
import { FieldRow } from '../FieldRow';
import SupplierSearchModal, { type SupplierSearchModalProps } from './SupplierSearchModal';

type SupplierInputFieldProps = Omit<SupplierSearchModalProps, 'visible' | 'layout' | 'onClose'>;

/** A supplier found by its name in a list right under the field, or added there. */
export default function SupplierInputField(field: SupplierInputFieldProps) {
  const { type, projectId, supplierType, isCompany, rowKey, labelKey, renderItem, value, onChange, ...row } = field;
  const box = useRef<View>(null);
  const [layout, setLayout] = useState<Box>();
  const [isOpen, setOpen] = useState(false);

  const open = () => {
    box.current?.measureInWindow((x, y, width, height) => setLayout({ x, y: y + layerTop(), width, height }));
    setOpen(true);
  };

  return (
    <>
      <FieldRow
        {...row}
        ref={box}
        value={value?.supplierName || undefined}
        extraStyle={[{ minHeight: ROW_HEIGHT }, row.extraStyle]}
        onPress={open}
      />
      <SupplierSearchModal {...field} visible={isOpen} layout={layout} onClose={() => setOpen(false)} />
    </>
  );
}

const ROW_HEIGHT = 56;
