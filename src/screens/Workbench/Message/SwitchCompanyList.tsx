import BuildingIcon from 'lucide-react-native/icons/building';
import { observer } from 'mobx-react-lite';
import { DeviceEventEmitter, StyleSheet, TouchableOpacity } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { RefreshList } from '~/components/lists/RefreshList';
import { IconTile } from '~/components/media/IconTile';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { UnreadDot } from '~/components/text/UnreadBadge';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { CompanyReadRecord } from '~/services/Workbench/message';
import { useStores } from '~/stores/useStores';
import { dividerColor, statusBarBlueColor } from '~/theme/colors';

/** Chooses the company whose messages are shown. */
export default observer(function SwitchCompanyList({ navigation }: ScreenProps<'SwitchCompanyList'>) {
  const { notificationStore } = useStores();
  const load = useLoaded(() => notificationStore.fetchAllCompanyList());
  const choose = (company: CompanyReadRecord) => {
    DeviceEventEmitter.emit('onCompanyChange', company);
    onBack(navigation);
  };
  return (
    <PrimaryBox>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <RefreshList
        load={load}
        data={notificationStore.companyList}
        ListEmptyComponent={<NoContentView textTips="暂无数据" />}
        renderRow={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => choose(item)} accessibilityRole="button">
            <IconTile icon={BuildingIcon} size={36} />
            <Text style={styles.name}>{item.name}</Text>
            {item.hasRead ? <UnreadDot /> : null}
          </TouchableOpacity>
        )}
      />
    </PrimaryBox>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flexShrink: 1, fontSize: 16 },
});
