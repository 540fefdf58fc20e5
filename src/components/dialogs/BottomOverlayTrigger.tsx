import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { SheetPopWindow } from './SheetPopWindow';

export interface BottomOverlayRef {
  show: () => void;
  /** Closes the sheet. */
  handleBgPress: () => void;
}

interface BottomOverlayTriggerProps {
  /** What is tapped to open the sheet. */
  children?: ReactNode;
  renderOverlay: () => ReactNode;
  onShow?: () => void;
  ref?: Ref<BottomOverlayRef>;
}

/** A trigger and the sheet that it opens at the foot of the screen. */
export function BottomOverlayTrigger({ children, renderOverlay, onShow, ref }: BottomOverlayTriggerProps) {
  const [visible, setVisible] = useState(false);
  const show = () => {
    setVisible(true);
    onShow?.();
  };
  const close = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show, handleBgPress: close }));

  return (
    <>
      <TouchableOpacity onPress={show} accessibilityRole="button">
        {children}
      </TouchableOpacity>
      <SheetPopWindow
        isVisible={visible}
        dismissCallBack={close}
        appendModalStyles={{ backgroundColor: 'rgba(0,0,0,0.2)' }}
      >
        {renderOverlay()}
      </SheetPopWindow>
    </>
  );
}
