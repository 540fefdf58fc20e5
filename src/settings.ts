/** Everything that differs from build to build. These values serve the preview; a release replaces them. */
export const settings = {
  /** Base address of the service's HTTP API. */
  serviceUrl: '/api',
  /** Web consoles, shown to people for work that needs a computer. */
  consoleUrl: 'https://console.vorrim.example/',
  testConsoleUrl: 'https://console-fat.vorrim.example/',
  deepLinkHost: 'app.vorrim.example',
  /** Address of the gateway that takes analytics reports; empty sends none. */
  analyticsUrl: '',
  /** Whether crashes are reported; the account's key stands in the host's own configuration. */
  crashReports: false,
  /** Where signed code updates are asked for; empty asks for none. */
  updateUrl: '',
  /** Shows an office document that is appended to it as an address. */
  officeViewerUrl: 'https://view.vorrim.example/embed.aspx?src=',
  /** Whether screens slide in and out. */
  animations: true,
  hotline: '400-000-0000',
  storagePrefix: 'vorrim',
};
