import { View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { NamedMaterial } from '~/services/Material/materialBoard';

/** The three things by which two materials are the same. */
export const MaterialFacts = ({ name, specificationType, unit }: NamedMaterial) => (
  <View style={{ gap: 2 }}>
    <Text bolder numberOfLines={1}>
      {name || '-'}
    </Text>
    <Text note numberOfLines={1}>
      规格: {specificationType || '-'}
    </Text>
    <Text note numberOfLines={1}>
      单位: {unit || '-'}
    </Text>
  </View>
);
