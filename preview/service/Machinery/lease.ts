import { between, containing } from '../collection';
import { itemsIn, itemsOf, scaffolds, stillOut } from '../data/scaffolds';
import { type Endpoints, page } from '../types';

export const lease: Endpoints = {
  'POST /category/scaffold/lease/commit': (doc) =>
    (doc.id
      ? scaffolds.change(doc.id, { leaseItemList: undefined, leaseRepairList: undefined, ...doc })
      : scaffolds.add(doc)
    ).id,
  'POST /category/scaffold/lease/page': ({ projectId, nature, name, supplierId, start, end, ...paging }) =>
    page(
      scaffolds
        .filter({ projectId, nature, supplierId, name: containing(name), date: between(start, end) })
        .map((doc) => ({
          ...doc,
          materialNameJoin: itemsIn([doc])
            .map((item) => item.materialName)
            .join('、'),
        })),
      paging,
    ),
  'GET /category/scaffold/lease/detail': ({ id }) => {
    const doc = scaffolds.find(id);
    if (doc.nature !== '2') return doc;
    // A return that is changed may give back again what it has given back itself.
    const others = scaffolds
      .filter({ projectId: doc.projectId, supplierId: doc.supplierId })
      .filter((one) => one !== doc);
    return { ...doc, leaseItemList: itemsOf(doc).map((row) => ({ ...row, remainingQuantity: stillOut(others, row) })) };
  },
  'GET /category/scaffold/lease/delete': ({ id }) => scaffolds.remove(id),
  'GET /category/scaffold/lease/repair/item/list': () => ['弯曲校正', '切割接长', '除锈刷漆', '更换插销', '丢失赔偿'],
};
