import EraserIcon from 'lucide-react-native/icons/eraser';
import FolderCogIcon from 'lucide-react-native/icons/folder-cog';
import GiftIcon from 'lucide-react-native/icons/gift';
import InfoIcon from 'lucide-react-native/icons/info';
import LifeBuoyIcon from 'lucide-react-native/icons/life-buoy';
import LockKeyholeIcon from 'lucide-react-native/icons/lock-keyhole';
import MessageSquareTextIcon from 'lucide-react-native/icons/message-square-text';
import PhoneIcon from 'lucide-react-native/icons/phone';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { Chevron } from '~/components/layout/Chevron';
import { Avatar } from '~/components/media/Avatar';
import type { IconComponent } from '~/components/media/IconTile';
import { Text } from '~/components/text/Text';
import { clearCache } from '~/native/cache';
import { hostModule } from '~/native/host';
import { isIOS } from '~/native/platform';
import { navigate } from '~/navigation/navigate';
import { getRootStore } from '~/stores/RootStore';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor, newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { dial } from '~/utils/dial';
import { Toast } from '~/utils/feedback';
import { uriPrefix } from '~/utils/links';
import { CONTRACT_US_PHONE } from '~/utils/storage';

interface MineMenuItem {
  title: string;
  icon: IconComponent;
  onPress: () => unknown;
  isNew?: boolean;
}

const openLink = (path: string) => getRootStore().redirect(uriPrefix + path);

const clear = () =>
  clearCache().then(
    () => Toast.show('清除缓存成功'),
    () => Toast.show('清除缓存失败，请稍后重试'),
  );

export const menu = {
  manage: { title: '项目管理', icon: FolderCogIcon, onPress: () => navigate('ProjectManager') },
  password: {
    title: '重置密码',
    icon: LockKeyholeIcon,
    onPress: () => openLink(isIOS() ? 'user/password' : 'password/reset'),
  },
  recommend: { title: '推荐Vorrim', icon: GiftIcon, isNew: true, onPress: () => navigate('InviteIndex') },
  cache: { title: '清除缓存', icon: EraserIcon, onPress: clear },
  help: { title: '帮助中心', icon: LifeBuoyIcon, onPress: () => navigate('HelperCenter') },
  feedback: { title: '意见反馈', icon: MessageSquareTextIcon, onPress: () => navigate('Feedback', { source: 2 }) },
  about: { title: '关于我们', icon: InfoIcon, onPress: () => openLink(isIOS() ? 'user/about' : 'about/us') },
  contact: { title: '联系我们', icon: PhoneIcon, onPress: () => dial(CONTRACT_US_PHONE) },
} satisfies Record<string, MineMenuItem>;

interface MinePageProps {
  /** The project or the company, under the person's name. */
  place?: string;
  /** Rows that stand together. */
  groups: MineMenuItem[][];
}

/** The 我的 tab of either workspace. */
export const MinePage = observer(function MinePage({ place, groups }: MinePageProps) {
  const { homeStore, username } = useStores();
  const { avatar, orgName } = homeStore.authInfo;
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <TouchableOpacity
        style={[styles.card, { paddingTop: top + 36 }]}
        onPress={() => openLink('user/detail')}
        accessibilityRole="button"
      >
        <Avatar isAvatar src={avatar} style={styles.avatar} />
        <View style={styles.person}>
          <Text style={styles.name} numberOfLines={1}>
            {orgName || username}
          </Text>
          <Text style={styles.place} numberOfLines={2}>
            {place}
          </Text>
        </View>
        <Chevron />
      </TouchableOpacity>
      {groups.map((items) => (
        <View key={items[0].title}>
          {items.map((item, index) => (
            <MineMenuRow key={item.title} item={item} noLine={index === items.length - 1} />
          ))}
        </View>
      ))}
      <TouchableOpacity
        style={styles.signOut}
        onPress={() => hostModule('NavigationModule')?.navigateExitLogin?.()}
        accessibilityRole="button"
      >
        <Text style={styles.signOutText}>退出登录</Text>
      </TouchableOpacity>
    </ScrollView>
  );
});

const MineMenuRow = ({
  item: { title, icon: Icon, isNew, onPress },
  noLine,
}: {
  item: MineMenuItem;
  noLine: boolean;
}) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <Icon size={22} color={primaryColor} />
    <View style={[styles.rowBody, !noLine && styles.line]}>
      <Text style={styles.title}>{title}</Text>
      {isNew && <Text style={styles.new}>New</Text>}
      <Chevron />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { backgroundColor: newBackgroundColor },
  content: { gap: 8, paddingBottom: 24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingBottom: 28,
    backgroundColor: whiteColor,
  },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  person: { flex: 1, gap: 4 },
  name: { fontSize: 20, fontWeight: 'bold' },
  place: { fontSize: 13, color: grayTextColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16, backgroundColor: whiteColor },
  rowBody: { flex: 1, height: 54, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 16 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  title: { flex: 1, fontSize: 16 },
  new: {
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: 11,
    lineHeight: 16,
    color: whiteColor,
    backgroundColor: dangerColor,
  },
  signOut: { height: 54, alignItems: 'center', justifyContent: 'center', backgroundColor: whiteColor },
  signOutText: { fontSize: 16, color: dangerColor },
});
