import { createContext, type ReactNode, type Ref, useContext, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { position } from '../service/data/places';

interface Point {
  latitude: number;
  longitude: number;
}

interface Camera {
  target?: Point;
  zoom?: number;
}

const Center = createContext<Point>(position);

/** As many metres as a point of the screen shows at zoom 18. */
const METRES = 0.6;

/** Where a point lies from the middle, in points of the screen. */
const offsetOf = ({ latitude, longitude }: Point, center: Point) => ({
  x: ((longitude - center.longitude) * 96_000) / METRES,
  y: ((center.latitude - latitude) * 111_000) / METRES,
});

interface MapViewProps {
  style?: ViewStyle;
  initialCameraPosition?: Camera;
  myLocationEnabled?: boolean;
  onLocation?: (event: { nativeEvent: { coords: Point } }) => void;
  children?: ReactNode;
  ref?: Ref<{ moveCamera: (camera: Camera) => void }>;
}

/** Streets that look alike everywhere, with the right distances. */
export function MapView({ style, initialCameraPosition, myLocationEnabled, onLocation, children, ref }: MapViewProps) {
  const [center, setCenter] = useState(initialCameraPosition?.target ?? position);
  useImperativeHandle(ref, () => ({ moveCamera: ({ target }) => target && setCenter(target) }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone doesn't move
  useEffect(() => {
    if (myLocationEnabled) onLocation?.({ nativeEvent: { coords: position } });
  }, []);
  return (
    <View style={[styles.map, style]} testID="map" accessibilityLabel={`${center.latitude},${center.longitude}`}>
      <Center.Provider value={center}>{children}</Center.Provider>
    </View>
  );
}

export function Marker({ position: at, children }: { position: Point; children?: ReactNode }) {
  const { x, y } = offsetOf(at, useContext(Center));
  return <View style={[styles.marker, { transform: [{ translateX: x }, { translateY: y }] }]}>{children}</View>;
}

interface CircleProps {
  center: Point;
  radius: number;
  strokeWidth?: number;
  strokeColor?: string;
  fillColor?: string;
}

export function Circle({ center, radius, strokeWidth, strokeColor, fillColor }: CircleProps) {
  const { x, y } = offsetOf(center, useContext(Center));
  const size = (2 * radius) / METRES;
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, marginLeft: -size / 2, marginTop: -size / 2, borderRadius: size / 2 },
        { borderWidth: strokeWidth, borderColor: strokeColor, backgroundColor: fillColor },
        { transform: [{ translateX: x }, { translateY: y }] },
      ]}
    />
  );
}

export const AMapSdk = { init: (_key?: string) => {} };

const streets =
  'repeating-linear-gradient(12deg, #fff 0 10px, transparent 10px 140px), repeating-linear-gradient(102deg, #fff 0 7px, transparent 7px 190px)';

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: '#E9EDE4', ...{ backgroundImage: streets } },
  // Its foot stands on the point.
  marker: { position: 'absolute', left: 0, right: 0, bottom: '50%', alignItems: 'center', zIndex: 1 },
  circle: { position: 'absolute', left: '50%', top: '50%' },
});
