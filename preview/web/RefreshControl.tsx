import { type ComponentType, type HTMLAttributes, type MouseEvent, type TouchEvent, useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native-web';

const FAR_ENOUGH = 80;

type BoxProps = HTMLAttributes<HTMLElement>;
const Box = View as unknown as ComponentType<BoxProps>;

/** The children are the list. */
interface RefreshControlProps extends BoxProps {
  refreshing?: boolean;
  onRefresh?: () => void;
}

type Move = TouchEvent<HTMLElement> | MouseEvent<HTMLElement>;
const heightOf = (event: Move) => ('touches' in event ? event.touches[0].clientY : event.clientY);

/** Lets a list be pulled down with a finger or the mouse, as on a phone. */
export default function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  const begin = (event: Move) => {
    const isAtTop = !event.currentTarget.firstElementChild?.scrollTop;
    start.current = isAtTop ? heightOf(event) : undefined;
  };
  const move = (event: Move) => {
    if (start.current !== undefined) setPulled(Math.min(Math.max(heightOf(event) - start.current, 0), FAR_ENOUGH));
  };
  const end = () => {
    start.current = undefined;
    setPulled(0);
    if (pulled === FAR_ENOUGH && !refreshing) onRefresh?.();
  };

  return (
    <Box
      style={style}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onMouseDown={begin}
      onMouseMove={move}
      onMouseUp={end}
    >
      {children}
      {(refreshing || pulled > 0) && (
        <View style={{ position: 'absolute', top: refreshing ? 24 : pulled / 2 - 16, left: 0, right: 0 }}>
          <ActivityIndicator color="#3A79EF" animating={refreshing || pulled === FAR_ENOUGH} hidesWhenStopped={false} />
        </View>
      )}
    </Box>
  );
}
