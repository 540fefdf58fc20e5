// The part of react-native-amap3d that we use: it brings no types, and its sources don't pass for today's React.
import type { Component, ReactNode } from 'react';
import type { NativeSyntheticEvent, ViewProps } from 'react-native';

interface LatLng {
  latitude: number;
  longitude: number;
}

interface CameraPosition {
  target?: LatLng;
  zoom?: number;
}

export class MapView extends Component<
  ViewProps & {
    initialCameraPosition?: CameraPosition;
    zoomControlsEnabled?: boolean;
    myLocationEnabled?: boolean;
    onLocation?: (event: NativeSyntheticEvent<{ coords: LatLng }>) => void;
  }
> {
  moveCamera(camera: CameraPosition, duration?: number): void;
}

export class Marker extends Component<{ position: LatLng; draggable?: boolean; children?: ReactNode }> {}

export class Circle extends Component<{
  center: LatLng;
  /** Metres. */
  radius: number;
  strokeWidth?: number;
  strokeColor?: string;
  fillColor?: string;
}> {}

export const AMapSdk: { init(apiKey?: string): void };
