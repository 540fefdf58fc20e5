import BookUser from 'lucide-react-native/icons/book-user';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Cctv from 'lucide-react-native/icons/cctv';
import HardHat from 'lucide-react-native/icons/hard-hat';
import IdCard from 'lucide-react-native/icons/id-card';
import PackageCheck from 'lucide-react-native/icons/package-check';
import UserCheck from 'lucide-react-native/icons/user-check';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SectionCard } from '~/components/layout/SectionCard';
import { Text } from '~/components/text/Text';
import { hostModule } from '~/native/host';
import { navigate } from '~/navigation/navigate';
import { fontSizes, spaces } from '~/theme/sizes';
import { uriPrefix } from '~/utils/links';

interface ProjectLink {
  title: string;
  Icon: typeof Users;
  color: string;
  open: (project: { projectId?: string }) => void;
}

function openCamera({ projectId }: { projectId?: string }) {
  hostModule('NavigationModule')?.performActionWithUrl?.(`${uriPrefix}workbench/camera?projectId=${projectId}`);
}

const cards: readonly { label: string; links: readonly ProjectLink[] }[] = [
  {
    label: '人员概况',
    links: [
      { title: '班组总览', Icon: Users, color: '#3A79EF', open: (project) => navigate('TeamSummary', project) },
      { title: '工人名册', Icon: HardHat, color: '#EF8839', open: (project) => navigate('WorkerDirectory', project) },
      {
        title: '管理人员名册',
        Icon: BookUser,
        color: '#33A06F',
        open: (project) => navigate('ManagerRoster', project),
      },
    ],
  },
  {
    label: '考勤概况',
    links: [
      { title: '现场人数', Icon: UserCheck, color: '#3A79EF', open: (project) => navigate('ScenePersons', project) },
      {
        title: '班组考勤',
        Icon: CalendarCheck,
        color: '#EF8839',
        open: (project) => navigate('TeamAttendance', project),
      },
      {
        title: '管理人员考勤',
        Icon: IdCard,
        color: '#33A06F',
        open: (project) => navigate('ManagersAttendance', project),
      },
    ],
  },
  {
    label: '采购管理',
    links: [
      {
        title: '收料记录',
        Icon: PackageCheck,
        color: '#3A79EF',
        open: (project) => navigate('MaterialReceipt', project),
      },
    ],
  },
  { label: '现场管理', links: [{ title: '视频监控', Icon: Cctv, color: '#3A79EF', open: openCamera }] },
];

/** The ways from a project to the company's pages about it. */
export function ProjectLinks({ projectId }: { projectId?: string }) {
  return cards.map(({ label, links }) => (
    <SectionCard key={label} hasTitle label={label}>
      <View style={styles.row}>
        {links.map((link) => (
          <TouchableOpacity
            key={link.title}
            style={styles.cell}
            onPress={() => link.open({ projectId })}
            accessibilityRole="button"
          >
            <View style={[styles.tile, { backgroundColor: `${link.color}1A` }]}>
              <link.Icon size={30} color={link.color} />
            </View>
            <Text numberOfLines={1} style={styles.title}>
              {link.title}
            </Text>
          </TouchableOpacity>
        ))}
        {Array.from({ length: 3 - links.length }, (_, i) => (
          <View key={i} style={styles.cell} />
        ))}
      </View>
    </SectionCard>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: spaces.edge },
  cell: { width: 100, alignItems: 'center', gap: spaces.s },
  tile: { width: 60, height: 60, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: fontSizes.note },
});
