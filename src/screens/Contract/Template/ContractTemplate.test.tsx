import Clipboard from '@react-native-clipboard/clipboard';
import { phone } from '~/preview/host';
import { fileTemplates } from '~/stores/Contract/contractTrees';
import { openAbove } from '~/test/flows';
import { screen } from '~/test/openModule';
import { tap } from '~/test/tap';
import { previewAddress } from './previewAddress';

test('templates are filed under their paths', () => {
  const file = (filePath: string) => ({ filePath, fileName: 'a.pdf', fileUrl: 'u' });
  const [loose, other] = [file('a/b'), file('/x/其他/file')];
  expect(fileTemplates([loose, { filePath: '/x/公司合同模板/劳务/' }, other])).toEqual([
    { key: '公司合同模板', value: [{ key: '劳务', value: [{ key: '', value: [] }] }] },
    { key: '系统默认模板', value: [] },
    { key: 'file', value: loose },
    { key: '其他', value: [{ key: 'file', value: [{ key: 'file', value: other }] }] },
  ]);
});

test.each(['合同.pdf', '合同.docx', '合同.xlsx?', '劳务分包合同（2026版）𠮷>>>.doc'])(
  'the preview service reads the address %s as it was',
  (url) => {
    expect(new URL(previewAddress(url)).searchParams.get('url')).toBe(btoa(unescape(encodeURIComponent(url))));
  },
);

test('a template is found in its folder and shared', async () => {
  await openAbove('ContractTemplate');
  for (const text of ['公司合同模板', '材料', '钢材采购合同.PDF', '分享到微信进行签署']) await tap(text);
  expect(JSON.stringify(phone.asked)).toMatch(/navigateToShareFile.*钢材采购合同\.PDF/);
});

test('copying is reported as done only when it was', async () => {
  await openAbove('ContractTemplateUpload');
  jest.spyOn(Clipboard, 'setString').mockImplementationOnce(() => {});
  await tap('复制');
  await screen.findByText(/^复制失败/);
  await tap('复制');
  await screen.findByText('后台链接复制成功');
  expect(await Clipboard.getString()).toBe('console.vorrim.example');
});
