/*
 * Shows managers the exceptions of their projects, today's or the whole history, by flow, by node
 * and by person, and keeps the switches for what is supervised. The views start from
 * `exceptionsIn`, whose entries carry a bill, a node, a flow and the users concerned; `today`
 * narrows them to the current day. They are then grouped by flow and by node, or turned round by
 * `peopleIn` into one entry for each person. Grouping yields `key` and `data`, and handlers read
 * labels from the first element, since a group has at least one.
 */
import dayjs from 'dayjs';
import { groupBy } from '~/utils/ArrayHelper';
import { between } from '../collection';
import { exceptionsIn } from '../data/businessFlows';
import { company } from '../data/company';
import { daysAgo } from '../data/dates';
import { projects, projectsOfCompany } from '../data/projects';
import { type Endpoints, page, Refusal } from '../types';

type Exception = ReturnType<typeof exceptionsIn>[number];

/**
 * Compares calendar days, so the time of the bill doesn't matter.
 */
const isOfToday = ({ bill }: Exception) => dayjs(bill.date).isSame(daysAgo(0), 'day');
const today = (projectId: string) => exceptionsIn(projectId).filter(isOfToday);

const byFlow = (list: Exception[]) => groupBy(list, 'flowId');
/**
 * Grouped by node type alone. The endpoints group by flow first, so that equal types of different
 * flows don't run together there.
 */
const byNode = (list: Exception[]) => groupBy(list, ({ node }) => node.nodeType);
const usersOf = ({ users }: Exception) =>
  users.map(({ userId, userName, avatar }) => ({ userId, username: userName, avatar }));

/** Everybody who had to do with them, and with which. */
function peopleIn(list: Exception[]) {
  // The set tells people apart by object identity, not by `userId`, so it relies on entries
  // sharing the same person object. An exception with two users is counted for both, so the
  // persons' counts may add up to more than the exceptions.
  const everybody = [...new Set(list.flatMap(({ users }) => users))];
  return everybody.map((person) => ({ person, own: list.filter(({ users }) => users.includes(person)) }));
}

/**
 * `nodeCount` is the number of exceptions: three at one node make 3. `flowId` is that of the first
 * entry, and undefined for an empty list.
 */
const summaryOf = (list: Exception[]) => ({
  flowCount: byFlow(list).length,
  nodeCount: list.length,
  userCount: peopleIn(list).length,
  flowId: list[0]?.flowId,
});

/**
 * The tags mark up parts of the text: people, bill name, reason and number. An entry without users
 * names 未配置人员 in their place.
 */
const messageOf = ({ bill, node, users }: Exception) => ({
  id: bill.id,
  message: `<c>${users.map(({ userName }) => userName).join('、') || '未配置人员'}</c>的<b>${node.billName}</b>：<r>${bill.reason}</r><d> 编号${bill.id}</d>`,
  timeFormat: dayjs(bill.date).format('MM月DD日 HH:mm'),
});

/**
 * `count` is the number of the person's exceptions, while `nodes` names each node type once.
 */
const personOf = ({ person, own }: ReturnType<typeof peopleIn>[number]) => ({
  id: `exception-${person.userId}`,
  userId: person.userId,
  userInfo: { userName: person.userName, avatar: person.avatar, positionNames: [person.post] },
  nodes: byNode(own).map(({ data: [{ node }] }) => node.label),
  count: own.length,
});

/** Today's nodes are asked for by name, those of the history by their keys. */
const atNode = (list: Exception[], { flowId, nodeKey }: { flowId?: string; nodeKey?: string }) =>
  list.filter((one) => one.flowId === flowId && (one.node.label === nodeKey || one.node.nodeType === nodeKey));

/**
 * A switch in the supervision settings, on unless a state of 0 is given.
 */
const row = (code: string, title: string, state = 1) => ({ code, title, state });

/**
 * These objects live as long as the module and are changed in place by the edit endpoint, so a new
 * state shows in the next read.
 */
const companyConfig = [row('company-project', '项目监管'), row('company-todo', '待办监管')].map((one) => ({
  ...one,
  level: 'company',
}));
/**
 * Codes begin with the project id, which keeps them unique when the edit endpoint searches all the
 * switches together.
 */
const projectConfig = projects.slice(0, 2).map(({ id, name }) => ({
  projectId: id,
  projectName: name,
  bizList: [row(`${id}-material`, '材料业务流'), row(`${id}-labor`, '劳务业务流', 0)].map((one) => ({
    ...one,
    level: 'project',
    projectId: id,
  })),
}));

/**
 * Takes the project by its place in the list, so the indexes used below need at least four
 * projects.
 */
const risks = (index: number, ...type: string[]) => ({
  projectId: projects[index].id,
  projectName: projects[index].name,
  type,
});

/** What managers keep an eye on. */
export const supervise: Endpoints = {
  'GET /contract/supervise/company/home': (_, { companyId }) =>
    companyId === company.id
      ? [
          {
            code: 'project',
            slices: [
              {
                data: {
                  riskProjectList: [risks(1, '进度滞后', '材料超量'), risks(2, '资金紧张'), risks(3, '进度滞后')],
                },
              },
            ],
          },
        ]
      : [],
  'GET /contract/supervise/config/get/v1': (_, { companyId }) =>
    companyId === company.id ? { companyConfig, projectConfig } : { companyConfig: [], projectConfig: [] },
  'POST /contract/supervise/config/edit/v1': ({ code, state }) => {
    // The new array holds the same objects as the settings, so setting the state on the one found
    // changes the settings themselves.
    const found = [...companyConfig, ...projectConfig.flatMap(({ bizList }) => bizList)].find(
      (one) => one.code === code,
    );
    if (!found) throw new Refusal('该监管项已不存在');
    found.state = state;
    return {};
  },

  'GET /office/supervise2/record/summary-project': (_, { companyId }) =>
    projectsOfCompany(companyId)
      .map(({ id, name, managementType }) => ({
        projectId: id,
        projectName: name,
        managementType,
        count: exceptionsIn(id).length,
      }))
      .filter(({ count }) => count),
  'GET /office/supervise2/record/today': ({ projectId }) => ({
    summary: summaryOf(today(projectId)),
    flows: byFlow(today(projectId)).map(({ key: flowId, data: list }) => ({
      flowId,
      name: list[0].flow.label,
      nodes: byNode(list).map(({ data: own }) => ({
        name: own[0].node.label,
        count: own.length,
        users: usersOf(own[0]),
      })),
    })),
  }),
  'GET /office/supervise2/record/todayPerson': ({ projectId }) => peopleIn(today(projectId)).map(personOf),
  'GET /office/supervise2/record/history': ({ projectId }) => {
    // Fetched once, so that the summary, the statistics and the flow list describe the same
    // exceptions.
    const all = exceptionsIn(projectId);
    return {
      summary: summaryOf(all),
      statistical: byFlow(all).map(({ data: list }) => ({ label: list[0].flow.label.slice(0, 2), value: list.length })),
      flowList: byFlow(all).map(({ key: flowId, data: list }) => ({
        flowId,
        name: list[0].flow.label,
        count: byNode(list).length,
        statistical: byNode(list).map(({ data: own }) => ({ label: own[0].node.label, value: own.length })),
        nodes: byNode(list).map(({ key: nodeKey, data: own }) => ({
          id: `${flowId}-${nodeKey}`,
          nodeKey,
          name: own[0].node.label,
          count: own.length,
          users: usersOf(own[0]),
        })),
      })),
    };
  },
  'GET /office/supervise2/record/historyPerson': ({ projectId }) => {
    const all = exceptionsIn(projectId);
    // Those with most exceptions come first, in the statistics and the user list alike. `peopleIn`
    // returns a new array, so sorting in place disturbs nothing else.
    const found = peopleIn(all).sort((a, b) => b.own.length - a.own.length);
    // The flow figures are left out, as this view is about people.
    const { nodeCount, userCount } = summaryOf(all);
    return {
      summary: { nodeCount, userCount },
      statistical: found.map(({ person, own }) => ({ label: person.userName, value: own.length })),
      users: found.map(personOf),
    };
  },
  'GET /office/supervise2/record/todayFlowNode': ({ projectId, start, end, ...node }) => {
    // What is left of the query in `node` is the flow and node key that `atNode` looks at. The
    // range is applied to the bill's date afterwards.
    const isWanted = between(start, end);
    const list = atNode(exceptionsIn(projectId), node).filter(({ bill }) => isWanted(bill.date));
    // One section for each reason.
    return groupBy(list, ({ bill }) => bill.reason).map(({ key: nodeName, data: own }) => ({
      nodeName,
      messages: own.map(messageOf),
    }));
  },
  'POST /office/supervise2/record/historyFlowNode': ({ projectId, flowId, nodeKey, ...query }) =>
    page(atNode(exceptionsIn(projectId), { flowId, nodeKey }).map(messageOf), query),
  'GET /office/supervise2/record/historyFlowNodeStatistical': ({ projectId, ...node }) => [
    { label: '累计', value: atNode(exceptionsIn(projectId), node).length },
  ],
  'POST /office/supervise2/record/flowNode': ({ projectId, flowId, nodeKey, today: isToday, ...query }) =>
    page(atNode(isToday ? today(projectId) : exceptionsIn(projectId), { flowId, nodeKey }).map(messageOf), query),
  'GET /office/supervise2/record/flowNodePerson': ({ projectId, ...node }) => {
    // The users come from the first matching exception of today; if there is none, the list is
    // empty.
    const [found] = atNode(today(projectId), node);
    return found ? usersOf(found) : [];
  },
};
