import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import circle from '~/assets/home/home_circle.png';
import photo from '~/assets/home/home_photo.png';
import write from '~/assets/home/home_write.png';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { dangerColor } from '~/theme/colors';
import { uriPrefix } from '~/utils/links';
import { quietly } from '~/utils/quietly';
import { mayUseWaterCamera } from './shared/mayUseWaterCamera';

const CIRCLE = '工地圈';
const CAMERA = 'Vorrim相机';

const tiles = [
  { title: '记事情', path: 'recordThings/index', picture: write },
  { title: CIRCLE, path: 'circle/index', picture: circle },
  { title: CAMERA, path: 'custom/waterCamera', picture: photo },
];

/** The site's everyday tools, which the host opens. */
export const QuickEntryBar = observer(function QuickEntryBar() {
  const { redirect, mainStore } = useStores();
  const { show, unReadCount = 0 } = mainStore.momentHasPermission;
  const scale = useScreenSize().width / 375;

  const countUnread = () => quietly(mainStore.fetchMomentHasPermission());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the page opens
  useEffect(countUnread, []);
  useShownAgain(countUnread);

  const open = async (title: string, path: string) => {
    if (title !== CAMERA || (await mayUseWaterCamera())) redirect(uriPrefix + path, true);
  };

  return (
    <View>
      <View style={styles.gap} />
      <View style={styles.tiles}>
        {tiles.map(({ title, path, picture }) => (
          <TouchableOpacity
            key={title}
            onPress={() => open(title, path)}
            accessibilityRole="button"
            accessibilityLabel={title}
          >
            <Image source={picture} style={{ width: 110 * scale, height: 76 * scale }} />
            {title === CIRCLE && show && Number(unReadCount) > 0 && (
              <View style={styles.badge}>
                <Text style={styles.count}>{unReadCount}</Text>
              </View>
            )}
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  gap: { height: 6, backgroundColor: '#EDEDED' },
  tiles: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 14 },
  badge: {
    position: 'absolute',
    top: 10,
    left: 75,
    height: 14,
    minWidth: 14,
    paddingHorizontal: 3,
    borderRadius: 7,
    backgroundColor: dangerColor,
    alignItems: 'center',
  },
  count: { fontSize: 12, lineHeight: 14, color: '#fff' },
});
