import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { FieldRow } from '~/components/form/FieldRow';
import { PureDetailRow } from '~/components/form/fields/DetailRow';
import InputRow from '~/components/form/fields/InputRow';
import { useRunning } from '~/components/hooks/useRunning';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Divider } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { containerBackgroundColor, grayTextColor } from '~/theme/colors';
import { isGiven } from './lines';

export interface LineEditorProps<Line> {
  index: number;
  info: Line;
  visible?: boolean;
  /** A new line can't be deleted. */
  isAdd?: boolean;
  onClose: () => void;
  onDelete: (index: number) => void;
  onSave: (line: Line, index: number) => unknown;
}

interface LineSheetProps extends Omit<LineEditorProps<unknown>, 'info' | 'onSave'> {
  title: string;
  onSave: () => unknown;
  children: ReactNode;
}

/** The sheet in which one line of a list is edited. */
export function LineSheet({
  title,
  index,
  visible = true,
  isAdd,
  onClose,
  onDelete,
  onSave,
  children,
}: LineSheetProps) {
  const [, run] = useRunning();
  const { height } = useScreenSize();
  return (
    <SheetPopWindow
      isVisible={visible}
      avoidKeyboard
      dismissCallBack={onClose}
      // On a low phone the rows scroll, so that "取消" stays in sight.
      appendViewStyles={[styles.sheet, { maxHeight: height - 60 }]}
    >
      <HeaderWithCancelTitle title={title} dismissCallBack={onClose} />
      <Text style={styles.banner}>当前编辑的是第{index + 1}行</Text>
      <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
      {isAdd ? (
        <FooterButton text="保存" onPress={onSave} />
      ) : (
        <TwoButtonBar leftText="删除" rightText="保存" onLeft={() => onDelete(index)} onRight={() => run(onSave)} />
      )}
    </SheetPopWindow>
  );
}

/** The sheet's own copy of a line, which `save` hands on unless something required is missing. */
export function useLineCopy<Line extends object>(
  { info, index, onSave }: LineEditorProps<Line>,
  required: readonly (keyof Line)[],
) {
  const [line, setLine] = useState(info);
  const [showHint, setShowHint] = useState(false);
  const change = (fields: Partial<Line>) => setLine((before) => ({ ...before, ...fields }));
  return {
    line,
    change,
    showHint,
    /** The properties of the row that edits a member. */
    bind: (key: keyof Line) => ({
      value: String(line[key] ?? ''),
      placeholder: '请输入',
      required: required.includes(key),
      showHint: showHint && required.includes(key),
      onChange: (text: unknown) => change({ [key]: text } as Partial<Line>),
    }),
    save: (reckoned?: Partial<Line>) =>
      required.every((key) => isGiven(line[key])) ? onSave({ ...line, ...reckoned }, index) : setShowHint(true),
  };
}

export const numeric = { keyboardType: 'numeric', isNumDot: true } as const;

/** What comes from the budget is only read. */
export const NamingRow = ({ isFixed, ...row }: Parameters<typeof InputRow>[0] & { isFixed?: boolean | null }) =>
  isFixed ? <PureDetailRow label={row.label} value={row.value || '--'} /> : <InputRow {...row} />;

export const TotalRow = ({ total }: { total: number | undefined }) => (
  <>
    <Divider />
    <FieldRow label="合计金额" value={String(total ?? '——')} />
  </>
);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  banner: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontSize: 13,
    color: grayTextColor,
    backgroundColor: containerBackgroundColor,
  },
  body: { flexShrink: 1, maxHeight: 530, paddingHorizontal: 16 },
});
