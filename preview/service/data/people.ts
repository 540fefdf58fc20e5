import { icon } from './pictures';

export interface Person {
  userId: string;
  userName: string;
  phone: string;
  department: string;
  post: string;
  avatar?: string;
}

const person = (index: number, userName: string, department: string, post: string, avatar?: string): Person => ({
  userId: `u${index}`,
  userName,
  phone: `138${String(10_000 + index).padStart(8, '0')}`,
  department,
  post,
  avatar,
});

const portrait = (userName: string, color: string) => icon(userName[0], color);

/** The one who uses the phone. */
export const me = person(1, '陈国强', '工程管理部', '项目经理', portrait('陈国强', '#5B7FA6'));

export const people: Person[] = [
  me,
  person(2, '林晓燕', '采购部', '采购员', portrait('林晓燕', '#A67C52')),
  person(3, '王建军', '工程管理部', '施工员'),
  person(4, '赵敏', '财务部', '会计', 'https://files.vorrim.example/缺失的头像.jpg'),
  person(5, '周大海', '工程管理部', '安全员'),
  person(6, '吴思远', '物资部', '仓库管理员'),
  person(7, '沈佳怡', '工程管理部', '资料员', portrait('沈佳怡', '#6B6F9E')),
  person(8, '买买提·阿不都热合曼', '工程管理部', '质量员'),
  person(9, '徐志刚', '工程管理部', '测量员'),
  person(10, '蒋文博', '成本合约部', '预算员'),
  person(11, '孙丽华', '综合办公室', '行政主管'),
  person(12, '何志勇', '总经办', '总经理', portrait('何志勇', '#4F8A8B')),
];

/** Who works on which project. Whoever joins or leaves is added or taken out here. */
export const projectPeople: Record<string, string[]> = {
  p1: ['u1', 'u2', 'u3', 'u5', 'u6', 'u7', 'u8'],
  p2: ['u1', 'u3', 'u4', 'u9', 'u10'],
  p3: ['u1', 'u12'],
  p4: ['u12'],
};

/** A second company, as large as companies get: 300 departments with 5,000 people. */
export const largeCompany = { id: 'c2', name: '筑安控股集团有限公司' };

const surnames = [...'王李张刘陈杨赵黄周吴徐孙胡朱高林何郭马罗'];
const givenNames = ['建国', '志强', '秀英', '海燕', '文博', '晓东', '立新', '永军', '佳怡', '伟', '芳', '宏力', '思远'];
const posts = ['项目经理', '施工员', '安全员', '质量员', '资料员', '材料员', '预算员', '测量员'];

export const manyPeople = (): Person[] =>
  Array.from({ length: 5000 }, (_, i) => {
    const mixed = i + Math.floor(i / 300);
    const name = surnames[mixed % surnames.length] + givenNames[i % givenNames.length];
    return person(100 + i, name, `第${(i % 300) + 1}项目部`, posts[mixed % posts.length]);
  });
