export const primaryColor = '#3A79EF';
export const statusBarBlueColor = '#3A79EF';
export const statusBarWhiteColor = '#FFF';
export const whiteColor = '#FFF';
export const blackColor = '#000';
export const normalColor = '#333333';
export const grayTextColor = '#666666';
export const noteColor = '#666666';
export const grayColor = '#9e9e9e';
export const placeholderTextColor = '#999';
export const dividerColor = '#ededed';
export const backgroundColor = '#ededed';
export const backgroundGaryColor = '#ededed';
export const containerBackgroundColor = '#f1f5f8';
export const newBackgroundColor = '#F2F1F6';
export const warningColor = '#EF8839';
export const dangerColor = '#FF3b30';
export const successColor = '#33c669';
export const bluePrimaryColor = '#4DA0F0';
/** Marks what is going on: states, today, links in lists. */
export const brightBlueColor = '#1890FF';
export const primaryTextColor = '#0080FF';
/** Money in the payment screens; what exceeds its limit or is in litigation; their links. */
export const amountColor = '#6F00C7';
export const excessColor = '#E80000';
export const linkColor = '#0289DC';
