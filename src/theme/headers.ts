import type { StackNavigationOptions } from '@react-navigation/stack';
import { primaryColor, whiteColor } from './colors';

/** What a header that depends on its route's parameters is worked out from. */
export interface HeaderProps<Params = unknown> {
  route: { params: Params };
}

/** Header options as screens write them; "light" as back picture gives the white arrow. */
export type HeaderOptions = Omit<StackNavigationOptions, 'headerBackImage'> & {
  headerBackImage?: () => 'light' | undefined;
  isNew?: boolean;
};

export type OptionsOf<Params = unknown> = HeaderOptions | ((props: HeaderProps<Params>) => HeaderOptions);

const flat = { shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0, borderBottomColor: 'transparent' };

const titleStyle = { fontSize: 17, fontWeight: 'bold' } as const;

const read = (options: OptionsOf, props: HeaderProps) => {
  const { isNew: _, ...rest } = typeof options === 'function' ? options(props) : options;
  return rest;
};

/** A blue title bar with white text. */
export const darkOptions =
  (title: string, options: OptionsOf = {}) =>
  (props: HeaderProps): HeaderOptions => {
    const { headerStyle, headerTitleStyle, ...rest } = read(options, props);
    return {
      title,
      headerStyle: [{ backgroundColor: primaryColor, ...flat }, headerStyle],
      headerTitleStyle: [{ color: '#FFFFFF', ...titleStyle }, headerTitleStyle],
      headerBackImage: () => 'light',
      ...rest,
    };
  };

/** A white title bar. */
export const lightOptions =
  (title: string, options: OptionsOf = {}, keepShadow = false) =>
  (props: HeaderProps): HeaderOptions => {
    const { headerStyle, headerTitleStyle, ...rest } = read(options, props);
    return {
      title,
      headerStyle: [{ backgroundColor: whiteColor }, !keepShadow && { ...flat, elevation: 0 }, headerStyle],
      headerTitleStyle: [titleStyle, headerTitleStyle],
      ...rest,
    };
  };
