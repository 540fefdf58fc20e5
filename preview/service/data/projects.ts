import { company } from './company';

export interface SampleProject {
  id: string;
  name: string;
  fullName: string;
  tenantId: string;
  type: number;
  address: string;
}

const project = (id: string, name: string, fullName: string, address: string): SampleProject => ({
  id,
  name,
  fullName,
  address,
  tenantId: 't1',
  type: 2,
});

export const projects: SampleProject[] = [
  project('p1', '滨江花园三期', '杭州滨江花园三期住宅及地下车库工程', '杭州市余杭区文一西路'),
  project('p2', '城西实验小学', '杭州城西实验小学迁建工程', '杭州市西湖区古墩路'),
  project(
    'p3',
    '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程（二标段）',
    '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程施工总承包（二标段）',
    '杭州市上城区之江路',
  ),
  project('p4', '云栖数据中心', '云栖数据中心二号楼机电安装工程', '杭州市西湖区转塘街道'),
];

/** The holding builds nothing itself. */
export const projectsOfCompany = (companyId: string) => (companyId === company.id ? projects : []);
