import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { Platform } from 'react-native';
import { primaryColor, whiteColor } from './colors';

export interface ScreenProps {
  navigation: StackNavigationProp<ParamListBase>;
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters
  route: { key: string; name: string; params?: any };
}

/** Header options as screens write them; "light" as back picture gives the white arrow. */
export type HeaderOptions = Omit<StackNavigationOptions, 'headerBackImage'> & {
  headerBackImage?: () => 'light' | undefined;
  isNew?: boolean;
};

export type OptionsOf = HeaderOptions | ((props: ScreenProps) => HeaderOptions);

const flat = { shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0, borderBottomColor: 'transparent' };

const titleStyle = () => ({
  fontSize: 17,
  fontWeight: 'bold' as const,
  marginLeft: Platform.OS === 'android' ? -30 : 0,
});

const read = (options: OptionsOf, props: ScreenProps) => {
  const { isNew: _, ...rest } = typeof options === 'function' ? options(props) : options;
  return rest;
};

/** A blue title bar with white text. */
export const darkOptions =
  (title: string, options: OptionsOf = {}) =>
  (props: ScreenProps): HeaderOptions => {
    const { headerStyle, headerTitleStyle, ...rest } = read(options, props);
    return {
      title,
      headerStyle: [{ backgroundColor: primaryColor, ...flat }, headerStyle],
      headerTitleStyle: [{ color: '#FFFFFF', ...titleStyle() }, headerTitleStyle],
      headerBackImage: () => 'light',
      ...rest,
    };
  };

/** A white title bar. */
export const lightOptions =
  (title: string, options: OptionsOf = {}, keepShadow = false) =>
  (props: ScreenProps): HeaderOptions => {
    const { headerStyle, headerTitleStyle, ...rest } = read(options, props);
    return {
      title,
      headerStyle: [{ backgroundColor: whiteColor }, !keepShadow && { ...flat, elevation: 0 }, headerStyle],
      headerTitleStyle: [titleStyle(), headerTitleStyle],
      ...rest,
    };
  };
