import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import placePicture from '~/assets/attendance/ic_marker_company.png';
import ownPicture from '~/assets/attendance/ic_marker_me.png';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { NoContentView } from '~/components/states/NoContentView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { type MapPoint, pointOf } from './coordinates';
import { MapClockInBar } from './MapClockInBar';
import { MapView } from './MapView';
import { NAV_MAP_PURPOSE_CAT } from './mapPurposes';
import { placeText } from './placeText';
import { usePunch } from './usePunch';
import { usePunchPlace } from './usePunchPlace';

/** An attendance place with its area, and unless it is only to be looked at, a way to punch there. */
export default observer(function MapAttendancePage({ route }: ScreenProps<'MapAttendancePage'>) {
  const { attendanceStore, locationStore } = useStores();
  const { attendancePrerequisite: judgement } = attendanceStore;
  const { state, location } = attendanceStore.punchPlace;
  const { companyCoords, purpose } = route.params;
  const place = pointOf(companyCoords);
  const isViewing = purpose === NAV_MAP_PURPOSE_CAT;
  const [own, setOwn] = useState<MapPoint>();
  const [address, setAddress] = useState<string>();
  const punch = usePunch();
  const isStuck = state === 'lost' || state === 'unjudged';

  usePunchPlace();
  useEffect(() => {
    locationStore.getCurrentPosition().then(
      ({ coords, location }) => {
        setOwn((known) => pointOf(coords) ?? known);
        if (location?.address) setAddress(location.address);
      },
      () => {},
    );
  }, [locationStore]);

  if (!place) return <NoContentView />;
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <MapView
        showsZoomControls={false}
        zoomLevel={18}
        center={(!isViewing && own) || place}
        onLocation={({ nativeEvent }) => setOwn((known) => pointOf(nativeEvent) ?? known)}
      >
        {own && <MapView.Marker draggable title="我的位置" coordinate={own} icon={ownIcon} />}
        <MapView.Marker
          draggable
          title={isViewing ? companyCoords.addressName : undefined}
          active={isViewing}
          coordinate={place}
          icon={placeIcon}
        />
        <MapView.Circle
          coordinate={place}
          radius={100}
          strokeWidth={1}
          strokeColor="rgba(24, 144, 255, 0.2)"
          fillColor="rgba(24, 144, 255, 0.1)"
        />
      </MapView>
      {!isViewing && (
        <MapClockInBar
          judgement={judgement}
          address={placeText(state, judgement, location.address || address)}
          onPunch={punch}
          onLocate={isStuck ? () => attendanceStore.judgePlace({ isSilent: true }) : undefined}
        />
      )}
    </View>
  );
});

const ownIcon = () => <Image source={ownPicture} style={styles.icon} />;
const placeIcon = () => <Image source={placePicture} style={styles.icon} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  icon: { width: 26, height: 41 },
});
