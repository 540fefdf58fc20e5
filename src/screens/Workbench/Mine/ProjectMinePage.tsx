import { observer } from 'mobx-react-lite';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStores } from '~/stores/useStores';
import { MinePage, menu } from './MinePage';

export default observer(function ProjectMinePage() {
  const stores = useStores();
  const { homeStore, projectId } = stores;
  const { data: isAdmin, reload } = useLoaded(async () => {
    const person = await homeStore.fetchAuthInfo();
    if (!person) return false;
    const admin = await homeStore.fetchProjectAdmin({
      userId: person.id ?? stores.userId,
      projectId: await stores.getProjectId(),
    });
    return admin?.type === 1 || admin?.type === 2;
  }, projectId);
  useShownAgain(reload);

  const { manage, password, recommend, cache, feedback, about, contact } = menu;
  return (
    <MinePage
      place={stores.projectName}
      groups={[isAdmin ? [manage, password] : [password], [recommend, cache, feedback, about, contact]]}
    />
  );
});
