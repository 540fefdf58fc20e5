import { Platform } from 'react-native';
import {
  dangerColor,
  grayTextColor,
  normalColor,
  noteColor,
  placeholderTextColor,
  primaryColor,
  successColor,
  warningColor,
} from './colors';

const PLATFORM = { ANDROID: 'android', IOS: 'ios', MATERIAL: 'material' } as const;

/** What badges, texts and top tab bars are drawn with. */
export const themeVariables = {
  platformStyle: undefined as (typeof PLATFORM)[keyof typeof PLATFORM] | undefined,
  platform: Platform.OS,

  DefaultFontSize: 15,
  fontSizeBase: 15,
  noteFontSize: 13,
  lightFontSize: 13,
  lineHeight: 20,
  fontFamily: undefined as string | undefined,
  fontWeight: 'normal' as const,

  textColor: normalColor,
  titleFontColor: '#000',
  textNoteColor: noteColor,
  textGrayColor: grayTextColor,
  textLightColor: placeholderTextColor,

  buttonPrimaryBg: primaryColor,
  buttonWarningBg: warningColor,
  buttonInfoBg: '#62B1F6',
  buttonSuccessBg: successColor,
  buttonDangerBg: dangerColor,

  badgeBg: '#ED1727',
  badgeColor: '#fff',
  badgePadding: 0,

  tabDefaultBg: '#fff',
  tabFontSize: 15,
  topTabBarBorderColor: '#ededed',
  topTabBarActiveBorderColor: primaryColor,

  Inset: { portrait: { topInset: 24, leftInset: 0, rightInset: 0, bottomInset: 34 } },
};

type ThemeVariables = typeof themeVariables;

export const badgeTheme = (v: ThemeVariables) => ({
  badge: {
    backgroundColor: v.badgeBg,
    padding: v.badgePadding,
    paddingHorizontal: 6,
    alignSelf: 'flex-start' as const,
    justifyContent: 'center' as const,
    alignItems: 'center' as const,
    borderRadius: 13.5,
    height: 27,
  },
  text: {
    color: v.badgeColor,
    fontSize: v.fontSizeBase,
    lineHeight: v.lineHeight - 1,
    textAlign: 'center' as const,
    textAlignVertical: 'center' as const,
    paddingHorizontal: 3,
    includeFontPadding: false,
  },
  primary: { backgroundColor: v.buttonPrimaryBg },
  warning: { backgroundColor: v.buttonWarningBg },
  info: { backgroundColor: v.buttonInfoBg },
  success: { backgroundColor: v.buttonSuccessBg },
  danger: { backgroundColor: v.buttonDangerBg },
});

export const textTheme = (v: ThemeVariables) => ({
  text: {
    fontSize: v.DefaultFontSize,
    fontFamily: v.fontFamily,
    color: v.textColor,
    fontWeight: v.fontWeight,
    includeFontPadding: false,
  },
  note: { color: v.textNoteColor, fontSize: v.noteFontSize },
  gray: { color: v.textGrayColor },
  title: { color: v.titleFontColor },
  light: { color: v.textLightColor, fontSize: v.lightFontSize },
  bold: { fontWeight: '500' as const },
  bolder: { fontWeight: '600' as const },
  large: { fontSize: v.DefaultFontSize + 2 },
});

export const tabContainerTheme = (v: ThemeVariables) => ({
  height: 50,
  flexDirection: 'row' as const,
  justifyContent: 'space-around' as const,
  borderBottomWidth: 0,
  borderColor: v.topTabBarBorderColor,
  ...(v.platformStyle === PLATFORM.MATERIAL && {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 1.2,
  }),
});
