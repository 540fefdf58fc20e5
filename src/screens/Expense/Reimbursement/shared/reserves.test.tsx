import { openForm } from '~/test/openForm';
import { screen } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';

const claim = {
  attribute: 2,
  projectId: 'p1',
  projectName: '滨江花园三期',
  project: '滨江花园三期',
  title: '三月开支',
  amount: 60,
  content: '扎丝',
  subjectId: 'cs-1-1-1',
  detailsList: [{ reimbursementItem: '扎丝', amount: '60' }],
};
const open = (more?: object) =>
  openForm([{ dataKey: 'reimburse', type: 'EXPENSE' }], { data: { reimburse: { ...claim, ...more } } });
const RESERVES = 'pettyCashSum/listByUserId';

test('a claim waits until it is known whether petty cash has to be asked about', async () => {
  const release = holdAnswers(RESERVES);
  const { submit } = await open();
  await screen.findByText('申请标题');
  setTimeout(release, 100);
  expect(await submit()).toMatchObject({ message: '请选择是否用备用金' });
});

test('where that stays unknown the claim is not sent, and the next try asks again', async () => {
  const answers: Record<string, unknown> = { [RESERVES]: new Error('网络错误') };
  watchRequests(answers);
  const { submit } = await open();
  await screen.findByText('申请标题');
  expect(await submit()).toMatchObject({ message: '备用金信息加载失败，请稍后再试' });
  answers[RESERVES] = [];
  expect(await submit()).toMatchObject({ expense: { amount: 60 } });
});

test('nobody claims 0 元', async () => {
  const { submit } = await open({ amount: 0 });
  await screen.findByText('是否备用金抵扣');
  expect(await submit()).toMatchObject({ message: '报销金额必须大于0' });
});
