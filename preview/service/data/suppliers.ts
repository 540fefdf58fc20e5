/** The one account that a company is paid to. */
export const accountOf = (companyId: string) => ({
  openBank: '中国建设银行杭州余杭支行',
  bankCardNo: `330501617483000012${companyId.replace(/\D/g, '').padStart(2, '0')}`,
});

export interface Supplier {
  supplierId: string;
  supplierName: string;
  nameSpell: string;
  nameSpellHead: string;
  /** 1 lessor, 4 material supplier. */
  supplierType: number;
  contacts: string;
  phone: string;
}

const supplier = (
  supplierId: string,
  supplierName: string,
  spell: string,
  supplierType: number,
  contacts: string,
): Supplier => ({
  supplierId,
  supplierName,
  nameSpell: spell.replaceAll(' ', ''),
  nameSpellHead: spell
    .split(' ')
    .map(([letter]) => letter)
    .join(''),
  supplierType,
  contacts,
  phone: `1390571${supplierId.slice(1).padStart(4, '0')}`,
});

export const suppliers: Supplier[] = [
  supplier('s1', '杭州恒固钢材有限公司', 'hang zhou heng gu gang cai you xian gong si', 4, '沈立新'),
  supplier('s2', '浙江海盛商品混凝土有限公司', 'zhe jiang hai sheng shang pin hun ning tu you xian gong si', 4, '许芳'),
  supplier(
    's3',
    '杭州余杭区良渚街道顺达建筑材料经营部（个体工商户）',
    'hang zhou yu hang qu liang zhu jie dao shun da jian zhu cai liao jing ying bu',
    4,
    '何顺达',
  ),
  supplier('s4', '宁波东方线缆销售有限公司', 'ning bo dong fang xian lan xiao shou you xian gong si', 4, '郑凯'),
  supplier('s5', '杭州宏力机械租赁有限公司', 'hang zhou hong li ji xie zu lin you xian gong si', 1, '马宏力'),
  supplier('s6', '绍兴大通塔吊租赁有限公司', 'shao xing da tong ta diao zu lin you xian gong si', 1, '罗永军'),
];
