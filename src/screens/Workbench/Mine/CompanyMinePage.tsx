import { observer } from 'mobx-react-lite';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';
import { MinePage, menu } from './MinePage';

export default observer(function CompanyMinePage() {
  const { homeStore, mainStore } = useStores();
  const { companyId, companyName } = mainStore.companyInfo;
  const { data: isSupervised } = useLoaded(async () => {
    if (!(await homeStore.fetchAuthInfo())) return false;
    const { companyConfig, projectConfig } = (await homeStore.fetchSuperviseConfig({})) ?? {};
    return Boolean(companyConfig && projectConfig && companyConfig.length + projectConfig.length);
  }, companyId);

  const account = [menu.password, menu.cache];
  const support = [menu.help, menu.feedback, menu.about, menu.contact];
  return <MinePage place={companyName} groups={isSupervised ? [[...account, ...support]] : [account, support]} />;
});
