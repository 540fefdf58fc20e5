/** Gives the page an iPhone's notch and home bar. Safe areas are measured on a hidden element that names them. */
export function showNotch() {
  const style = document.createElement('style');
  style.textContent = `
    div[style*="safe-area-inset"] { padding-top: 47px !important; padding-bottom: 34px !important; }
    body::before, body::after { content: ''; position: fixed; z-index: 99999; background: #000; pointer-events: none; }
    body::before { top: 0; left: calc(50% - 80px); width: 160px; height: 32px; border-radius: 0 0 20px 20px; }
    body::after { bottom: 8px; left: calc(50% - 67px); width: 134px; height: 5px; border-radius: 3px; }`;
  document.head.append(style);
}
