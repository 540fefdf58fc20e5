import { useWindowDimensions } from 'react-native';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { DataList } from '~/components/lists/DataList';
import type { MaterialRow } from '~/services/Material/material';
import { SelectedCountBar } from './bars';
import { type CatalogueNotes, SelectedMaterialRow } from './rows';

interface SelectedMaterialSheetProps {
  visible: boolean;
  selectedList: readonly MaterialRow[];
  notesOf?: (line: MaterialRow) => CatalogueNotes;
  onDelete: (line: MaterialRow) => void;
  onClose: () => void;
  onSure: () => void;
}

/** Everything that is ticked, in whichever tab. */
export function SelectedMaterialSheet({
  visible,
  selectedList,
  notesOf,
  onDelete,
  onClose,
  onSure,
}: SelectedMaterialSheetProps) {
  const { height } = useWindowDimensions();
  return (
    <SheetPopWindow isVisible={visible} dismissCallBack={onClose}>
      <HeaderWithCancelTitle title="已添加的材料" dismissCallBack={onClose} />
      <DataList
        data={selectedList}
        keyExtractor={keyOfLine}
        emptyCode="table"
        emptyTitle="还没有选择材料"
        style={{ flexGrow: 0, maxHeight: height / 2 }}
        renderRow={({ item }) => (
          <SelectedMaterialRow item={item} {...notesOf?.(item)} onDelete={() => onDelete(item)} />
        )}
      />
      <SelectedCountBar isShow selectedList={selectedList} onShow={onClose} onSure={onSure} />
    </SheetPopWindow>
  );
}

/** One material can have several lines in a list. */
export const keyOfLine = ({ supplierMaterial }: MaterialRow, index: number) => `${supplierMaterial}-${index}`;
