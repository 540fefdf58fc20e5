import { phone } from '~/preview/host';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

async function tapAll(...texts: string[]) {
  for (const text of texts) await tap(text);
}

test('a sheet is written, and the approver chosen for it outlives later lookups', async () => {
  const sent = watchRequests();
  await openAbove('ContactCreate');
  await write('联系单编号', 'LX-9');
  await write('发起人', '赵敏');
  await tapAll('联系日期', '确定', '工期调整', '延长', '确定');
  await write(' ', '4');
  await tapAll('工期调整', '不调整', '确定', '费用调整', '减少', '确定');
  await write(' ', '0.00');
  await tap('提交');
  await screen.findByText('请输入调整费用');
  await write(' ', '299.5');

  await fireEventAsync.press(await screen.findByLabelText('移除陈国强'));
  await tap('提交');
  await screen.findByText('请选择审批人');
  await fireEventAsync.press(screen.getByLabelText('添加审批人'));
  await tap('王建军');
  await tap(/^确[定认]/);
  await screen.findByLabelText('移除王建军');
  await write('备注', '改用钢板桩');
  await tapAll('提交', '提交', '确定');
  await screen.findByText('联系单新增成功');

  expect(sent('getApprovalUser').at(-1)).toMatchObject({
    suitType: 'CONTACT_APPLY',
    inputData: { contact: { remark: '改用钢板桩', projectId: 'p1' } },
  });
  expect(sent('contactList/add')).toMatchObject([
    {
      contactNo: 'LX-9',
      status: 1,
      costAdjust: -1,
      costAdjustAmount: '299.5',
      durationAdjust: 0,
      projectId: 'p1',
      approver: [{ approvals: [{ userId: 'u3' }] }, { nodeId: 'boss' }],
    },
  ]);
  expect(sent('contactList/add')[0]).not.toHaveProperty('durationAdjustDays');
  expect(routeNames()).toEqual(['UpdatePage']);
});

test('a draft brings back its amount row', async () => {
  watchRequests({
    'draftBox/list': [{ id: 'd1', formInfo: { contactNo: 'LX-草稿', costAdjust: 1, costAdjustAmount: '88' } }],
  });
  await openAbove('ContactCreate');
  await tap('编辑');
  await screen.findByDisplayValue('88');
  expect(screen.getByDisplayValue('LX-草稿')).toBeTruthy();
});

test('from the list a sheet is shared, moved to another status and deleted', async () => {
  const sent = watchRequests();
  await openAbove('ContactSheetList');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入编号或发起人'), '陈');
  await waitFor(() => expect(screen.getAllByText('工程联系单')).toHaveLength(1));
  await tap('分享');
  expect(JSON.stringify(phone.asked)).toContain('/contactList.html?id=contact6');

  await tapAll('工程联系单', '编辑');
  await screen.findByText('减少12500.5元');
  await tapAll('选择状态', '业主已签字', '确定', '提交');
  await screen.findAllByText('请上传联系单');
  await tapAll('选择状态', '发起', '确定', '提交', '确定');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ContactSheetDetail'));
  await screen.findByText('发起');
  expect(sent('contactList/add')).toMatchObject([{ id: 'contact6', status: 1, costAdjust: -1 }]);
  expect(sent('contactList/add')[0]).not.toHaveProperty('costAdjustAmount');

  await tapAll('删除', '删除', '确定');
  await screen.findByText('暂无数据');
  expect(sent('contactList/remove')).toEqual([{ id: 'contact6' }]);
  expect(sent('contactList/page').at(-1)).toMatchObject({
    overall: '陈',
    budgetType: '20',
    projectId: 'p1',
    current: 1,
  });
});
