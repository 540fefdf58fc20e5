import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { PurchasePlanChoice } from '~/screens/Material/shared/pickerParams';
import type { MaterialRow } from '~/services/Material/material';
import { SelectConfirmBar, SelectedCountBar } from '../picker/bars';
import { SelectAllLine } from '../picker/PickRow';
import type { CatalogueNotes } from '../picker/rows';
import { SelectedMaterialSheet } from '../picker/SelectedMaterialSheet';
import { usePicker } from '../picker/usePicker';
import { watch } from '../picker/watch';

export interface TabProps {
  /** Hands the selection to the form and leaves. */
  onSure: (plan?: PurchasePlanChoice) => void;
}

// Only these and the rows read the selection, so that a tick leaves the lists alone.

export const ConfirmBar = observer(function ConfirmBar({ onSure }: { onSure: () => void }) {
  return <SelectConfirmBar num={usePicker().selectedList.length} onSure={onSure} />;
});

export const CountBar = observer(function CountBar({
  onSure,
  notesOf,
}: TabProps & { notesOf?: (line: MaterialRow) => CatalogueNotes }) {
  const store = usePicker();
  const [isOpen, setOpen] = useState<boolean>();
  const { selectedList } = store;
  return (
    <>
      <SelectedCountBar selectedList={selectedList} onShow={() => setOpen(true)} onSure={onSure} />
      {isOpen !== undefined && (
        <SelectedMaterialSheet
          visible={isOpen}
          selectedList={selectedList}
          notesOf={notesOf}
          onDelete={(line) => store.setSelectedItem(line)}
          onClose={() => setOpen(false)}
          onSure={() => {
            setOpen(false);
            onSure();
          }}
        />
      )}
    </>
  );
});

export const SelectAll = observer(function SelectAll({
  title,
  lines,
}: {
  title?: string;
  lines: readonly MaterialRow[];
}) {
  const store = usePicker();
  const isAll = watch(() => lines.length > 0 && lines.every((line) => store.checkSelected(line)));
  return <SelectAllLine title={title} checked={isAll} onPress={() => store.setSelectedItems(lines, !isAll)} />;
});
