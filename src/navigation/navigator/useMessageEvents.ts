import { useDeviceEvent } from '~/components/hooks/useDeviceEvent';
import type { CompanyReadRecord } from '~/services/Workbench/message';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';

/** What the host says about messages counts wherever the person is, also before the messages have been opened. */
export function useMessageEvents() {
  const { notificationStore } = useStores();
  useDeviceEvent<CompanyReadRecord | undefined>('onCompanyChange', (company) =>
    notificationStore.chooseCompany(company),
  );
  useDeviceEvent('messageWillAppear', (payload) => {
    if (payload === 'refreshMessageList') quietly(notificationStore.getRedCount());
  });
}
