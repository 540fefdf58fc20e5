import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { DialogFooter } from '~/components/dialogs/DialogFooter';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Text } from '~/components/text/Text';
import type { PositionIdName } from '~/services/Organization/authority';
import { dangerColor, grayColor, grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** A record, so that the same words can be said again. */
export interface Refusal {
  message: string;
}

interface AssignFormProps {
  /** The names of the chosen functions. */
  authorityList: readonly string[];
  /** The posts of the person. */
  positionIdNames: readonly PositionIdName[];
  errorMsg?: Refusal;
  onErrorShow: (message: string) => void;
  /** Gets a post of the person, or just the name of a new one. */
  onRightClick: (post: Partial<PositionIdName>) => void;
  onLeftClick: () => void;
}

interface AssignToPostModalProps extends AssignFormProps {
  visible: boolean;
  /** The phone's back action, or a tap beside the dialog. */
  onClose: () => void;
}

/** Asks through which post a person is to get the chosen functions. */
export const AssignToPostModal = ({ visible, onClose, ...form }: AssignToPostModalProps) => (
  <DialogLayer visible={visible} avoidKeyboard onPressBackdrop={onClose} onRequestClose={onClose}>
    <AssignForm {...form} />
  </DialogLayer>
);

const NOTHING = -1;

function AssignForm({
  authorityList,
  positionIdNames: posts,
  errorMsg,
  onErrorShow,
  onRightClick,
  onLeftClick,
}: AssignFormProps) {
  const { width, height } = useWindowDimensions();
  /** Position of a post; the new one comes after the last. */
  const [selected, setSelected] = useState(NOTHING);
  const [newName, setNewName] = useState('');
  const [lastError, setLastError] = useState(errorMsg);
  const isNew = selected === posts.length;
  const toggle = (index: number) => setSelected(selected === index ? NOTHING : index);

  if (errorMsg !== lastError) {
    setLastError(errorMsg);
    if (errorMsg) {
      setSelected(NOTHING);
      setNewName('');
    }
  }

  const submit = () => {
    if (selected === NOTHING) onErrorShow('请选择岗位');
    else if (!isNew) onRightClick(posts[selected]);
    else if (newName.trim()) onRightClick({ positionName: newName.trim() });
    else onErrorShow('请输入岗位名称');
  };

  return (
    <View style={[styles.card, { width: width - 56 }]}>
      <Text style={styles.title}>分配到岗位</Text>
      <ScrollView
        style={{ maxHeight: height - 240 }}
        contentContainerStyle={styles.body}
        keyboardShouldPersistTaps="handled"
      >
        <Text style={styles.text}>已选权限：{authorityList.join('、')}</Text>
        <Text style={styles.text}>
          请将以上权限分配到岗位中<Text gray>(单选)</Text>
        </Text>
        <View style={styles.warning}>
          <CircleAlert size={12} color={dangerColor} />
          <Text style={styles.warningText}>权限分配后，该岗位相关人员权限将联动变化</Text>
        </View>
        <Text style={styles.subTitle}>当前所属岗位</Text>
        {posts.map(({ positionId, positionName }, index) => (
          <Option key={positionId} text={positionName} isSelected={index === selected} onPress={() => toggle(index)} />
        ))}
        <Text style={styles.subTitle}>新建岗位</Text>
        {isNew || newName ? (
          <AppTextInput
            autoFocus
            value={newName}
            onChangeText={setNewName}
            onFocus={() => setSelected(posts.length)}
            placeholder="请输入"
            style={[styles.option, styles.input, isNew && styles.selected]}
          />
        ) : (
          <Option text="+新建岗位" onPress={() => toggle(posts.length)} />
        )}
        {errorMsg ? <Text style={styles.error}>{errorMsg.message}</Text> : null}
      </ScrollView>
      <DialogFooter
        textStyle={styles.button}
        buttons={[
          { text: '取消', textStyle: { color: normalColor }, onPress: onLeftClick },
          { text: '确定提交', textStyle: { color: primaryColor }, onPress: submit },
        ]}
      />
    </View>
  );
}

const Option = ({ text, isSelected, onPress }: { text?: string | null; isSelected?: boolean; onPress: () => void }) => (
  <TouchableOpacity
    style={[styles.option, isSelected && styles.selected]}
    onPress={onPress}
    accessibilityRole="radio"
    accessibilityState={{ checked: Boolean(isSelected) }}
  >
    <Text style={isSelected && styles.selectedText}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { backgroundColor: whiteColor, borderRadius: 8, overflow: 'hidden' },
  title: { marginVertical: spaces.m, fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  body: { paddingHorizontal: spaces.m, paddingBottom: spaces.m, gap: spaces.s },
  text: { fontSize: fontSizes.body, lineHeight: 22 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  warningText: { flex: 1, fontSize: 12, color: '#E8541E' },
  subTitle: { marginTop: spaces.s, fontSize: fontSizes.body, fontWeight: 'bold', color: grayTextColor },
  option: {
    minHeight: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderColor: grayColor,
    borderRadius: 4,
  },
  selected: { borderColor: primaryColor },
  selectedText: { color: primaryColor },
  input: { fontSize: 16, textAlign: 'center' },
  error: { fontSize: 15, fontWeight: 'bold', color: dangerColor, textAlign: 'center' },
  button: { fontSize: fontSizes.title, fontWeight: 'bold' },
});
