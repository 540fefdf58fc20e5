import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const [SEARCH, COST] = ['constructionPart/listLike', 'cost/subitem'];
const input = () => screen.getByPlaceholderText('请输入部位名称');

test('what is found belongs to the text in the box, and stays where a search fails', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  const callBack = jest.fn();
  await openAbove('SelectPart', { callBack });
  await screen.findByText('项目推荐部位');
  await write('部位名称', '一号楼');
  await screen.findByText('一号楼地下室');
  expect(screen.queryByText('二号楼外架')).toBeNull();

  const release = holdAnswers(SEARCH);
  await write('部位名称', '二号楼');
  await write('部位名称', '地下车库');
  expect(screen.getByText('一号楼地下室')).toBeTruthy();
  await act(async () => release());
  await screen.findByText('地下车库顶板');
  expect(screen.queryByText('二号楼外架')).toBeNull();

  answers[SEARCH] = new Error('没有网络');
  await write('部位名称', '地下车库顶');
  await tap('地下车库顶板');
  expect(callBack).toHaveBeenCalledWith('地下车库顶板');
});

test('a search typed before the cost sub-items arrive finds them once they are there', async () => {
  const release = holdAnswers(COST);
  await openAbove('SelectPart', { type: 'warehouse', callBack: jest.fn() });
  await write('部位名称', '二层');
  expect(input().props.value).toBe('二层');
  expect(screen.queryByText('主体结构/二层')).toBeNull();
  await act(async () => release());
  await waitFor(() => expect(screen.getByText('主体结构/二层')).toBeTruthy());
});

test('a part stays as it was where nothing is typed', async () => {
  const callBack = jest.fn();
  await openAbove('SelectPart', { callBack });
  await tap('确认');
  expect(routeNames()).toEqual(['UpdatePage']);
  expect(callBack).not.toHaveBeenCalled();
});

test('parts that failed to load can be asked for again', async () => {
  const answers: Record<string, unknown> = { 'constructionPart/': new Error('没有网络') };
  watchRequests(answers);
  await openAbove('SelectPart', { callBack: jest.fn() });
  await screen.findByText('加载失败，点击重试');
  delete answers['constructionPart/'];
  await tap('加载失败，点击重试');
  await screen.findByText('我的历史部位');
  await screen.findByText('项目推荐部位');
});
