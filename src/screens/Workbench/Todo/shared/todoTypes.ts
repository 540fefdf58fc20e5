import type { ImageSourcePropType } from 'react-native';
import security from '~/assets/todo/ic_todo_anquanjiancha.png';
import margin from '~/assets/todo/ic_todo_baozhenjin.png';
import material from '~/assets/todo/ic_todo_cailiao.png';
import reconciliation from '~/assets/todo/ic_todo_duizhang.png';
import invoice from '~/assets/todo/ic_todo_fapiao.png';
import payment from '~/assets/todo/ic_todo_fukuan.png';
import contract from '~/assets/todo/ic_todo_hetong.png';
import other from '~/assets/todo/ic_todo_qita.png';
import task from '~/assets/todo/ic_todo_rengwu.png';
import approval from '~/assets/todo/ic_todo_shenpi.png';
import construction from '~/assets/todo/ic_todo_shigong.png';
import tender from '~/assets/todo/ic_todo_toubiao.png';
import certificate from '~/assets/todo/ic_todo_zhengjian.png';

/** By the service's keys, which mix their cases. */
const TodoIcon: Readonly<Record<string, ImageSourcePropType>> = {
  Approval: approval,
  Contract: contract,
  Tender: tender,
  material,
  construction,
  payment,
  margin,
  task,
  certificate,
  reconciliation,
  security_check: security,
  other,
  invoice,
};

export const todoIconOf = (type?: string | null) =>
  type && Object.hasOwn(TodoIcon, type) ? TodoIcon[type] : undefined;

/** What the list can be filtered by. */
export const TodoTypeOptions = [
  { type: 'Approval', name: '审批' },
  { type: 'Contract', name: '合同' },
  { type: 'Tender', name: '投标' },
  { type: 'material', name: '材料' },
  { type: 'construction', name: '施工' },
  { type: 'payment', name: '付款' },
  { type: 'margin', name: '保证金' },
  { type: 'task', name: '任务' },
  { type: 'certificate', name: '证件' },
  { type: 'reconciliation', name: '对账' },
  { type: 'security_check', name: '安全检查' },
  { type: 'other', name: '其他' },
];
