import { Image, StyleSheet, View } from 'react-native';
import picture from '../assets/empty/pic_default_nodate.png';
import { Text } from '../components/Text';
import { grayTextColor } from '../theme/colors';

/** Stands in for the whole module after a crash, so it needs no provider and no store. */
export function CrashPage() {
  return (
    <View style={styles.page}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.title}>ops, 程序有点问题，请退出重新进来。</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff', padding: 24 },
  picture: { width: 160, height: 120 },
  title: { marginTop: 16, fontSize: 15, color: grayTextColor, textAlign: 'center' },
});
