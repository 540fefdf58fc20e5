import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useStable } from './useStable';

/** Hears an event of another screen or of the host, which sends on the same channel. */
export function useDeviceEvent<Payload>(name: string, listener: (payload: Payload) => unknown) {
  const hear = useStable(listener);
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(name, hear);
    return () => subscription.remove();
  }, [name, hear]);
}
