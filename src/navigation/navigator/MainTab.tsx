import { useEffect } from 'react';
import iconAddressBook from '~/assets/tabIcon/icon_address_book.png';
import iconAddressBookSelected from '~/assets/tabIcon/icon_address_book_selected.png';
import iconData from '~/assets/tabIcon/icon_data.png';
import iconDataSelected from '~/assets/tabIcon/icon_data_selected.png';
import iconMy from '~/assets/tabIcon/icon_my.png';
import iconMySelected from '~/assets/tabIcon/icon_my_selected.png';
import iconTodo from '~/assets/tabIcon/icon_todo.png';
import iconTodoSelected from '~/assets/tabIcon/icon_todo_selected.png';
import iconWork from '~/assets/tabIcon/icon_work.png';
import iconWorkSelected from '~/assets/tabIcon/icon_work_selected.png';
import { useObserved } from '~/components/hooks/useObserved';
import { createTabFrame } from '~/components/layout/TabFrame';
import { getCompanyInfo } from '~/native/NativeBridge';
import { isGranted } from '~/services/Organization/permission';
import { useStores } from '~/stores/useStores';
import { primaryColor } from '~/theme/colors';
import { route } from '../route';
import type { TabConfig } from '../types';
import { useMessageEvents } from './useMessageEvents';

export const mainTabs: Record<string, TabConfig> = {
  HomeTodo: {
    ...route(() => import('~/screens/Workbench/Todo/HomeTodoTab')),
    path: 'main/index',
    title: '待办',
    icon: iconTodo,
    selectedIcon: iconTodoSelected,
  },
  DataCenter: {
    ...route(() => import('~/screens/DataCenter/Overview/DataCenterTab')),
    path: 'dataCenter/index',
    title: '数据中心',
    icon: iconData,
    selectedIcon: iconDataSelected,
    useVisible: () => {
      const { dataStore } = useStores();
      return useObserved(() => {
        const rights = [dataStore.permissionData, dataStore.permissionProjectData].map(isGranted);
        return rights.includes(true) || (rights.includes(undefined) ? undefined : false);
      });
    },
  },
  Workbench: {
    ...route(() => import('~/screens/Workbench/Entries/WorkbenchTab')),
    path: 'workbench/index',
    title: '工作台',
    icon: iconWork,
    selectedIcon: iconWorkSelected,
  },
  AddressBook: {
    ...route(() => import('~/screens/Workbench/AddressBook/CompanyAddressBookTab')),
    path: 'companyAddressBook/index',
    title: '通讯录',
    icon: iconAddressBook,
    selectedIcon: iconAddressBookSelected,
    useVisible: () => {
      const { permissionStore } = useStores();
      return useObserved(() => isGranted(permissionStore.addressBookPermissionData));
    },
  },
  SaasMine: {
    ...route(() => import('~/screens/Workbench/Mine/CompanyMinePage')),
    path: 'mine/index',
    title: '我的',
    icon: iconMy,
    selectedIcon: iconMySelected,
  },
};

const Frame = createTabFrame(mainTabs, {
  iconSize: 20,
  label: { fontSize: 11, color: '#121212', marginBottom: 5 },
  selectedLabel: { fontSize: 12, fontWeight: '600', color: primaryColor },
  bar: { height: 60, borderTopWidth: 1, borderTopColor: '#f8f8f8', elevation: 10 },
});

/** The company workspace. */
export function MainTab() {
  const stores = useStores();
  useMessageEvents();

  useEffect(() => {
    const { companyInfo } = stores.mainStore;
    getCompanyInfo().then((company) => {
      // The person may have switched meanwhile.
      if (stores.mainStore.companyInfo !== companyInfo) return;
      if (company.id) stores.setCompanyInfo(company);
      stores.mainStore.setCompanyInfo(company);
    });
    stores.mainStore.loadRights();
  }, [stores]);

  return <Frame />;
}
