import { collection } from '../collection';
import { timeAgo } from '../data/dates';
import { file } from '../data/files';
import type { Endpoints } from '../types';

const notices = collection([
  {
    id: 'notice-1',
    state: 'PUBLISH',
    title: '关于做好冬季施工安全生产工作的通知',
    publishTime: timeAgo(0, '07:45'),
    content:
      '<p>各项目部：</p><p>近期气温骤降，请<strong>立即落实</strong>以下措施：</p><ol><li>混凝土浇筑后及时覆盖保温，留置同条件试块；</li><li>雨雪后清除脚手架和通道上的积雪、结冰；</li><li>宿舍内<span style="color:#E80000">严禁使用明火和大功率电器</span>。</li></ol><p style="text-align:right">工程管理部</p>',
    attachments: [file('冬季施工方案.pdf'), file('保温覆盖示例.jpg'), file('防滑通道示例.png')],
  },
  {
    id: 'notice-2',
    state: 'PUBLISH',
    title: '实名制考勤上线',
    publishTime: timeAgo(6, '07:45'),
    content: '<p>自下月起，所有进场人员须完成<b>实名登记</b>后方可打卡。</p>',
  },
  { id: 'notice-3', state: 'DRAFT', title: '食堂供餐时间调整' },
]);

export const notice: Endpoints = {
  'GET /device/notice/get': ({ id }) => notices.get(id),
};
