/*
 * Builds the roster of a project's workers, the detail page of one worker, and the directory of
 * staff by kind of unit. A detail joins three records: the membership found by workerId, its team,
 * and the person behind its baseId. Hours and arrival come from the membership, identity from the
 * person, and much of the remainder is fixed sample data. The directory is separate and sorts
 * people into units by their post.
 */
import dayjs from 'dayjs';
import { daysAgo } from '../data/dates';
import { people, projectPeople } from '../data/people';
import { picture } from '../data/pictures';
import { asMember, hoursIn, hoursOn, members, membersOfProject, projectName, teams, workers } from '../data/workforce';
import type { Endpoints } from '../types';

/**
 * A person appears under the unit whose posts include theirs, and nowhere if no unit does. The key
 * -1 is kept for "all" in the handlers below, so no unit may use it. A unit with no matching
 * people, such as the third with its empty list, is left out of the answer though it still appears
 * among the filter choices.
 */
const units: [key: string, title: string, posts: string[]][] = [
  ['1', '施工单位', ['项目经理', '施工员', '安全员', '质量员', '资料员', '采购员', '仓库管理员', '测量员', '预算员']],
  ['2', '建设单位', ['行政主管', '总经理']],
  ['3', '监理单位', []],
];

/**
 * Rounds to one decimal by scaling: 170 hours over 21 days is 8.095, which becomes 8.1. Zero days
 * give 0 instead of a division by zero.
 */
const average = (hours: number, days: number) => (days ? Math.round((hours / days) * 10) / 10 : 0);

export const roster: Endpoints = {
  'GET /worker/app/roster/list/v1': ({ projectId }) => ({
    list: membersOfProject(projectId).map((member) => {
      const { workerId, name, headPhoto, phone } = asMember(member);
      return { workerId, name, headPhoto, phone, teamName: teams.find(member.teamId).name };
    }),
  }),
  'GET /worker/app/roster/detail/v1': ({ workerId }) => {
    // The membership belongs to one team, while the person may hold several; departure and hours
    // therefore concern this team alone.
    const member = members.find(workerId);
    const team = teams.find(member.teamId);
    const person = workers.find(member.baseId);
    // Decides whether certificates and activities are listed; for other worker types both lists
    // are empty.
    const isSkilled = member.workerType === 1;
    // Later divided by the day of the month, so the average runs over calendar days so far, days
    // off included, and not over days worked.
    const hours = hoursIn(member, dayjs().format('YYYY-MM'));
    // The birthday is cut from characters 6 to 13 of the idCard, so 19850312 at that place reads
    // 1985-03-12. The leader is recognised by baseId, not workerId. Without an approachTime
    // footList is empty, the two fixed earlier stays included.
    return {
      teamId: team.id,
      baseId: person.baseId,
      baseInfo: {
        name: person.name,
        genderText: '男',
        nation: person.name.includes('·') ? '维吾尔族' : '汉族',
        birthday: `${person.idCard.slice(6, 10)}-${person.idCard.slice(10, 12)}-${person.idCard.slice(12, 14)}`,
        idCard: person.idCard,
        address: '浙江省杭州市余杭区仓前街道葛巷村十二组三十六号',
        lssuingOffice: '杭州市公安局余杭分局',
        effectiveBeginDate: '2016-05-12',
        effectiveEndDate: '2036-05-12',
      },
      approachInfo: {
        headPhoto: person.headPhoto,
        teamName: team.name,
        isForman: team.leaderId === person.baseId,
        phone: person.phone,
        workerCategoryText: asMember(member).workerTypeText,
        attributeName: team.name.replace('班组', '工'),
        approachTime: member.approachTime,
        departureTime: member.departureTime,
        unitName: '杭州宏泰建筑劳务有限公司',
      },
      attendanceInfo: {
        yesterdayDuration: hoursOn(member, daysAgo(1)),
        monthAvgDuration: average(hours, dayjs().date()),
        avgDuration: 7.8,
      },
      credentialList: isSkilled
        ? ['建筑施工特种作业操作资格证', '职业技能等级证书'].map((name, i) => ({
            name,
            opTypeText: ['建筑架子工', '钢筋工'][i],
            credentialNo: `浙A0420${21_000 + i * 37}`,
            issuingOffice: '浙江省住房和城乡建设厅',
            effectiveBeginDate: '2024-03-01',
            effectiveEndDate: '2027-02-28',
            credentialUrls: [picture(name, '#5B7FA6', 560, 320)],
          }))
        : [],
      footList: member.approachTime
        ? [
            {
              projectName: projectName(team.projectId),
              teamName: team.name,
              approachDate: member.approachTime,
              departureDate: member.departureTime,
            },
            {
              projectName: projectName('p3'),
              teamName: '综合班组',
              approachDate: '2024-03-02',
              departureDate: '2025-01-18',
            },
            {
              projectName: projectName('p4'),
              teamName: '钢筋班组',
              approachDate: '2023-02-10',
              departureDate: '2023-12-30',
            },
          ]
        : [],
      activityList: isSkilled
        ? [
            { projectName: projectName(team.projectId), dateStr: daysAgo(30), typeText: '三级安全教育' },
            { projectName: projectName(team.projectId), dateStr: daysAgo(9), typeText: '班前安全交底' },
          ]
        : [],
    };
  },

  'GET /organization/app/project/units/typeByProject/v1': () => [
    {
      type: 'type',
      title: '单位类型',
      data: [{ key: '-1', title: '全部' }, ...units.map(([key, title]) => ({ key, title }))],
    },
  ],
  'POST /organization/app/project/units/usersByType/v1': ({ projectId, unitsType }) =>
    units
      .filter(([key]) => unitsType === '-1' || unitsType === key)
      .map(([, title, posts]) => ({
        title,
        data: people
          .filter(({ userId, post }) => projectPeople[projectId]?.includes(userId) && posts.includes(post))
          .map(({ userId, userName, phone, post, avatar }) => ({
            id: userId,
            userName,
            phone,
            avatar,
            positionName: post,
          })),
      }))
      .filter(({ data }) => data.length),
};
