import Banknote from 'lucide-react-native/icons/banknote';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Contact from 'lucide-react-native/icons/contact';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import HardHat from 'lucide-react-native/icons/hard-hat';
import UsersRound from 'lucide-react-native/icons/users-round';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { type IconComponent, IconTile } from '~/components/media/IconTile';
import { ThumbnailImage } from '~/components/media/ThumbnailImage';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { settings } from '~/settings';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

const entries: [name: string, icon: IconComponent, open: () => void][] = [
  ['劳务班组', UsersRound, () => navigate('LaborTeam')],
  ['工人名册', Contact, () => navigate('RosterWorkers')],
  ['考勤记录', CalendarCheck, () => navigate('WorkerWorkLoad')],
  ['工资记录', Banknote, () => navigate('MonthlySalary')],
  ['结算记录', HandCoins, () => navigate('PayrollSettlement')],
  ['每日上工人数', HardHat, () => navigate('ScenePersons')],
];

/** The way to all records of a project's labour. */
export default function LaborManagement() {
  return (
    <ScrollView>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      {settings.labourBannerUrl ? (
        <View style={styles.band}>
          <ThumbnailImage square src={settings.labourBannerUrl} style={styles.banner} />
        </View>
      ) : null}
      <Text style={styles.title}>劳务管理</Text>
      <View style={styles.panel}>
        {entries.map(([name, icon, open]) => (
          <TouchableOpacity key={name} style={styles.entry} onPress={open} accessibilityRole="button">
            <IconTile icon={icon} size={40} />
            <Text style={styles.name}>{name}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  band: { padding: spaces.edge, backgroundColor: whiteColor },
  banner: { width: '100%', height: 120, borderRadius: 8 },
  title: { margin: spaces.edge, marginTop: spaces.m, fontSize: fontSizes.title, fontWeight: 'bold' },
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  entry: { width: '33.33%', alignItems: 'center', paddingVertical: spaces.edge },
  name: { marginTop: spaces.s, fontSize: fontSizes.note },
});
