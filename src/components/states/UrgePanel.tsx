import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import off from '~/assets/ic_checkbox_off.png';
import on from '~/assets/ic_checkbox_on.png';
import type { UrgeUser } from '~/services/Supervision/urge';
import { useStores } from '~/stores/useStores';
import { touchSize } from '~/theme/sizes';
import { Button } from '../controls/Button';
import { useFormProject } from '../hooks/useFormProject';
import { useLoaded } from '../hooks/useLoaded';
import { useRunning } from '../hooks/useRunning';
import { Text } from '../text/Text';
import { LoadFailure } from './LoadFailure';

interface UrgePanelProps {
  /** Names the right that those who can be urged hold. */
  code: string;
  params: { bizType: string };
  supplierName?: string;
}

/** Lets somebody whose step is held up urge one of the colleagues it waits for, at most once an hour. */
export const UrgePanel = observer(function UrgePanel({ code, params, supplierName }: UrgePanelProps) {
  const { materialSelectedStore } = useStores();
  const { projectId } = useFormProject();
  const {
    data: users,
    loading,
    reload,
  } = useLoaded(() => materialSelectedStore.fetchListUserByProjectPermission({ code, projectId }));
  const [chosen, setChosen] = useState<UrgeUser>();
  const selected = chosen ?? users?.[0];
  const [isUrging, run] = useRunning();

  const request = selected && { ...params, ...selected, projectId, supplierName };
  const askTime = () => request && materialSelectedStore.fetchSendCommonUrgeTime(request).catch(ignore);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for each person
  useEffect(() => {
    askTime();
  }, [selected]);

  const urge = () =>
    run(async () => {
      if (!request) return;
      await materialSelectedStore.fetchSendCommonUrge({ ...request, userMobile: request.phone ?? undefined });
      await askTime();
    });

  if (!users) return <LoadFailure of={{ loading, reload }} />;
  if (!request) {
    return (
      <Text gray style={styles.nobody}>
        暂无可催办人员
      </Text>
    );
  }
  const { urgeTime, urgeTimeLoading } = materialSelectedStore;
  const isTooEarly = Boolean(urgeTime) && dayjs().isBefore(urgeTime);
  return (
    <View style={styles.panel}>
      <ScrollView style={styles.users} contentContainerStyle={styles.options} nestedScrollEnabled>
        {users.map((user) => (
          <UrgeUserOption
            key={user.userId}
            user={user}
            isSelected={user.userId === selected?.userId}
            onPress={() => setChosen(user)}
          />
        ))}
      </ScrollView>
      <Button
        large
        block
        disabled={isTooEarly || isUrging || urgeTimeLoading === 1}
        onPress={urge}
        style={styles.button}
      >
        催一下
      </Button>
      {isTooEarly && <Text gray>一小时内不可重复催办</Text>}
    </View>
  );
});

interface UrgeUserOptionProps {
  user: UrgeUser;
  isSelected: boolean;
  onPress: () => void;
}

function UrgeUserOption({ user, isSelected, onPress }: UrgeUserOptionProps) {
  return (
    <TouchableOpacity
      style={styles.option}
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
    >
      <Image source={isSelected ? on : off} style={styles.box} />
      <Text numberOfLines={1} style={styles.name}>
        {user.username}
      </Text>
    </TouchableOpacity>
  );
}

/** A failure has been told already. */
const ignore = () => {};

const styles = StyleSheet.create({
  nobody: { marginTop: 16 },
  panel: { alignSelf: 'stretch', alignItems: 'center', paddingHorizontal: 16, paddingTop: 16 },
  users: { maxHeight: 156, alignSelf: 'stretch' },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  option: { width: 100, minHeight: touchSize, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  box: { width: 20, height: 20, marginRight: 6 },
  name: { flexShrink: 1 },
  button: { marginVertical: 16 },
});
