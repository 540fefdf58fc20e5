import { type Line, lines, linesOf, SENT, subjectsOf } from '../data/categoryInquiries';
import { categories } from '../data/materials';
import type { Endpoints } from '../types';

const asMaterial = ({ offers: _, appointed: _name, ...material }: Line) => material;

const leaf = (at: number) => ({ id: categories[at].id, title: categories[at].name, description: `0${at + 1}` });

export const categoryInquiry: Endpoints = {
  'POST /contract/material/machine/inquiry/subject/list/v2': ({ projectId }) =>
    [3, 4, 1].map((type) => ({ type, listVO: subjectsOf(projectId).filter((subject) => subject.type === type) })),
  'POST /contract/material/machine/inquiry/subject/list/v1': ({ projectId }) =>
    subjectsOf(projectId)
      .filter(({ type }) => type !== 1)
      .sort((a, b) => a.type - b.type),
  'POST /contract/material/machine/list/v3': (query) => linesOf(query).map(asMaterial),
  'POST /contract/material/machine/inquiry/list/v1': ({ projectId }) =>
    linesOf({ projectId })
      .filter((line) => !line.inquirySubjectId)
      .map(asMaterial),
  'POST /contract/material/machine/inquiry/update/v1': ({
    supplierMaterial,
    name,
    specificationType,
    unit,
    inquiryConsumption,
    remarks,
  }) => Boolean(lines.change(supplierMaterial, { name, specificationType, unit, inquiryConsumption, remarks })),
  'POST /contract/material/machine/inquiry/update/status/v1': ({ inquiryStatus, ...query }) => {
    for (const line of linesOf(query)) if (line.inquiryStatus !== SENT) line.inquiryStatus = inquiryStatus;
    return true;
  },
  'POST /contract/material/machine/batch/move/v4': ({ supplierMaterialList, inquirySubjectId }) => {
    for (const key of supplierMaterialList) lines.change(key, { inquirySubjectId });
    return true;
  },
  'POST /category/tree/v1': () => [
    {
      id: 'civil',
      title: '土建材料',
      child: [{ id: 'structure', title: '主体结构', child: [0, 1, 2].map(leaf) }, leaf(3), leaf(4)],
    },
    { id: 'services', title: '安装材料', child: [5, 6].map(leaf) },
    leaf(7),
  ],
};
