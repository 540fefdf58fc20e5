import { useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FooterButton } from '~/components/controls/FooterButton';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import { Text } from '~/components/text/Text';
import type { WorkContentItem } from '~/services/Workforce/labour';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';

interface WorkContentPickerProps {
  visible: boolean;
  contractId: string;
  onPick: (item: WorkContentItem) => void;
  onClose: () => void;
}

/** Offers the work that the contract names, and takes what it doesn't. Only "取消" closes it without a choice. */
export const WorkContentPicker = ({ visible, onClose, ...choice }: WorkContentPickerProps) => (
  <SheetPopWindow isVisible={visible} avoidKeyboard>
    <HeaderWithCancelTitle title="请选择工作内容" dismissCallBack={onClose} />
    <Choice {...choice} />
  </SheetPopWindow>
);

function Choice({ contractId, onPick }: Pick<WorkContentPickerProps, 'contractId' | 'onPick'>) {
  const { labourServiceStore } = useStores();
  const { height } = useWindowDimensions();
  const list = useOwnList(labourServiceStore.workContentStore);
  const [text, setText] = useState('');
  const addTyped = () => {
    const content = text.trim();
    if (!content) refuse('请输入工作内容');
    onPick({ content, unit: '' });
  };
  return (
    <>
      <View style={{ height: Math.min(Math.max(height - 400, 120), 320) }}>
        <PagedListView
          store={list}
          params={{ contractId }}
          ListEmptyComponent={<Text style={styles.none}>没有可选的工作内容，请在下方输入</Text>}
          renderRow={({ item }) => (
            <TouchableOpacity style={styles.row} onPress={() => onPick(item)} accessibilityRole="button">
              <Text style={styles.content}>{item.content || '-'}</Text>
            </TouchableOpacity>
          )}
        />
      </View>
      <Text style={styles.question}>找不到要填写的工作内容？</Text>
      <AppTextInput
        style={styles.input}
        value={text}
        onChangeText={setText}
        placeholder="请输入"
        accessibilityLabel="工作内容"
      />
      <FooterButton transparentBackground text="提交" onPress={addTyped} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: touchSize,
    justifyContent: 'center',
    paddingHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  content: { textAlign: 'center' },
  none: { marginTop: spaces.l, textAlign: 'center', color: grayTextColor },
  question: { marginTop: spaces.edge, marginHorizontal: spaces.m, fontSize: fontSizes.note },
  input: {
    minHeight: touchSize,
    margin: spaces.m,
    marginTop: spaces.s,
    marginBottom: 0,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: dividerColor,
  },
});
