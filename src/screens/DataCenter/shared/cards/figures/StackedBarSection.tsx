import { StyleSheet, View } from 'react-native';
import type { DashboardBar } from '~/services/DataCenter/dashboard';
import { dividerColor } from '~/theme/colors';
import { StackedBarChart } from '../../StackedBarChart';
import { SectionTitle } from './SectionTitle';

interface StackedBarSectionProps {
  title?: string | null;
  list: readonly DashboardBar[];
  noLine?: boolean;
  isFormat?: boolean;
  unit?: string | null;
}

export const StackedBarSection = ({ title, list, noLine, isFormat, unit }: StackedBarSectionProps) => (
  <View>
    {!noLine && <View style={styles.band} />}
    <SectionTitle name={title} noLine={noLine} />
    <StackedBarChart list={list} isFormat={isFormat} unit={unit ?? undefined} />
  </View>
);

const styles = StyleSheet.create({ band: { height: 9, marginTop: 19, backgroundColor: dividerColor } });
