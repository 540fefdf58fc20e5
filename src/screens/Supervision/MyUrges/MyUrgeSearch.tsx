/*
 * Joins the text in the box and the status from the route into one search, and shows the answer in
 * the same list as the tabs of urges. The search is both what is sent and what the load depends
 * on, so typing asks again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SearchHeader } from '~/components/search/SearchHeader';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { UrgeRecordList } from './UrgeRecordList';

/** Finds the person's urges by the kind of exception. */
export default function MyUrgeSearch({ navigation, route: { params } }: ScreenProps<'MyUrgeSearch'>) {
  const { exceptionStore } = useStores();
  // Starts empty, so a first request without a name goes out before anything is typed.
  const [exceptionName, setName] = useState('');
  // A status of 2 stays 2; a missing one, 0 or one that is no number becomes 1.
  const search = { exceptionName, status: Number(params.status) || 1 };
  const found = useLoaded(() => exceptionStore.fetchMyUrgeSearchList(search), search);
  return (
    <View style={styles.page}>
      <SearchHeader placeholder="请输入异常类型" onChangeText={setName} onCancel={() => onBack(navigation)} />
      <UrgeRecordList load={found} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
