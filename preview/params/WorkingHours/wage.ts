import dayjs from 'dayjs';
import type { WageRouteParams } from '~/screens/WorkingHours/Wage/routes';
import { asMember, asTeam, membersIn, teams } from '../../service/data/workforce';
import type { Samples } from '../types';

const month = dayjs().subtract(1, 'month').format('YYYY-MM');
/** Whose wages have been paid. */
const paidMonth = dayjs().subtract(2, 'month').format('YYYY-MM');
const application = { teamInfo: asTeam(teams.find('team1')), month };
const checkedList = membersIn('team1').slice(1, 6).map(asMember);
const base = { value: 1, label: '基本工资' };
const bonus = { value: 2, label: '绩效奖金' };

export const wage: Samples<WageRouteParams> = {
  WageApply: undefined,
  WageApplyBase: { ...application, paymentType: base, checkedList },
  WageApplyMerit: { ...application, paymentType: bonus, checkedList },
  WageApplySelectWorkers: { ...application, paymentType: base },
  WageLabor: undefined,
  WageLaborDetail: [
    { id: 'wage1', type: 1 },
    { id: 'wage2', key: 'achBonusApply' },
  ],
  WagePersonal: undefined,
  WagePersonalDetail: [{ month }, { month: paidMonth, teamId: 'team1', info: { baseId: 'b2' } }],
  WageTotalGroup: { info: { teamId: 'team1' } },
  WageTotalMonth: { info: { teamId: 'team1', month: paidMonth } },
  WageTotalProject: undefined,
};
