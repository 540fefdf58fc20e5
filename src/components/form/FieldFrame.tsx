import { Component, isValidElement, type ReactNode, type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAtHand } from '~/framework/later';
import UnavailableField from './UnavailableField';

interface FieldFrameProps {
  label?: string;
  /** Set while the field is shown and has reported what it reports by itself. */
  isShown?: RefObject<boolean>;
  children: ReactNode;
}

/** Holds one field: while it loads, or if it can't show its value, the form around it stays. */
export class FieldFrame extends Component<FieldFrameProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    // Reported like any other crash, but later: a handler that throws must not take the form with it.
    setTimeout(() => ErrorUtils.getGlobalHandler()(error, false));
  }

  render() {
    const { label, isShown, children } = this.props;
    if (this.state.hasFailed) return <UnavailableField label={label} />;
    return <WhenAtHand isShown={isShown}>{children}</WhenAtHand>;
  }
}

function WhenAtHand({ isShown, children }: Pick<FieldFrameProps, 'isShown' | 'children'>) {
  const isAtHand = useAtHand(isValidElement(children) ? children.type : undefined);
  if (!isAtHand) return <View style={styles.loading} />;
  return (
    <>
      {children}
      {isShown && <Shown mark={isShown} />}
    </>
  );
}

/** Stands after the field, so that its effect runs after the field's own. */
function Shown({ mark }: { mark: RefObject<boolean> }) {
  useEffect(() => {
    mark.current = true;
    return () => {
      mark.current = false;
    };
  }, [mark]);
  return null;
}

const styles = StyleSheet.create({ loading: { height: 54 } });
