import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import picture from '~/assets/home/ic_update_logo.png';
import { Text } from '~/components/text/Text';
import { hostModule } from '~/native/host';
import { primaryColor } from '~/theme/colors';

/** Sends people whose host application is too old to its update. */
export default function UpdatePage() {
  return (
    <View style={styles.page}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Image source={picture} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.text}>您目前的版本过低，</Text>
          <Text style={styles.text}>需更新后才能体验最新功能！</Text>
        </View>
        <TouchableOpacity
          style={styles.button}
          accessibilityRole="button"
          onPress={() => hostModule('NavigationModule')?.navigateToUpdate?.()}
        >
          <Text style={styles.buttonText}>立即更新体验</Text>
        </TouchableOpacity>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#EBEAEA', paddingTop: 10 },
  scroll: { backgroundColor: '#fff' },
  content: { alignItems: 'center' },
  picture: { width: 172, height: 153, marginTop: 70, marginBottom: 20 },
  texts: { width: 250, alignItems: 'center' },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  button: {
    marginTop: 30,
    height: 44,
    paddingHorizontal: 28,
    borderRadius: 22,
    backgroundColor: primaryColor,
    justifyContent: 'center',
  },
  buttonText: { color: '#fff', fontSize: 17 },
});
