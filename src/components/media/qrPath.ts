import { create } from 'qrcode/lib/core/qrcode';

/** White modules around a code, without which scanners miss it on a dark ground. */
const MARGIN = 2;

/** A text as QR code: how many modules wide it is, and one drawing of all dark ones. */
export function qrPath(text: string) {
  const { size, data } = create(text, { errorCorrectionLevel: 'M' }).modules;
  let path = '';
  for (let y = 0; y < size; y++) {
    for (let x = 0; x < size; x++) {
      const start = x;
      while (x < size && data[y * size + x]) x++;
      if (x > start) path += `M${start + MARGIN} ${y + MARGIN}h${x - start}v1h${start - x}z`;
    }
  }
  return { width: size + 2 * MARGIN, path };
}
