import { company } from './company';

export interface SampleProject {
  id: string;
  name: string;
  fullName: string;
  tenantId: string;
  type: number;
  /** 1 run by the company itself, 2 and 3 with others. */
  managementType?: number;
  nameSpell?: string;
  nameSpellHead?: string;
  address: string;
}

const project = (
  id: string,
  name: string,
  fullName: string,
  address: string,
  managementType: number,
  nameSpell: string,
): SampleProject => ({
  id,
  name,
  fullName,
  address,
  tenantId: 't1',
  type: 2,
  managementType,
  nameSpell: nameSpell.replaceAll(' ', ''),
  nameSpellHead: nameSpell.replace(/(\w)\w* ?/g, '$1'),
});

export const projects: SampleProject[] = [
  project(
    'p1',
    '滨江花园三期',
    '杭州滨江花园三期住宅及地下车库工程',
    '杭州市余杭区文一西路',
    1,
    'bin jiang hua yuan san qi',
  ),
  project('p2', '城西实验小学', '杭州城西实验小学迁建工程', '杭州市西湖区古墩路', 2, 'cheng xi shi yan xiao xue'),
  project(
    'p3',
    '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程（二标段）',
    '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程施工总承包（二标段）',
    '杭州市上城区之江路',
    1,
    'qian tang jiang zong he jiao tong shu niu',
  ),
  project('p4', '云栖数据中心', '云栖数据中心二号楼机电安装工程', '杭州市西湖区转塘街道', 3, 'yun qi shu ju zhong xin'),
];

/** The holding builds nothing itself. */
export const projectsOfCompany = (companyId: string) => (companyId === company.id ? projects : []);
