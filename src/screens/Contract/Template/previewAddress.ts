import { settings } from '~/settings';

const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** Of the text in UTF-8. `btoa` refuses Chinese, and older engines lack it. */
function base64Of(text: string) {
  const bytes = encodeURIComponent(text).match(/%..|./g) ?? [];
  const bits = bytes
    .map((byte) => (byte.length > 1 ? Number.parseInt(byte.slice(1), 16) : byte.charCodeAt(0)))
    .map((byte) => byte.toString(2).padStart(8, '0'))
    .join('');
  const digits = bits.replace(/.{1,6}/g, (six) => DIGITS[Number.parseInt(six.padEnd(6, '0'), 2)]);
  return digits.padEnd(Math.ceil(digits.length / 4) * 4, '=');
}

/** Where the preview service shows a file. In a query a bare "+" would read as a blank. */
export const previewAddress = (url: string) =>
  `${settings.filePreviewUrl}onlinePreview?url=${base64Of(url).replace(/\+/g, '%2B')}`;
