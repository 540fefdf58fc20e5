export interface Person {
  userId: string;
  userName: string;
  phone: string;
  orgName: string;
  post: string;
}

/** The one who uses the phone. */
export const me: Person = {
  userId: 'u1',
  userName: '陈国强',
  phone: '13800010001',
  orgName: '工程管理部',
  post: '项目经理',
};

export const people: Person[] = [
  me,
  { userId: 'u2', userName: '林晓燕', phone: '13800010002', orgName: '采购部', post: '采购员' },
  { userId: 'u3', userName: '王建军', phone: '13800010003', orgName: '工程管理部', post: '施工员' },
  { userId: 'u4', userName: '赵敏', phone: '13800010004', orgName: '财务部', post: '会计' },
  { userId: 'u5', userName: '周大海', phone: '13800010005', orgName: '工程管理部', post: '安全员' },
  { userId: 'u6', userName: '吴思远', phone: '13800010006', orgName: '物资部', post: '仓库管理员' },
];
