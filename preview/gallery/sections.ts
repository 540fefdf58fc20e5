import type { ComponentType } from 'react';
import { later } from '~/framework/later';

/** Pages of the gallery by title; each shows some components with sample data. */
export const sections: Record<string, ComponentType> = {
  文字与提示: later(() => import('./Feedback')),
  按钮与小件: later(() => import('./SmallPieces')),
  页面标题栏: later(() => import('./Headers')),
  对话框: later(() => import('./Dialogs')),
  弹层与菜单: later(() => import('./Popups')),
  空状态: later(() => import('./EmptyStates')),
  分页列表: later(() => import('./PagedList')),
  分组列表: later(() => import('./SectionedList')),
  列表小件: later(() => import('./ListPieces')),
  长列表: later(() => import('./LongList')),
  '长列表（FlatList）': later(() => import('./BareLongList')),
  结果与明细: later(() => import('./Results')),
  日期与滚轮: later(() => import('./Dates')),
  日期条与月历: later(() => import('./DateStrips')),
  表单行: later(() => import('./FieldRows')),
  筛选栏: later(() => import('./FilterBars')),
  筛选面板: later(() => import('./FilterPanels')),
  输入与标签栏: later(() => import('./Inputs')),
  搜索与选择: later(() => import('./Search')),
  表格: later(() => import('./Tables')),
  大表格: later(() => import('./LargeTable')),
  图片与附件: later(() => import('./Pictures')),
  表单小件: later(() => import('./FormPieces')),
  业务表单行: later(() => import('./BusinessRows')),
  表单字段: later(() => import('./FormFields')),
  表单与草稿: later(() => import('./Drafts')),
};
