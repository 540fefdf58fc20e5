import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { TabView } from '~/components/layout/TabView';
import { DateStrip } from '~/components/pickers/DateStrip';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { newBackgroundColor } from '~/theme/colors';
import { getToday } from '~/utils/date';
import { CountHistoryList } from './CountHistoryList';
import { countKinds } from './countKinds';

/** The headcounts that were submitted on a day. */
export default function CountWorkerMachineHistory({ route: { params } }: ScreenProps<'CountWorkerMachineHistory'>) {
  const { projectId } = useFormProject(params);
  const [day, setDay] = useState(getToday);
  return (
    <View style={styles.page}>
      <DateStrip light value={day} onChange={setDay} />
      <TabView
        pages={Object.values(countKinds).map((kind) => ({
          heading: `点${kind.subject}`,
          content: <CountHistoryList kind={kind} day={day} projectId={projectId} />,
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
