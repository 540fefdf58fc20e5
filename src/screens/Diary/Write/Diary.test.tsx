import * as inputs from '~/components/controls/AppTextInput';
import * as texts from '~/components/text/Text';
import { openRoute } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { pressBack, tap, tapTwice } from '~/test/tap';
import { feedback } from '~/utils/feedback';

const [DAY, MARKS, ADD, COUNTED, ORDERS] = [
  'constructionDiary/list',
  'constructionDiary/calendar',
  'constructionDiary/add',
  'count/synch',
  'rectificationForm/synch',
];

const toasts = () => feedback.toasts.map(({ text }) => text);
const chooseDay = (day: string) => fireEventAsync.press(screen.getAllByLabelText(day).at(-1) as never);

/** Weather, part and text: what a diary can't do without. */
async function fillDiary(content: string) {
  await fireEventAsync.press(await screen.findByLabelText('天气'));
  await tap('确认');
  await tap('请选择施工部位');
  await tap('一号楼主体');
  await write('施工内容', content);
}

describe('the diaries of a project', () => {
  test('a chosen day asks for its diaries once', async () => {
    const sent = watchRequests();
    await openAbove('DiaryHome');
    await screen.findByText('王建军的日志');
    await chooseDay(daysAgo(1));
    await screen.findByText('今日汇总日志');
    expect(sent(DAY).map(({ date, userId }) => [date, userId])).toEqual([
      [daysAgo(0), 'u1'],
      [daysAgo(1), 'u1'],
    ]);
  });

  test('the day chosen last is shown, also when an earlier one answers after it', async () => {
    await openAbove('DiaryHome');
    await screen.findByText('王建军的日志');
    const release = holdAnswers(DAY);
    await chooseDay(daysAgo(1));
    expect(screen.queryByText('王建军的日志')).toBeNull();
    await chooseDay(daysAgo(5));
    await act(async () => release());
    await screen.findByText(/今日所有汇报人均未提交日志|暂无法生成汇总日志/);
    expect(screen.queryByText('陈国强的日志')).toBeNull();
  });

  test.each([
    [5, ['共5人提交，', '已全部提交']],
    [0, ['共0人提交']],
  ])('all of %p reporters have written', async (submitPersons, words) => {
    watchRequests({ [DAY]: { submitPersons, unsubmitPersons: 0 } });
    await openAbove('DiaryHome');
    await screen.findByText(/人提交/);
    expect(screen.getAllByText(/提交(，)?$/).map(({ props }) => props.children)).toEqual(words);
  });

  test('a missed day is written, and its mark and list know', async () => {
    const sent = watchRequests();
    await openAbove('DiaryHome');
    await screen.findByText('王建军的日志');
    await chooseDay(daysAgo(2));
    await tap('写日志');
    await fillDiary('补写：二号楼三层砌筑');
    const marks = sent(MARKS).length;
    await tapTwice('提交');
    await screen.findByText('提交成功');
    expect(sent(ADD)).toHaveLength(1);
    expect(sent(ADD)[0]).toMatchObject({
      projectId: 'p1',
      date: daysAgo(2),
      weather: '晴',
      position: '一号楼主体',
      content: '补写：二号楼三层砌筑',
    });
    expect(sent(ADD)[0]).not.toHaveProperty('headInfo');
    await tap('完成');
    expect(routeNames()).toEqual(['UpdatePage', 'DiaryHome']);
    await screen.findByText('陈国强的日志');
    expect(sent(MARKS).length).toBeGreaterThan(marks);
  });
});

test('a diary moved to another day and then changed is up to date in the list behind', async () => {
  await openAbove('DiaryHome');
  await screen.findByText('王建军的日志');
  await chooseDay(daysAgo(6));
  await tap('写日志');
  await fillDiary('拆模');
  await fireEventAsync.press(screen.getByLabelText('日期'));
  await chooseDay(daysAgo(5));
  await tap('提交');
  await screen.findByText('提交成功');
  await tap('查看详情');
  await tap('修改');
  await tap('修改');
  await write('施工内容', '拆模清理');
  await tap('提交');
  await screen.findByText('提交成功');
  await tap('完成');
  await screen.findByText(/\d修改$/);
});

describe('a new diary', () => {
  test('takes over the headcount of its day; another day replaces only that', async () => {
    const sent = watchRequests();
    await openAbove('DiaryCreateOrEdit');
    await screen.findByText('钢筋工');
    await write('施工内容', '绑扎钢筋');
    await fireEventAsync.press(screen.getByLabelText('日期'));
    await chooseDay(daysAgo(4));
    await waitFor(() => expect(screen.queryByText('钢筋工')).toBeNull());
    expect(screen.getByLabelText('施工内容').props.value).toBe('绑扎钢筋');
    expect([COUNTED, ORDERS].map((path) => sent(path).map(({ date }) => date))).toEqual([
      [daysAgo(0), daysAgo(4)],
      [daysAgo(0), daysAgo(4)],
    ]);
  });

  test('an answer without an id is told as a failure, and all stays as it was typed', async () => {
    const answers: Record<string, unknown> = { [ADD]: null };
    watchRequests(answers);
    await openAbove('DiaryCreateOrEdit', { date: daysAgo(0) });
    await fillDiary('浇筑');
    await tap('提交');
    await waitFor(() => expect(toasts()).toContain('提交失败，请稍后再试'));
    expect(screen.getByLabelText('施工内容').props.value).toBe('浇筑');
    answers[ADD] = 'diary3';
    await tap('提交');
    await screen.findByText('提交成功');
  });

  test('asks before what was typed is lost, and only then', async () => {
    await openAbove('DiaryCreateOrEdit');
    await screen.findByText('钢筋工');
    await write('施工内容', '浇筑');
    await pressBack();
    expect(await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?')).toBeTruthy();
    await tap('取消');
    expect(routeNames()).toContain('DiaryCreateOrEdit');
  });

  test('the text redraws its own field alone', async () => {
    await openAbove('DiaryCreateOrEdit');
    await screen.findByText('钢筋工');
    await write('施工内容', '浇');
    const drawnInputs = jest.spyOn(inputs, 'AppTextInput');
    const drawnTexts = jest.spyOn(texts.Text as never as { render: () => unknown }, 'render');
    await write('施工内容', '浇筑');
    expect(new Set(drawnInputs.mock.calls.map(([{ value }]) => value))).toEqual(new Set(['浇筑']));
    // Its label and star.
    expect(drawnTexts.mock.calls.length).toBeLessThanOrEqual(4);
  });
});

describe('a diary that is changed', () => {
  test('starts from itself, can be changed once, and gets no deleted row back', async () => {
    const sent = watchRequests();
    await openAbove('DiaryPersonalDetail', { id: 'diary3' });
    await tap('修改');
    await tap('修改');
    await screen.findByText('后浇带超前止水及加强钢筋网片安装工');
    await tap('缺2');
    await tap('删除');
    await write('施工内容', '改过的内容');
    await tap('提交');
    await screen.findByText('提交成功');
    expect(sent(COUNTED)).toEqual([]);
    const [{ id, date, workerProblems }] = sent(ADD);
    expect({ id, date, names: workerProblems.map(({ name }: { name: string }) => name) }).toEqual({
      id: 'diary3',
      date: daysAgo(1),
      names: ['钢筋工'],
    });
    await tap('查看详情');
    await screen.findByText('改过的内容');
    expect(screen.queryByText('修改')).toBeNull();
  });

  test('stays as it is below a new one that a link has led to', async () => {
    await openAbove('DiaryCreateOrEdit', { id: 'diary3' });
    await write('施工内容', '改为浇筑350方');
    await act(async () => openRoute('DiaryHome', { projectId: 'p2' }));
    await tap('写日志');
    await waitFor(() =>
      expect(routeNames()).toEqual(['UpdatePage', 'DiaryCreateOrEdit', 'DiaryHome', 'DiaryCreateOrEdit']),
    );
  });

  test('cannot be sent before it has come', async () => {
    const answers: Record<string, unknown> = { 'constructionDiary/get': new Error('没有网络') };
    watchRequests(answers);
    await openAbove('DiaryCreateOrEdit', { id: 'diary8' });
    await screen.findByText('没有网络');
    expect(screen.queryByText('提交')).toBeNull();
  });
});

test('problems are typed, taken over from the orders of the day and deleted', async () => {
  const sent = watchRequests();
  await openAbove('DiaryCreateOrEdit');
  await screen.findByText('钢筋工');
  await tap('材料、进度、安全、质量或其他问题');
  await write('问题描述', '水泥受潮');
  await tap('请填写施工部位');
  await tap('二号楼外架');
  await tap('请选择问题类型');
  await tap('材料问题');
  await tap('确定');
  await tap('确定');
  await screen.findByText(/水泥受潮/);
  await tap('同步整改单问题');
  await tap('楼梯间临边防护缺失');
  await tap('确定同步');
  await fillDiary('浇筑');
  await tap('提交');
  await screen.findByText('提交成功');
  expect(
    sent(ADD)[0].otherProblems.map(({ content, status, sourceId }: Record<string, unknown>) => [
      content,
      status,
      sourceId,
    ]),
  ).toEqual([
    ['水泥受潮', 0, undefined],
    ['楼梯间临边防护缺失', 0, 'rectify-2'],
  ]);
});
