/*
 * Lists a team's members who have hours in a month, with their total and whether any day of it is
 * abnormal.
 */
import { daysOf, hoursIn, hoursOn, membersIn, projectName, teams } from '../data/workforce';
import type { Endpoints } from '../types';
import { isAbnormal, personOf } from './attendance';

export const workingHours: Endpoints = {
  'POST /attendance/app/team/worker/list/v1': ({ month, projectId, teamId = teams.filter({ projectId })[0]?.id }) => {
    const team = teams.get(teamId);
    // When no team is found, the answer has an empty workerList and no team fields.
    if (!team) return { workerList: [] };
    return {
      teamId: team.id,
      teamName: team.name,
      projectName: projectName(team.projectId),
      workerList: membersIn(team.id)
        .filter((member) => hoursIn(member, month))
        .map((member) => ({
          ...personOf(member),
          teamId: team.id,
          totalWorkingHours: hoursIn(member, month),
          isAbnormal: daysOf(month).some((day) => isAbnormal(hoursOn(member, day))),
        })),
    };
  },
};
