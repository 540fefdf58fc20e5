import { NativeModules } from 'react-native';
import { openRoute } from '~/navigation/navigate';
import { summaryIdOf } from '~/preview/service/Diary/diary';
import { daysAgo } from '~/preview/service/data/dates';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const offline = new Error('没有网络');
const yesterday = summaryIdOf('p1', daysAgo(1));

describe('the summary of a day', () => {
  test('is shared under its own project, whichever is the current one', async () => {
    const share = jest.spyOn(NativeModules.QVRShareHTMLModule, 'navigateToShareHTML').mockImplementation(() => {});
    await openModule('DiaryDetail', { projectId: 'p2', date: daysAgo(1) });
    await screen.findByText(/操场看台基础放线/);
    await fireEventAsync.press(screen.getByLabelText('更多'));
    await tap('预览并分享');
    expect(share.mock.calls).toEqual([
      [
        {
          fileName: `城西实验小学${daysAgo(1)}施工日志.pdf`,
          htmlUrl: `/diary.html?projectId=p2&date=${daysAgo(1)}`,
          title: '',
          shareType: 0,
        },
      ],
    ]);
  });

  test('offers nothing of another day while it loads or after that has failed', async () => {
    const answers: Record<string, unknown> = { 'constructionDailyProject/get': offline };
    const sent = watchRequests(answers);
    await openAbove('DiaryDetail', { id: yesterday });
    await screen.findByText('没有网络');
    expect(screen.queryByLabelText('更多')).toBeNull();
    delete answers['constructionDailyProject/get'];
    await tap('立即刷新');
    await screen.findByText(/地下车库顶板混凝土浇筑完成/);
    expect(sent('constructionDailyProject/get')).toEqual([{ id: yesterday }, { id: yesterday }]);
    await tap('焊工');
    await screen.findByText('查看工种明细');
    expect(sent('constructionDiary/problem/list')).toEqual([
      { projectId: 'p1', searchType: 1, type: 1, name: '焊工', date: daysAgo(1) },
    ]);
  });

  test('shows no row of the summary before over the one that a link has led on to', async () => {
    watchRequests();
    await openAbove('DiaryDetail', { id: yesterday });
    await screen.findByText('焊工');
    const release = holdAnswers('constructionDiary/problem/list');
    await tap('焊工');
    await act(async () => openRoute('DiaryDetail', { projectId: 'p2', date: daysAgo(1) }));
    await screen.findByText(/操场看台基础放线/);
    await act(async () => {
      release();
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
    expect(screen.queryByText('查看工种明细')).toBeNull();
  });

  test('shows what a change has replaced', async () => {
    await openAbove('DiaryDetail', { id: yesterday });
    await fireEventAsync.press(await screen.findByLabelText('更多'));
    await tap('修改记录');
    const struck = { textDecorationLine: 'line-through' } as const;
    expect(await screen.findByText(/班前教育三十八人/)).toHaveStyle(struck);
    expect(screen.getByText(/班前教育四十二人/)).not.toHaveStyle(struck);
    expect(screen.getByText('安全员')).toHaveStyle(struck);
    expect(screen.getAllByText('人员问题')).toHaveLength(2);
    expect(screen.getAllByText('机械问题')).toHaveLength(1);
    await tap('安全员');
    await screen.findByText('修改前:');
  });
});

describe('the day of all projects', () => {
  const people = Array.from({ length: 11 }, (_, i) => ({ userId: `u${i + 1}`, userName: `汇报人${i + 1}` }));
  const project = { projectId: 'p1', projectName: '滨江花园三期', totalProblems: 0 };

  test('loads every page, and asks for who is signed in', async () => {
    const sent = watchRequests({
      'constructionDailyProject/page': { isShow: true, pages: 2, records: [{ ...project, submitPerson: people }] },
    });
    await openModule('CompanyDiarySummary');
    await waitFor(() => expect(screen.getAllByText('滨江花园三期')).toHaveLength(2));
    expect(sent('constructionDailyProject/page')).toEqual([
      { userId: 'u1', date: daysAgo(0) },
      { userId: 'u1', date: daysAgo(0), current: 2 },
    ]);
    expect(screen.queryByText('汇报人10')).toBeNull();
    await tap('全部人员');
    await screen.findByText('已提交人员 11人');
    await tap('汇报人11');
    await screen.findByText('汇报人11的施工日志');
  });

  test('of a day that is still on its way, or has failed, shows none of the day before', async () => {
    const answers: Record<string, unknown> = {};
    watchRequests(answers);
    await openModule('CompanyDiarySummary');
    await screen.findByText(/汇总日志将于每日20:00自动生成/);
    const press = async (day: string) => fireEventAsync.press(screen.getByLabelText(day));
    await press(daysAgo(1));
    await screen.findAllByText('查看');
    const release = holdAnswers('constructionDailyProject/page');
    answers['constructionDailyProject/page'] = offline;
    await press(daysAgo(2));
    expect(screen.queryByText('查看')).toBeNull();
    release();
    await screen.findByText('没有网络');
    delete answers['constructionDailyProject/page'];
    await tap('立即刷新');
    await tap('查看');
    await screen.findByText(/二号楼三层砌筑/);
    expect(routeNames()?.at(-1)).toBe('DiaryDetail');
  });
});
