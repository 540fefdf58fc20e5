/*
 * Wraps the AMap view so that callers pass and receive plain points. The first map hands the
 * service its key while it renders, then starts at the centre it was given. Later changes of the
 * centre go through an effect that moves the camera, since the start position is fixed after the
 * first render. Marker and Circle hang on the function itself and are meant to be passed as
 * children.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import * as AMap from 'react-native-amap3d';
import { Text } from '~/components/text/Text';
import { hostModule } from '~/native/host';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { MapPoint } from './coordinates';

interface MapViewProps {
  showsZoomControls?: boolean;
  zoomLevel?: number;
  /** The point in the middle; the map moves when it changes. */
  center: MapPoint;
  /** Called whenever the map finds where the phone is. */
  onLocation?: (event: { nativeEvent: MapPoint }) => void;
  children?: ReactNode;
}

/**
 * Shared by each map of the app, so that a second one doesn't hand over the key again.
 */
let isReady = false;

/** The map service refuses to draw anything before it has its key, which the host holds. */
function prepare() {
  if (!isReady) AMap.AMapSdk.init(hostModule('StorageModule')?.AMapKey);
  isReady = true;
}

export function MapView({ showsZoomControls, zoomLevel = 18, center, onLocation, children }: MapViewProps) {
  // A state initialiser runs during the first render, before the native map is created; an effect
  // would come too late for the key. The state itself is not used.
  useState(prepare);
  const map = useRef<AMap.MapView>(null);
  // Stays as it was at the first render, so that a new center moves the camera through the effect
  // instead of changing the initial position.
  const [start] = useState({ target: center, zoom: zoomLevel });
  const { latitude, longitude } = center;
  // The point the camera was last sent to. It is a ref because changing it needs no new render.
  const shown = useRef(center);

  useEffect(() => {
    // Ends the first run, where the map already starts at this point. A change of zoomLevel alone
    // ends here too, as the point is the same.
    if (shown.current.latitude === latitude && shown.current.longitude === longitude) return;
    shown.current = { latitude, longitude };
    map.current?.moveCamera({ target: { latitude, longitude }, zoom: zoomLevel }, 300);
  }, [latitude, longitude, zoomLevel]);

  return (
    <AMap.MapView
      ref={map}
      style={styles.map}
      initialCameraPosition={start}
      zoomControlsEnabled={showsZoomControls}
      myLocationEnabled={Boolean(onLocation)}
      onLocation={({ nativeEvent }: NativeSyntheticEvent<{ coords: MapPoint }>) =>
        onLocation?.({ nativeEvent: nativeEvent.coords })
      }
    >
      {children}
    </AMap.MapView>
  );
}

interface MarkerProps {
  coordinate: MapPoint;
  title?: string | null;
  /** Shows the title in a bubble. */
  active?: boolean;
  draggable?: boolean;
  icon: () => ReactNode;
}

// The bubble needs both active and a title; the title is read out in either case.
MapView.Marker = ({ coordinate, title, active, draggable, icon }: MarkerProps) => (
  <AMap.Marker position={coordinate} draggable={draggable}>
    <View style={styles.marker} accessibilityLabel={title ?? undefined}>
      {active && title ? <Text style={styles.bubble}>{title}</Text> : null}
      {icon()}
    </View>
  </AMap.Marker>
);

interface CircleProps {
  coordinate: MapPoint;
  /** Metres. */
  radius: number;
  strokeWidth?: number;
  strokeColor?: string;
  fillColor?: string;
}

MapView.Circle = ({ coordinate, ...look }: CircleProps) => <AMap.Circle center={coordinate} {...look} />;

const styles = StyleSheet.create({
  map: { flex: 1 },
  marker: { alignItems: 'center' },
  bubble: {
    maxWidth: 240,
    marginBottom: spaces.xs,
    paddingHorizontal: spaces.s,
    paddingVertical: spaces.xs,
    borderRadius: 6,
    fontSize: fontSizes.note,
    backgroundColor: whiteColor,
  },
});
