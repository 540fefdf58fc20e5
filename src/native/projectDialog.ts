import { hostModule } from './host';
import { isIOS } from './platform';
import type { ChosenProject } from './records';

/** Lets the person choose a project in the host's own dialog; nothing when it is dismissed. */
export async function chooseProject(currentId?: string) {
  const answer = await askHost(currentId).catch(() => undefined);
  const { projectId, projectName, name, fullName } = answer ?? {};
  return projectId ? { projectId, projectName: projectName ?? name, fullName } : undefined;
}

const askHost = async (currentId?: string): Promise<ChosenProject | null | undefined> =>
  isIOS()
    ? hostModule('QVRProjectSelectModule')?.projectSelectBlock?.()
    : hostModule('DataCenterModule')?.showSwitchProjectDialog?.(currentId && String(currentId));
