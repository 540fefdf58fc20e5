import XIcon from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { Text } from '~/components/text/Text';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { TodoTypeOptions } from './shared/todoTypes';

interface TodoTypeFilterProps {
  /** Chosen when the filter opens. */
  selectList: readonly string[];
  onSubmit: (types: string[]) => void;
  onCancle: () => void;
  onReSelect: (types: string[]) => void;
}

export function TodoTypeFilter({ selectList, onSubmit, onCancle, onReSelect }: TodoTypeFilterProps) {
  const [chosen, setChosen] = useState([...selectList]);
  const toggle = (type: string) =>
    setChosen(chosen.includes(type) ? chosen.filter((one) => one !== type) : [...chosen, type]);
  const reset = () => {
    setChosen([]);
    onReSelect([]);
  };
  return (
    <DialogLayer visible animationType="fade" onPressBackdrop={onCancle} onRequestClose={onCancle} style={styles.layer}>
      <View style={styles.panel}>
        <NavigationBar
          title="筛选"
          titleColor="#121212"
          style={styles.bar}
          rightButton={
            <TouchableOpacity
              style={styles.close}
              onPress={onCancle}
              accessibilityRole="button"
              accessibilityLabel="关闭"
            >
              <XIcon size={20} color={grayTextColor} />
            </TouchableOpacity>
          }
        />
        <View style={styles.chips}>
          {TodoTypeOptions.map(({ type, name }) => {
            const isChosen = chosen.includes(type);
            return (
              <TouchableOpacity
                key={type}
                style={[styles.chip, isChosen && styles.chosen]}
                onPress={() => toggle(type)}
                accessibilityRole="checkbox"
                accessibilityState={{ checked: isChosen }}
              >
                <Text style={[styles.label, isChosen && styles.chosenLabel]}>{name}</Text>
              </TouchableOpacity>
            );
          })}
        </View>
        <View style={styles.buttons}>
          <Button bordered rounded style={styles.button} onPress={reset}>
            重置
          </Button>
          <Button rounded style={styles.button} onPress={() => onSubmit(chosen)}>{`确认(已选${chosen.length})`}</Button>
        </View>
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-start' },
  panel: { alignSelf: 'stretch', borderBottomLeftRadius: 12, borderBottomRightRadius: 12, backgroundColor: whiteColor },
  bar: { backgroundColor: whiteColor },
  close: { padding: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 16 },
  chip: {
    flexGrow: 1,
    flexBasis: '30%',
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: '#F6F6F6',
    backgroundColor: '#F6F6F6',
  },
  chosen: { borderColor: primaryColor, backgroundColor: whiteColor },
  label: { fontSize: 14, color: grayTextColor },
  chosenLabel: { color: '#2F86F6' },
  buttons: { flexDirection: 'row', gap: 12, padding: 16, paddingTop: 8 },
  button: { flex: 1 },
});
