import { people } from './people';
import type { projects } from './projects';

/** Who administers which project. */
export const projectAdmins: Record<string, { main: string; others: string[] }> = {
  p1: { main: 'u1', others: ['u3'] },
  p2: { main: 'u1', others: [] },
  p3: { main: 'u12', others: ['u1'] },
  p4: { main: 'u12', others: [] },
};

/** A person's role in a project: 1 main administrator, 2 administrator, 3 anyone else. */
export function adminSortOf(projectId: string, userId: string) {
  const admins = projectAdmins[projectId];
  if (admins?.main === userId) return 1;
  return admins?.others.includes(userId) ? 2 : 3;
}

export function withLeader(project: (typeof projects)[number]) {
  const leader = people.find(({ userId }) => userId === projectAdmins[project.id]?.main);
  return { ...project, projectLeader: leader?.userName, leaderPhone: leader?.phone };
}
