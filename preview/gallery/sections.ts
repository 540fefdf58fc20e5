import { type ComponentType, lazy } from 'react';

/** Pages of the gallery by title; each shows some components with sample data. */
export const sections: Record<string, ComponentType> = {
  文字与提示: lazy(() => import('./Feedback')),
  按钮与小件: lazy(() => import('./SmallPieces')),
  页面标题栏: lazy(() => import('./Headers')),
  对话框: lazy(() => import('./Dialogs')),
  弹层与菜单: lazy(() => import('./Popups')),
  空状态: lazy(() => import('./EmptyStates')),
  分页列表: lazy(() => import('./PagedList')),
  分组列表: lazy(() => import('./SectionedList')),
  长列表: lazy(() => import('./LongList')),
  '长列表（FlatList）': lazy(() => import('./BareLongList')),
  结果与明细: lazy(() => import('./Results')),
  日期与滚轮: lazy(() => import('./Dates')),
  日期条与月历: lazy(() => import('./DateStrips')),
  表单行: lazy(() => import('./FieldRows')),
  筛选栏: lazy(() => import('./FilterBars')),
  筛选面板: lazy(() => import('./FilterPanels')),
  输入与标签栏: lazy(() => import('./Inputs')),
  搜索与选择: lazy(() => import('./Search')),
  表格: lazy(() => import('./Tables')),
  大表格: lazy(() => import('./LargeTable')),
  图片与附件: lazy(() => import('./Pictures')),
  表单小件: lazy(() => import('./FormPieces')),
  表单字段: lazy(() => import('./FormFields')),
  表单与草稿: lazy(() => import('./Drafts')),
};
