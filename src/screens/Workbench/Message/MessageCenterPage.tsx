import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useDeviceEvent } from '~/components/hooks/useDeviceEvent';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { useMessageCenter } from './useMessageCenter';

/** The messages of a person who works inside one project. */
export default observer(function MessageCenterPage() {
  const { chosenCompanyId } = useStores().notificationStore;
  // The list of companies closes first.
  const { content, reload, askReadAll } = useMessageCenter(useAfterPause(chosenCompanyId, 250));

  useShownAgain(reload);
  useDeviceEvent('messageWillAppear', (payload) => payload === 'readAllMessage' && askReadAll());

  return (
    <View style={styles.page}>
      <NavigationBar
        title="消息中心"
        style={styles.bar}
        rightButton={HeaderButtons.getRightButton('清除未读', askReadAll, primaryColor)}
      />
      {content}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 }, bar: { backgroundColor: whiteColor } });
