import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { TodoRecord } from '~/services/Workbench/todo';
import { dangerColor, dividerColor, grayTextColor, primaryTextColor, whiteColor } from '~/theme/colors';
import { openTodo } from './todos';
import { todoIconOf } from './todoTypes';

interface TodoItemCardProps {
  data: TodoRecord;
  rightButtonText?: string;
  /** Opens the to-do unless given. */
  rightButtonOnPress?: () => void;
}

export const TodoItemCard = ({ data, rightButtonText = '去处理', rightButtonOnPress }: TodoItemCardProps) => (
  <TodoRowFrame
    icon={todoIconOf(data.type)}
    title={data.title}
    afterTitle={String(data.urge) === 'true' && <Text style={styles.urged}>催办</Text>}
    right={<TodoActionButton buttonText={rightButtonText} onPress={rightButtonOnPress ?? (() => openTodo(data))} />}
    onPress={() => openTodo(data)}
  >
    <TodoSummary data={data} />
  </TodoRowFrame>
);

export const TodoActionButton = ({ buttonText, onPress }: { buttonText: string; onPress: () => void }) => (
  <TouchableOpacity
    style={styles.button}
    hitSlop={10}
    onPress={onPress}
    onLongPress={onPress}
    accessibilityRole="button"
  >
    <Text style={styles.buttonText}>{buttonText}</Text>
  </TouchableOpacity>
);

export const TodoSummary = ({ data: { itemContent, gmtCreate } }: { data: TodoRecord }) => (
  <>
    {itemContent?.map(({ key, value }, index) => (
      <Text style={styles.note} numberOfLines={2} key={index}>{`${key ?? ''}：${value ?? '-'}`}</Text>
    ))}
    <Text style={styles.note} numberOfLines={2}>{`创建时间：${gmtCreate?.replace(/\./g, '-') ?? ''}`}</Text>
  </>
);

interface TodoRowFrameProps {
  icon?: ImageSourcePropType;
  title?: string | null;
  afterTitle?: ReactNode;
  right: ReactNode;
  onPress: () => void;
  children: ReactNode;
}

/** What the rows of the to-do tab have in common. */
export const TodoRowFrame = ({ icon, title, afterTitle, right, onPress, children }: TodoRowFrameProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress}>
    <View style={styles.icon}>{icon ? <Image source={icon} style={styles.icon} /> : null}</View>
    <View style={styles.body}>
      <View style={styles.titleLine}>
        <View style={styles.titleBox}>
          <Text style={styles.title} numberOfLines={2}>
            {title}
          </Text>
          {afterTitle}
        </View>
        {right}
      </View>
      {children}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 12, paddingTop: 12, backgroundColor: whiteColor },
  icon: { width: 25, height: 25 },
  body: {
    flex: 1,
    gap: 2,
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 25, marginBottom: 2 },
  titleBox: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, fontSize: 15, fontWeight: 'bold' },
  urged: {
    width: 32,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 17,
    textAlign: 'center',
    color: whiteColor,
    backgroundColor: dangerColor,
  },
  note: { fontSize: 13, lineHeight: 19, color: grayTextColor },
  button: {
    width: 60,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryTextColor,
  },
  buttonText: { fontSize: 14, lineHeight: 18, color: whiteColor },
});
