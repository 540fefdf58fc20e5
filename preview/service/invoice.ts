import type { CostSubject } from '../../src/services/invoice';
import { containing } from './collection';
import { invoices } from './data/invoices';
import type { Endpoints } from './types';

/** A tree from names: a text is a category that can be chosen. */
type Names = { [name: string]: Names } | string[];

const subjects = (names: Names, parent = 'cs'): CostSubject[] =>
  (Array.isArray(names) ? names : Object.keys(names)).map((name, i) => {
    const id = `${parent}-${i + 1}`;
    return { id, name, children: Array.isArray(names) ? [] : subjects(names[name], id) };
  });

const costSubjects = subjects({
  直接费: {
    人工费: ['钢筋工', '木工', '混凝土工'],
    材料费: ['钢材', '商品混凝土', '周转材料（脚手架、模板及配套扣件）摊销'],
    机械费: ['塔吊租赁', '挖掘机台班'],
  },
  间接费: { 管理费: ['办公用品', '差旅费'], 临时设施: ['活动板房'] },
  税金: [],
});

export const invoice: Endpoints = {
  'POST /contract/app/cost/subject/getByProjectId/v1': () => ({ id: 'cs', name: '成本科目', children: costSubjects }),
  'POST /contract/budget/invoice/page/v5': ({ projectId, summaryType, number, ...paging }) =>
    invoices.page(paging, {
      projectId: (id: unknown) => (summaryType === 2 ? !id : id === projectId),
      nature: 1,
      status: 5,
      number: containing(number),
    }),
};
