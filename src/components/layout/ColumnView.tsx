import { View, type ViewProps } from 'react-native';

/** Children from top to bottom. */
export const ColumnView = (props: ViewProps) => <View {...props} />;
