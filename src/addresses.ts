/** Where things are while the module runs in the preview. A release has its file of settings in place of this one. */
export const addresses = {
  /** Base address of the service's HTTP API. */
  serviceUrl: '/api',
  /** Web consoles, shown to people for work that needs a computer. */
  consoleUrl: 'https://console.vorrim.example/',
  testConsoleUrl: 'https://console-fat.vorrim.example/',
  deepLinkHost: 'app.vorrim.example',
  /** Shows an office document that is appended to it as an address. */
  officeViewerUrl: 'https://view.vorrim.example/embed.aspx?src=',
  /** The service that shows contract templates on Android, ending with "/". */
  filePreviewUrl: 'https://preview.vorrim.example/',
  hotline: '400-000-0000',
};
