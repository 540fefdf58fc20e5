/*
 * Keeps five sample purchase plans in memory and answers two requests on them: a page of plans and
 * a single plan. At load, short numeric entries are widened into full records, with material
 * numbers, project indices and supplier indices swapped for the shared sample data. The collection
 * then serves both routes, keyed by planId.
 */
import { collection } from '../collection';
import { factsOf } from '../data/applications';
import { timeAgo } from '../data/dates';
import { people } from '../data/people';
import { projects } from '../data/projects';
import { suppliers } from '../data/suppliers';
import type { Endpoints } from '../types';

/**
 * A single served project gives planWay 2, several give 1. The age comes from the square of the
 * number, so plan 3 passes 9 to timeAgo and higher numbers lie further back.
 */
function plan(
  number: number,
  planName: string,
  status: number,
  served: number[],
  lines: [material: number, quantity: number][],
  supplier?: number,
) {
  const materials = lines.map(([material, quantity]) => {
    const { materialName, specification, unit, materialSubjectName } = factsOf(material);
    return { materialName, specification, unit, quantity, category: [{ categoryName: materialSubjectName }] };
  });
  // With no lines, firstCategoryName stays undefined. The supplier is compared with undefined
  // because 0 is a valid index.
  return {
    planId: `ZC100${number}`,
    planName,
    gmtCreate: timeAgo(number * number),
    planWay: served.length > 1 ? 1 : 2,
    status,
    statusInfo: { status },
    firstCategoryName: materials[0]?.category[0].categoryName,
    supplier: supplier === undefined ? undefined : { supplierName: suppliers[supplier].supplierName },
    projects: served.map((index) => projects[index]),
    publisher: { username: people[1].userName, position: people[1].post },
    materialListing: { materials },
  };
}

const plans = collection(
  [
    plan(
      1,
      '下季度钢材及周转材料集中采购',
      2,
      [0, 1, 2],
      [
        [1, 860],
        [4, 12_000],
      ],
    ),
    plan(2, '二次结构砌体材料采购', 1, [0], []),
    plan(3, '主体结构商品混凝土采购', 5, [0], [[2, 1400]], 1),
    plan(
      4,
      '操场基层水泥砂石采购',
      4,
      [1],
      [
        [5, 120],
        [6, 400],
      ],
      2,
    ),
    plan(
      5,
      '临时设施水泥砂石采购',
      6,
      [0],
      [
        [5, 60],
        [6, 200],
      ],
      2,
    ),
  ],
  { name: '采购计划', key: 'planId' },
);

/**
 * Without a projectId the page holds the plans of all projects.
 */
export const tenderPlan: Endpoints = {
  'POST /procurement/app/plan/page/v1': ({ projectId, ...paging }) =>
    plans.page(paging, (one) => !projectId || one.projects.some(({ id }) => id === projectId)),
  'GET /procurement/app/plan/get/v1': ({ planId }) => plans.find(planId),
};
