import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { isIOS } from '~/native/platform';
import { containerBackgroundColor, dangerColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';
import { Button } from '../controls/Button';
import { FooterButton } from '../controls/FooterButton';
import { useFollowing } from '../hooks/useFollowing';
import { useRunning } from '../hooks/useRunning';
import { useScreenSize } from '../hooks/useScreenSize';
import { confirmLoss, UNSAVED } from '../hooks/useUnsavedWork';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';
import { HeaderWithCancelTitle } from './HeaderWithCancelTitle';
import { SheetPopWindow } from './SheetPopWindow';

interface SheetState<Line> {
  lines: readonly Partial<Line>[];
  /** "保存" has found a line incomplete. */
  isRefused: boolean;
}

interface LinesSheetProps<Line> {
  title: string;
  /** Heads each line, with its number. */
  subTitle: string;
  /** Without any, the sheet begins with an empty one. */
  data?: readonly Line[] | null;
  renderLine: (line: Partial<Line>, change: (fields: Partial<Line>) => void, sheet: SheetState<Line>) => ReactNode;
  isComplete: (line: Partial<Line>) => boolean;
  onSave: (lines: Partial<Line>[]) => void;
  onCancel: () => void;
}

let lastKey = 0;
const keyed = <Line,>(line: Partial<Line> = {}) => ({ key: ++lastKey, line });

/** Edits copies of a few lines, such as fees: nothing reaches the caller before "保存". Open while it is drawn. */
export function LinesSheet<Line extends object>({
  title,
  subTitle,
  data,
  renderLine,
  isComplete,
  onSave,
  onCancel,
}: LinesSheetProps<Line>) {
  const [entries, setEntries] = useFollowing(data, (given) =>
    given?.length ? given.map((line) => keyed<Line>(line)) : [keyed<Line>()],
  );
  const [isRefused, setRefused] = useState(false);
  const opened = useRef(entries);
  const [, run] = useRunning();
  const list = useRef<ScrollView>(null);
  const shownCount = useRef(entries.length);
  const { height } = useScreenSize();

  const change = (key: number) => (fields: Partial<Line>) =>
    setEntries(entries.map((entry) => (entry.key === key ? { key, line: { ...entry.line, ...fields } } : entry)));
  const followNewLine = () => {
    if (entries.length > shownCount.current) list.current?.scrollToEnd();
    shownCount.current = entries.length;
  };
  /** By a tap beside the sheet, or the back key. */
  const leave = async () => {
    if (entries !== opened.current) await confirmLoss(UNSAVED);
    onCancel();
  };
  const lines = entries.map(({ line }) => ({ ...line }));
  const save = () => {
    if (lines.every(isComplete)) onSave(lines);
    else setRefused(true);
  };

  return (
    <SheetPopWindow
      isVisible
      avoidKeyboard
      notSetOnDismiss
      dismissCallBack={() => void run(leave)}
      appendViewStyles={{ maxHeight: height - (isIOS() ? 350 : 300) }}
    >
      <HeaderWithCancelTitle title={title} dismissCallBack={onCancel} />
      <ScrollView
        ref={list}
        style={styles.list}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={followNewLine}
      >
        {entries.map(({ key, line }, index) => (
          <View key={key}>
            <Row style={styles.bar}>
              <Text style={styles.number}>{`${subTitle}${index + 1}`}</Text>
              <TouchableOpacity
                hitSlop={12}
                onPress={() => takeOut(() => setEntries(entries.filter((entry) => entry.key !== key)))}
                accessibilityRole="button"
              >
                <Text style={styles.remove}>删除此条</Text>
              </TouchableOpacity>
            </Row>
            {renderLine(line, change(key), { lines, isRefused })}
          </View>
        ))}
        <Button bordered block style={styles.add} onPress={() => setEntries([...entries, keyed<Line>()])}>
          + 继续添加
        </Button>
      </ScrollView>
      {isRefused && <Text style={styles.error}>请完善信息</Text>}
      <FooterButton text="保存" onPress={save} />
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1 },
  bar: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    backgroundColor: containerBackgroundColor,
  },
  number: { fontSize: fontSizes.note, color: grayTextColor },
  remove: { fontSize: fontSizes.note, color: dangerColor },
  add: { margin: spaces.m },
  error: { paddingVertical: spaces.xs, textAlign: 'center', fontSize: fontSizes.note, color: dangerColor },
});
