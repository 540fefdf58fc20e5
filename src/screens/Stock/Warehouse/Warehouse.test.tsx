import { openAbove } from '~/test/flows';
import { fireEventAsync, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const type = async (placeholder: string, text: string) =>
  fireEventAsync.changeText(await screen.findByPlaceholderText(placeholder), text);
const NAME = '请输入仓库名称(限10字)';

test('a new warehouse is checked, sent without an id and listed', async () => {
  const sent = watchRequests();
  await openAbove('WarehouseManage');
  await tap('新增仓库');
  await type(NAME, '一二三四五六七八九十多');
  await type('请输入', '12805710006');
  await tap('提交');
  await screen.findAllByText('请输入正确的手机号码');
  await type('请输入', '13805710009');
  await tap('提交');
  await screen.findByText('仓库名太长，最多10个字');
  await type(NAME, '北门仓库');
  await tap('提交');
  await screen.findByText('联系电话：13805710009');
  expect(sent('stock/add/v1')).toEqual([{ name: '北门仓库', contractPhone: '13805710009', projectId: 'p1' }]);
});

test('an edit keeps the id, and may take the phone number away', async () => {
  const sent = watchRequests();
  await openAbove('WarehouseManage');
  await tap('一号仓库');
  await type(NAME, '主仓库');
  await type('请输入', '');
  await tap('提交');
  await screen.findByText('主仓库');
  expect(sent('stock/edit/v1')).toEqual([
    { id: 'w1', name: '主仓库', contractPerson: '吴思远', contractPhone: '', projectId: 'p1' },
  ]);
});
