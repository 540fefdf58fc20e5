import excel from '~/assets/file/file_excel.png';
import image from '~/assets/file/file_image.png';
import pdf from '~/assets/file/file_pdf.png';
import unknown from '~/assets/file/file_unknown.png';
import word from '~/assets/file/file_word.png';
import { getFileSuffix } from '~/utils/files';
import { fileIcon } from './fileIcon';

test.each([
  ['', 'a/b.PDF', 'pdf'],
  ['x.JPEG', 'a/b.pdf', 'jpeg'],
  ['readme', undefined, 'readme'],
  [undefined, null, ''],
])('the suffix of %p at %p is %p', (name, url, suffix) => {
  expect(getFileSuffix(name, url)).toBe(suffix);
});

test.each([
  [{ name: '现场.JPG' }, image],
  [{ name: '合同.docx', url: 'https://a/b.pdf' }, word],
  [{ name: '清单.xls' }, excel],
  [{ name: '', url: 'https://a/b.pdf' }, pdf],
  [{ name: '图纸.dwg' }, unknown],
  [null, unknown],
])('%p has its icon', (file, icon) => {
  expect(fileIcon(file)).toBe(icon);
});
