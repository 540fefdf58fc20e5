export const company = {
  id: 'c1',
  name: '浙江筑安建设集团有限公司',
  companyName: '浙江筑安建设集团有限公司',
  tenantId: 't1',
};
