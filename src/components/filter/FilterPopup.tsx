import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SlideModal } from '../dialogs/SlideModal';
import { useFollowing } from '../hooks/useFollowing';
import { OptionList } from '../lists/OptionList';
import { AmountRangeEditor } from './AmountRangeEditor';
import { AsyncOptionList } from './AsyncOptionList';
import { DateRangeEditor } from './DateRangeEditor';
import { mayAskFor } from './dayRange';
import type { EditorProps, FieldItem } from './fields';
import { MachineOptionList } from './MachineOptionList';
import { PersonOptionList } from './PersonOptionList';
import { ResetConfirmFooter } from './ResetConfirmFooter';
import { SupplierOptionList } from './SupplierOptionList';
import { TextFilterEditor } from './TextFilterEditor';

/** Where a bar lies on the screen. */
export interface Place {
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

interface FilterPopupProps {
  layout: Place;
  visible: boolean;
  /** What the open field holds. */
  value?: unknown;
  onConfirm: (value?: unknown) => void;
  onCancel: () => void;
  /** The open field. */
  data?: FieldItem;
  /** The bar, drawn once more so that its cells can be seen and tapped. */
  children: ReactNode;
}

// biome-ignore lint/suspicious/noExplicitAny: each editor has properties of its own
type Editor = ComponentType<any>;

/** Editors whose choice waits for "确认", and those that confirm it at once. */
const waitingEditors: Record<string, Editor> = {
  date: DateRangeEditor,
  number: AmountRangeEditor,
  input: TextFilterEditor,
};
const promptEditors: Record<string, Editor> = {
  supplier: SupplierOptionList,
  organization: PersonOptionList,
  machine: MachineOptionList,
  list: OptionList,
  asyncList: AsyncOptionList,
};

/** The editor of one field, below the bar; what lies under it is dimmed. */
export function FilterPopup({ layout, visible, value, onConfirm, onCancel, data, children }: FilterPopupProps) {
  const { pageX, pageY, width, height } = layout;
  return (
    <SlideModal visible={visible} style={styles.screen} onRequestClose={onCancel}>
      <Pressable
        style={[styles.backdrop, { top: pageY && pageY + height }]}
        onPress={onCancel}
        accessibilityLabel="关闭筛选"
      />
      <Pressable style={{ height: pageY }} onPress={onCancel} accessible={false} />
      <View style={pageY ? { marginLeft: pageX, width, height } : undefined}>{children}</View>
      {data && <EditorPanel key={data.key} field={data} value={value} onConfirm={onConfirm} />}
    </SlideModal>
  );
}

interface EditorPanelProps {
  field: FieldItem;
  value?: unknown;
  onConfirm: (value?: unknown) => void;
}

function EditorPanel({ field, value, onConfirm }: EditorPanelProps) {
  const [pending, setPending] = useFollowing(value);
  const { key: _, flex, hasFooter, ...properties } = field;
  const { comType = 'auto', component } = field;
  const Editor = waitingEditors[comType] ?? promptEditors[comType] ?? component;
  const isWaiting = comType in waitingEditors || (!(comType in promptEditors) && hasFooter);
  const confirm = () => {
    if (comType !== 'date' || !Array.isArray(pending) || mayAskFor(pending[0], pending[1])) onConfirm(pending);
  };
  const contract: EditorProps = {
    value: pending,
    onChange: isWaiting ? setPending : onConfirm,
    onConfirm: confirm,
  };
  return (
    <View style={styles.panel}>
      <View style={styles.editor}>{Editor && <Editor hasDefault {...properties} {...contract} />}</View>
      {isWaiting && <ResetConfirmFooter onReset={() => onConfirm()} onConfirm={confirm} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-start' },
  backdrop: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'rgba(0,0,0,0.7)' },
  panel: {
    flexShrink: 1,
    backgroundColor: 'white',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
  },
  editor: { flexShrink: 1 },
});
