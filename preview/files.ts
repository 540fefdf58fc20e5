import { drawing } from './service/data/pictures';

const colors = ['#5B7FA6', '#7A8F5A', '#A67C52', '#6B6F9E', '#4F8A8B'];

/** A file of the service's file store, made from its name: a picture, a PDF of two pages, or bytes to download. */
export function sampleFile(name: string): { type: string; body: string } {
  if (name.startsWith('缺失')) return { type: 'text/plain', body: 'no such file' };
  const dot = name.lastIndexOf('.');
  const title = name.slice(0, dot);
  const suffix = name.slice(dot + 1).toLowerCase();
  if (['png', 'jpg', 'jpeg'].includes(suffix)) {
    const sum = [...name].reduce((total, character) => total + character.charCodeAt(0), 0);
    const [width, height] = sum % 3 ? [1200, 900] : [900, 1200];
    return { type: 'image/svg+xml', body: drawing(title, colors[sum % colors.length], width, height) };
  }
  if (suffix === 'pdf') return { type: 'application/pdf', body: pdf([title, '第二页']) };
  return { type: 'application/octet-stream', body: title };
}

/** The smallest document that a reader accepts, one line of text a page. */
function pdf(pages: string[]) {
  const hex = (text: string) => [...text].map((one) => one.charCodeAt(0).toString(16).padStart(4, '0')).join('');
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, index) => `${5 + index * 2} 0 R`).join(' ')}]>>`,
    '<</Type/Font/Subtype/Type0/BaseFont/STSong-Light/Encoding/UniGB-UCS2-H/DescendantFonts[4 0 R]>>',
    '<</Type/Font/Subtype/CIDFontType0/BaseFont/STSong-Light/CIDSystemInfo<</Registry(Adobe)/Ordering(GB1)/Supplement 2>>/DW 1000>>',
    ...pages.flatMap((text, index) => {
      const drawn = `BT /F1 28 Tf 60 740 Td <${hex(text)}> Tj ET`;
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F1 3 0 R>>>>/Contents ${6 + index * 2} 0 R>>`,
        `<</Length ${drawn.length}>>stream\n${drawn}\nendstream`,
      ];
    }),
  ];
  let body = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = body.length;
    body += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  return `${body}xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}trailer<</Size ${size}/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF`;
}
