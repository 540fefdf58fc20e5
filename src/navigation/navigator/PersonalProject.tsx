import iconHome from '~/assets/tabIcon/icon_gongzuotal.png';
import iconHomeSelected from '~/assets/tabIcon/icon_gongzuotal_selected.png';
import iconMy from '~/assets/tabIcon/icon_my.png';
import iconMySelected from '~/assets/tabIcon/icon_my_selected.png';
import iconAddressBook from '~/assets/tabIcon/tongxunlu.png';
import iconAddressBookSelected from '~/assets/tabIcon/tongxunlu2.png';
import iconMessages from '~/assets/tabIcon/xiaoxi.png';
import iconMessagesSelected from '~/assets/tabIcon/xiaoxi(1).png';
import { createTabFrame } from '~/components/layout/TabFrame';
import { primaryColor } from '~/theme/colors';
import { route } from '../route';
import type { TabConfig } from '../types';
import { UnreadDotTabIcon } from './UnreadDotTabIcon';

/** The likeliest first screen comes with the code that starts the module, yet is evaluated only when drawn. */
function ProjectHome() {
  const page: typeof import('~/screens/Workbench/Home/ProjectHomePage') = require('~/screens/Workbench/Home/ProjectHomePage');
  return <page.default />;
}

export const projectTabs: Record<string, TabConfig> = {
  ProjectHome: {
    screen: ProjectHome,
    path: 'home/projectHome',
    title: '首页',
    icon: iconHome,
    selectedIcon: iconHomeSelected,
  },
  AddressBook: {
    ...route(() => import('~/screens/Workbench/AddressBook/ProjectAddressBookTab')),
    path: 'addressBook/index',
    title: '通讯录',
    icon: iconAddressBook,
    selectedIcon: iconAddressBookSelected,
  },
  ProjectMessageCenterPage: {
    ...route(() => import('~/screens/Workbench/Message/MessageCenterPage')),
    path: 'message/center',
    title: '消息',
    icon: iconMessages,
    selectedIcon: iconMessagesSelected,
    iconCom: UnreadDotTabIcon,
  },
  ProjectMine: {
    ...route(() => import('~/screens/Workbench/Mine/ProjectMinePage')),
    path: 'mine/index',
    title: '我的',
    icon: iconMy,
    selectedIcon: iconMySelected,
  },
};

/** The workspace of a person who works inside one project. */
export const PersonalProject = createTabFrame(projectTabs, {
  iconSize: 26,
  label: { fontSize: 11, color: '#666' },
  selectedLabel: { color: primaryColor },
});
