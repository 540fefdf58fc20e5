import { addresses } from './addresses';

/** Everything that differs from build to build. */
export const settings = {
  /** Address of the gateway that takes analytics reports; empty sends none. */
  analyticsUrl: '',
  /** Whether crashes are reported; the account's key stands in the host's own configuration. */
  crashReports: false,
  /** Where signed code updates are asked for; empty asks for none. */
  updateUrl: '',
  /** Whether screens slide in and out. */
  animations: true,
  /** The picture above the labour menu; empty shows none. */
  labourBannerUrl: '',
  storagePrefix: 'vorrim',
  /** The link path in the web console's codes that let a phone send it photos. */
  qrcodeUploadPath: 'file/qrcodeUpload',
  ...addresses,
};
