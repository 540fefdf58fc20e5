/** The encoder alone, without what draws into canvases and files. */
declare module 'qrcode/lib/core/qrcode' {
  export { create } from 'qrcode';
}
