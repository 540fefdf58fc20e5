import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useStores } from '~/stores/useStores';
import { dangerColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { useMessageEvents } from './useMessageEvents';

export const UnreadDotTabIcon = observer(function UnreadDotTabIcon(props: {
  source: ImageSourcePropType;
  size: number;
}) {
  const { notificationStore } = useStores();
  useMessageEvents();

  useEffect(() => {
    quietly(notificationStore.getRedCount());
  }, [notificationStore]);

  return (
    <View>
      <Image source={props.source} style={{ width: props.size, height: props.size }} />
      {notificationStore.redCount > 0 && <View style={styles.dot} accessibilityLabel="有未读消息" />}
    </View>
  );
});

const styles = StyleSheet.create({
  dot: { position: 'absolute', top: 0, right: -4, width: 8, height: 8, borderRadius: 4, backgroundColor: dangerColor },
});
