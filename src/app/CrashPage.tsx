import { StyleSheet } from 'react-native';
import picture from '~/assets/empty/pic_default_nodate.png';
import { EmptyView } from '~/components/states/EmptyView';
import { whiteColor } from '~/theme/colors';

/** Stands in for the whole module after a crash, so it needs no provider and no store. */
export const CrashPage = () => (
  <EmptyView source={picture} title="ops, 程序有点问题，请退出重新进来。" style={styles.page} />
);

const styles = StyleSheet.create({ page: { backgroundColor: whiteColor } });
