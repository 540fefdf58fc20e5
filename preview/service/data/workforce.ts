import dayjs from 'dayjs';
import { approachStates, findLabel, inGroupStates, paidForTypes, workerTypes } from '~/utils/labels';
import { collection } from '../collection';
import { daysAgo } from './dates';
import { icon } from './pictures';
import { projects } from './projects';

// Teams and their workers, for all that enters, counts, pays or calls them.

export interface SampleTeam {
  id: string;
  name: string;
  projectId: string;
  departmentId: string;
  /** Who leads it, by his `baseId`. */
  leaderId?: string;
  isUpload?: number;
}

const team = (index: number, name: string, projectId: string, more?: Partial<SampleTeam>): SampleTeam => ({
  id: `team${index}`,
  name,
  projectId,
  departmentId: `dep-team${index}`,
  isUpload: 1,
  ...more,
});

export const teams = collection<SampleTeam>(
  [
    team(1, '钢筋班组', 'p1', { leaderId: 'b1' }),
    team(2, '木工班组', 'p1', { leaderId: 'b21' }),
    team(3, '混凝土班组', 'p1', { leaderId: 'b29', isUpload: 0 }),
    team(4, '架子班组', 'p1'),
    team(5, '砌筑抹灰班组', 'p2', { leaderId: 'b33' }),
    team(6, '地下综合管廊机电安装及设备调试一班组', 'p3', { leaderId: 'b36' }),
  ],
  { name: '班组', prefix: 'team' },
);

export interface SampleWorker {
  /** The person, in whatever project and team. */
  baseId: string;
  name: string;
  /** One syllable a character. */
  pinyin: string;
  phone: string;
  idCard: string;
  headPhoto?: string;
}

// Two of them are called 王伟.
const names: [string, string][] = [
  ['王大勇', 'wang da yong'],
  ['王伟', 'wang wei'],
  ['李国庆', 'li guo qing'],
  ['张永军', 'zhang yong jun'],
  ['刘海生', 'liu hai sheng'],
  ['陈水根', 'chen shui gen'],
  ['杨福贵', 'yang fu gui'],
  ['赵长顺', 'zhao chang shun'],
  ['黄志强', 'huang zhi qiang'],
  ['周立新', 'zhou li xin'],
  ['吴春来', 'wu chun lai'],
  ['徐建华', 'xu jian hua'],
  ['王伟', 'wang wei'],
  ['阿卜杜热合曼·买买提', 'a bu du re he man mai mai ti'],
  ['孙小军', 'sun xiao jun'],
  ['马得胜', 'ma de sheng'],
  ['朱明亮', 'zhu ming liang'],
  ['高有才', 'gao you cai'],
  ['何金宝', 'he jin bao'],
  ['郭铁柱', 'guo tie zhu'],
  ['罗木生', 'luo mu sheng'],
  ['胡建平', 'hu jian ping'],
  ['林阿福', 'lin a fu'],
  ['谢大山', 'xie da shan'],
  ['唐小兵', 'tang xiao bing'],
  ['邓长江', 'deng chang jiang'],
  ['韩冬生', 'han dong sheng'],
  ['冯二喜', 'feng er xi'],
  ['曹石头', 'cao shi tou'],
  ['彭国栋', 'peng guo dong'],
  ['曾祥林', 'zeng xiang lin'],
  ['萧正阳', 'xiao zheng yang'],
  ['田有福', 'tian you fu'],
  ['董秀兰', 'dong xiu lan'],
  ['袁小满', 'yuan xiao man'],
  ['潘志远', 'pan zhi yuan'],
  ['于得水', 'yu de shui'],
  ['蔡文华', 'cai wen hua'],
];

const colors = ['#5B7FA6', '#A67C52', '#4F8A8B', '#6B6F9E', '#9E6B6B'];

export const workers = collection<SampleWorker, 'baseId'>(
  names.map(([name, pinyin], i) => ({
    baseId: `b${i + 1}`,
    name,
    pinyin,
    phone: `139${String(57_120_000 + i * 37).padStart(8, '0')}`,
    idCard: `330106${1968 + (i % 30)}0215${String(1017 + i * 3)}`,
    headPhoto: i % 7 === 6 ? undefined : icon(name[0], colors[i % colors.length]),
  })),
  { name: '工人', key: 'baseId', prefix: 'b' },
);

export interface SampleBankCard {
  id: string;
  openBank: string;
  bankCardNo: string;
}

/** A worker in one team. */
export interface SampleMember {
  workerId: string;
  baseId: string;
  teamId: string;
  workerType?: number;
  salaryType?: number;
  salaryPrice?: number | string;
  isAgency: boolean;
  inGroupState: number;
  approachState: number;
  approachTime?: string;
  departureTime?: string;
  /** The one that wages go to comes first. */
  bankCards: SampleBankCard[];
  subitemIds: string[];
}

const banks = ['中国建设银行杭州余杭支行', '中国农业银行杭州城西支行', '杭州银行文一路支行'];

export const bankCard = (id: string, bankCardNo: string, bank = 0): SampleBankCard => ({
  id,
  openBank: banks[bank % banks.length],
  bankCardNo,
});

function membersOf(teamId: string, first: number, last: number, more?: (place: number) => Partial<SampleMember>) {
  return Array.from({ length: last - first + 1 }, (_, place): SampleMember => {
    const index = first + place;
    const hasLeft = place === 6;
    return {
      workerId: `w${index}`,
      baseId: `b${index}`,
      teamId,
      workerType: index % 3 ? 1 : 0,
      salaryType: index % 5 === 4 ? 2 : 1,
      salaryPrice: 300 + (index % 4) * 20,
      isAgency: place === 1,
      inGroupState: hasLeft ? 2 : 1,
      approachState: hasLeft ? 2 : 1,
      approachTime: daysAgo(150 - index),
      departureTime: hasLeft ? daysAgo(12) : undefined,
      bankCards: [
        bankCard(`card${index}-1`, `62170015${String(40_012_300 + index * 11)}${String(1000 + index)}`, index),
        ...(index % 2 ? [bankCard(`card${index}-2`, `62284803${String(31_540_900 + index * 7)}618`, index + 1)] : []),
      ],
      subitemIds: [],
      ...more?.(place),
    };
  });
}

const unset = { workerType: undefined, salaryType: undefined, salaryPrice: undefined, bankCards: [] };

export const members = collection<SampleMember, 'workerId'>(
  [
    ...membersOf('team1', 1, 20, (place) => ({
      ...(place === 8 && unset),
      ...(place === 0 && { subitemIds: ['sub-item1', 'sub-item2', 'sub-item3', 'sub-item4'] }),
      ...(place === 2 && { subitemIds: ['sub-item1'] }),
    })),
    ...membersOf('team2', 21, 28, (place) => (place === 4 ? unset : {})),
    ...membersOf('team3', 29, 32),
    ...membersOf('team5', 33, 35),
    ...membersOf('team6', 36, 36),
  ],
  { name: '班组成员', key: 'workerId', prefix: 'w' },
);

export const teamName = (teamId: unknown) => teams.get(teamId)?.name;
export const projectName = (projectId: unknown) => projects.find(({ id }) => id === projectId)?.name;
export const membersIn = (teamId: unknown) => members.filter({ teamId });
export const membersOfProject = (projectId: unknown) =>
  members.filter(({ teamId }) => teams.get(teamId)?.projectId === projectId);

/** A team as pickers list it. */
export const asTeam = ({ id, name, projectId, departmentId }: SampleTeam) => ({
  teamId: id,
  teamName: name,
  projectId,
  projectName: projectName(projectId),
  departmentId,
});

/** A member with the person and the labels of his states. */
export function asMember(member: SampleMember) {
  const { name, headPhoto, phone } = workers.find(member.baseId);
  const { workerId, baseId, workerType, salaryType, isAgency, inGroupState, approachState } = member;
  return {
    workerId,
    baseId,
    name,
    headPhoto,
    phone,
    workerType,
    workerTypeText: findLabel(workerTypes, workerType)?.label,
    salaryType,
    salaryTypeText: findLabel(paidForTypes, salaryType)?.label,
    isAgency,
    inGroupState,
    inGroupStateText: findLabel(inGroupStates, inGroupState)?.label,
    approachState,
    approachStateText: findLabel(approachStates, approachState)?.label,
  };
}

/** His hours on a day: none on his days off, before he came and after he left. */
export function hoursOn({ workerId, approachTime, departureTime }: SampleMember, day: string) {
  if (!approachTime || day < approachTime || (departureTime && day >= departureTime) || day > daysAgo(0)) return 0;
  const number = Number(workerId.replace(/\D/g, ''));
  const turn = (number + dayjs(day).date()) % 9;
  return turn === 0 ? 0 : turn === 5 && number % 4 === 2 ? 4 : turn === 7 ? 9.5 : 8;
}

/** The days of a month, 2024-05, as far as they have come. */
export const daysOf = (month: string) =>
  Array.from(
    { length: dayjs(`${month}-01`).daysInMonth() },
    (_, i) => `${month}-${String(i + 1).padStart(2, '0')}`,
  ).filter((day) => day <= daysAgo(0));

export const hoursIn = (member: SampleMember, month: string) =>
  daysOf(month).reduce((hours, day) => hours + hoursOn(member, day), 0);
