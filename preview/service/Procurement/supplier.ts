/*
 * Serves the supplier endpoints: searching, adding and showing a profile. Records are kept in
 * `firms`, built on load from the shared supplier list plus four more. Adding a supplier also
 * extends that shared list, so that code reading it directly finds the newcomer. Projects and
 * types on a record decide which searches return it.
 */
import type { SupplierDraft, SupplierFilter, SupplierProfile } from '~/services/Procurement/supplier';
import { collection, containing } from '../collection';
import { accountOf, suppliers } from '../data/suppliers';
import { type Endpoints, page, Refusal } from '../types';

/**
 * Builds one supplier record. The contact list stays empty unless a name or a phone is given, and
 * account fields are added only with a supplierId. It belongs to no project until the caller adds
 * some.
 */
const firm = (supplierId: string, supplierName: string, type: number, contactUser?: string, contactPhone?: string) => ({
  supplierId,
  supplierName,
  supplierTypes: [type] as readonly number[],
  disableStatus: 0,
  contactsInfo: contactUser || contactPhone ? [{ contactUser, contactPhone }] : [],
  ...(supplierId && {
    ...accountOf(supplierId),
    bankCardName: supplierName,
  }),
  projectIds: [] as string[],
});

/**
 * Suppliers from the shared list belong to both projects. Of the others, s22 belongs to none and
 * so appears just in searches without a projectId.
 */
const firms = collection(
  [
    ...suppliers.map((one) => ({
      ...firm(one.supplierId, one.supplierName, one.supplierType, one.contacts, one.phone),
      projectIds: ['p1', 'p2'],
    })),
    { ...firm('s21', '杭州金鼎五金机电商行', 4), disableStatus: 1, projectIds: ['p1'] },
    firm('s22', '华东建材（杭州）有限公司', 4, '钱卫东', '13905710022'),
    { ...firm('s23', '浙江诚达建筑劳务有限公司', 3, '陆建平', '13905710023'), projectIds: ['p1'] },
    { ...firm('s24', '杭州蓝盾防水工程有限公司', 2, '方明', '13905710024'), projectIds: ['p1'] },
  ],
  { name: '供应商', key: 'supplierId', prefix: 's' },
);

const listed = ({ projectId, supplierType, supplierTypes, name }: SupplierFilter & { name?: string }) => {
  // A single supplierType takes precedence over the list and is converted because the own types
  // are numbers. With neither, the type test lets every record through.
  const types = supplierType ? [Number(supplierType)] : (supplierTypes ?? []);
  return firms
    .filter({
      supplierName: containing(name),
      // The field holds an array, so a predicate tests it. projectIds itself is stripped from the
      // rows returned.
      projectIds: (ids: string[]) => !projectId || ids.includes(projectId),
      supplierTypes: (own: number[]) => !types.length || own.some((type) => types.includes(type)),
    })
    .map(({ projectIds: _, ...record }) => record);
};

export function addSupplier({ supplierId, name, contactUser, contactPhone, supplierTypes, projectId }: SupplierDraft) {
  if (!name) throw new Refusal('请输入供应商名称');
  // An id is looked up first, otherwise the name. Adding a known name again therefore extends the
  // existing record and returns its id instead of creating a second one.
  const known = supplierId ? firms.find(supplierId) : firms.filter({ supplierName: name })[0];
  // A new supplier without types gets type 4.
  const joined =
    known ?? firms.add(firm('', name, supplierTypes?.[0] ?? 4, contactUser ?? undefined, contactPhone ?? undefined));
  // Merges without repeats and keeps the earlier types in front: [4] joined with [4, 2] gives [4,
  // 2].
  joined.supplierTypes = [...new Set([...joined.supplierTypes, ...(supplierTypes ?? [])])];
  if (projectId && !joined.projectIds.includes(projectId)) joined.projectIds.push(projectId);
  // Checked by supplierId so that a firm already in the shared list is not pushed twice. The first
  // type becomes its single supplierType.
  if (!suppliers.some((one) => one.supplierId === joined.supplierId)) {
    const contact = { contacts: contactUser ?? '', phone: contactPhone ?? '', nameSpell: '', nameSpellHead: '' };
    suppliers.push({
      ...contact,
      supplierId: joined.supplierId,
      supplierName: name,
      supplierType: joined.supplierTypes[0],
    });
  }
  return joined.supplierId;
}

/**
 * Keyed by supplierId; a supplier that is not listed gets an undefined mainProduct.
 */
const products: Record<string, string[]> = {
  s1: ['螺纹钢', '盘螺', '脚手架钢管'],
  s2: ['商品混凝土', '预拌砂浆'],
  s3: ['水泥', '黄砂', '砌块'],
  s4: ['电力电缆', '布电线'],
};

/**
 * Fills the profile from the record and its id. The digits after the first letter are padded to
 * five for the credit code, so s1 gives 00001. The city depends on how the name begins.
 */
function profileOf({ supplierId }: { supplierId: string }): SupplierProfile {
  const { supplierName, contactsInfo } = firms.find(supplierId);
  return {
    supplierName,
    creditCode: `91330110MA2H${supplierId.slice(1).padStart(5, '0')}X`,
    contactInfo: contactsInfo[0],
    address: { provinceName: '浙江省', cityName: supplierName.startsWith('宁波') ? '宁波市' : '杭州市' },
    mainIndustry: [{ name: '建筑材料' }, { name: '批发零售' }],
    mainProduct: products[supplierId]?.map((name) => ({ name })),
    introduce:
      supplierId === 's1' ? '成立于2009年，沙钢、永钢一级代理，常备库存八千吨，杭州市区当日送达，随货提供质保书。' : '',
  };
}

export const supplier: Endpoints = {
  'POST /organization/app/supplier/client/page/v1': (query) => page(listed(query), query),
  'POST /organization/app/supplier/client/pageBySupplier/v1': (query) => page(listed(query), query),
  'POST /organization/app/supplier/client/listBySupplier/v1': listed,
  'POST /organization/app/supplier/client/add/v1': addSupplier,
  'GET /account/app/supplier/get/v1': profileOf,
  'GET /category/procurement/waiting/receipt/supplier': ({ projectId }) => listed({ projectId, supplierType: 4 }),
};
