import { projects } from './data/projects';
import { type Endpoints, Refusal } from './types';

/** Invitations by token: the last of the sample projects can be joined. */
const invitations: Record<string, string> = { join4: 'p4' };

const invited = (token: string) => {
  const project = projects.find(({ id }) => id === invitations[token]);
  if (!project) throw new Refusal('邀请已失效，请联系邀请人重新发送');
  return project;
};

export const projectAdmin: Endpoints = {
  '/organization/app/project/invitation/token/get/v1': ({ token }) => ({ projectName: invited(token).name }),
  '/organization/app/project/invitation/addCodeUserByUserId/v1': ({ token }) => invited(token),
};
