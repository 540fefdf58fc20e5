import { observable, runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { overlays } from '~/components/dialogs/overlays';
import { useObserved } from '~/components/hooks/useObserved';
import { useStores } from '~/stores/useStores';
import { feedback } from '~/utils/feedback';

const showings = observable.array<object>([], { deep: false });

/** Whether this showing is the one in front. What was asked or shown from code in it closes with it. */
export function useShowing() {
  const stores = useStores();
  const [showing] = useState(() => ({ before: new Set<object>([...feedback.questions, ...overlays.layers]) }));

  useEffect(() => {
    runInAction(() => showings.push(showing));
    return () => {
      const wasInFront = showings[showings.length - 1] === showing;
      runInAction(() => showings.remove(showing));
      if (!wasInFront) return;
      for (const question of feedback.questions) if (!showing.before.has(question)) feedback.settle(question, false);
      for (const layer of overlays.layers) if (!showing.before.has(layer)) layer.cancel?.();
      stores.commonStore.shareCancel();
      stores.previewStore.imageHide();
    };
  }, [showing, stores]);

  return useObserved(() => showings[showings.length - 1] === showing);
}

/** Keeps the rights of the current project loaded. Those that could not be asked count as missing. */
export function useProjectRights() {
  const stores = useStores();
  const projectId = useObserved(() => stores.projectId);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const ask = () =>
      stores.permissionStore.followProject(projectId).catch(() => {
        timer = setTimeout(ask, 5000);
      });
    ask();
    return () => clearTimeout(timer);
  }, [stores, projectId]);
}
