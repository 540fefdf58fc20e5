import { createContext, type Ref, useCallback, useContext, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';

const MARGIN = 12;

const ScrollTo = createContext<((part: View | null | undefined) => void) | undefined>(undefined);

/** For the `ref` of a part of the page: it comes into sight with each new value that isn't empty. */
export function useInSight(asked: unknown) {
  const part = useRef<View>(null);
  const scrollTo = useContext(ScrollTo);
  useEffect(() => {
    if (asked) scrollTo?.(part.current);
  }, [asked, scrollTo]);
  return part;
}

interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** The page of a form: it makes room for the keyboard, and scrolls to a field that has been refused. */
export function FormScrollView({ ref, children, ...props }: FormScrollViewProps) {
  const page = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => page.current as ScrollView);

  const scrollTo = useCallback((part: View | null | undefined) => {
    const content = (page.current as { getInnerViewRef?: () => View } | null)?.getInnerViewRef?.();
    content?.measure?.((_x, _y, _width, _height, _left, top) =>
      part?.measure((_x, _y, _width, _height, _left, partTop) =>
        page.current?.scrollTo({ y: Math.max(0, partTop - top - MARGIN) }),
      ),
    );
  }, []);

  return (
    <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets {...props} ref={page}>
      <ScrollTo value={scrollTo}>{children}</ScrollTo>
    </ScrollView>
  );
}
