import { ActionBar } from '~/components/controls/ActionBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useUrge } from '~/screens/Safety/shared/useUrge';
import { ExceptionProjectType } from '~/screens/Supervision/shared/exceptionKinds';
import type { CheckRectification, SafetyCheckTask } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { TaskHistory } from './TaskHistory';
import { titleOf } from './todayRules';

/** Something waits to be put right: who is late with it can be urged. */
export default function SafetyCheckWaitRectify({ route }: ScreenProps<'SafetyCheckWaitRectify'>) {
  const { projectId } = useFormProject(route.params);
  const { topInfo } = route.params;
  return (
    <TaskHistory
      topInfo={topInfo}
      projectId={projectId}
      renderActions={(history) => (
        <Actions
          topInfo={topInfo}
          projectId={projectId}
          history={history}
          onPass={() => navigate('SafetyCheckQualified', { ...route.params, projectId })}
        />
      )}
    />
  );
}

interface ActionsProps {
  topInfo: SafetyCheckTask;
  projectId?: string;
  history: CheckRectification;
  onPass: () => void;
}

function Actions({ topInfo, projectId, history, onPass }: ActionsProps) {
  const { safetyStore } = useStores();
  const { id, rectifyUserId, rectifyUserName, rectifyPhone } = history;
  const [urge, urgeSheet] = useUrge({
    lookup: { outId: id, exceptionType: ExceptionProjectType.ZGCSWWC, projectId },
    name: rectifyUserName,
    phone: rectifyPhone,
    send: (flag) =>
      safetyStore.fetchCheckWaitHurry({
        ...flag,
        projectId,
        id,
        name: titleOf(topInfo),
        rectifyUserId,
        rectifyUserName,
        rectifyPhone,
      }),
  });
  return (
    <>
      <ActionBar
        actions={[
          // Without a record of the failure there is nothing to urge about.
          !!id && { text: '催一下', onPress: urge },
          { text: '复检合格', onPress: onPass },
        ]}
      />
      {urgeSheet}
    </>
  );
}
