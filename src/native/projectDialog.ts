import { hostModule } from './host';
import { isIOS } from './platform';

interface ChosenProject {
  projectId?: string;
  fullName?: string;
  name?: string;
  projectName?: string;
}

/** Lets the person choose a project in the host's own dialog; nothing when it is dismissed. */
export async function chooseProject(currentId?: string) {
  const answer = await askHost(currentId).catch(() => undefined);
  const { projectId, projectName, name, fullName } = (answer ?? {}) as ChosenProject;
  return projectId ? { projectId, projectName: projectName ?? name, fullName } : undefined;
}

const askHost = async (currentId?: string): Promise<unknown> =>
  isIOS()
    ? hostModule('QVRProjectSelectModule')?.projectSelectBlock?.()
    : hostModule('DataCenterModule')?.showSwitchProjectDialog?.(currentId);
