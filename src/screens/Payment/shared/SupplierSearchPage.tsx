import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { SearchHeader } from '~/components/search/SearchHeader';
import { onBack } from '~/navigation/navigate';
import { whiteColor } from '~/theme/colors';

/** Searches a list by supplier. Its content gets the name once typing has paused, and none before the first key. */
export function SupplierSearchPage({ children }: { children: (name: string | undefined) => ReactNode }) {
  const navigation = useNavigation<Parameters<typeof onBack>[0]>();
  const [text, setText] = useState<string>();
  const name = useAfterPause(text);
  return (
    <View style={styles.page}>
      <SearchHeader placeholder="请输入供应商名称" onChangeText={setText} onCancel={() => onBack(navigation)} />
      {children(name)}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
