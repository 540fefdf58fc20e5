import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { normalColor, whiteColor } from '~/theme/colors';

/** The bar of both project pickers; it leads back also while the projects load or can't be loaded. */
export const ProjectPickerPage = ({
  navigation,
  children,
}: Pick<ScreenProps<'SelectProject'>, 'navigation'> & { children: ReactNode }) => (
  <View style={styles.page}>
    <NavigationBar
      title="请选择项目"
      titleColor={normalColor}
      style={styles.bar}
      statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
      leftButton={HeaderButtons.getLeftBackButtonWithText(() => onBack(navigation), 'black')}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 }, bar: { backgroundColor: whiteColor } });
