import { View } from 'react-native';
import { Text } from '../../components/Text';
export default function ProjectHomePage() {
  return (
    <View>
      <Text>首页内容</Text>
    </View>
  );
}
