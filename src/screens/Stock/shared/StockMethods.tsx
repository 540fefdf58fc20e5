import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import PackagePlus from 'lucide-react-native/icons/package-plus';
import PackageX from 'lucide-react-native/icons/package-x';
import Undo from 'lucide-react-native/icons/undo-2';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { containerBackgroundColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { kindsOfWay, type StockKind, type StockWay, selectionRouteOf } from './kinds';
import { StockCard } from './StockCard';

const icons = {
  ReceivingIn: ClipboardList,
  DirectIn: PackagePlus,
  ReturnIn: Undo,
  TransferIn: ArrowLeftRight,
  ReceivingOut: ClipboardList,
  TransferOut: ArrowLeftRight,
  WastageOut: PackageX,
  ReturnOut: Undo,
};

/** Wastage and returns to the supplier start at the chooser only. */
const rare = ['WastageOut', 'ReturnOut'];

interface StockMethodCardsProps {
  way: StockWay;
  /** Shows the everyday kinds alone. */
  isShort?: boolean;
  onStart?: () => void;
}

/** The kinds of one direction; each starts an empty document. */
export function StockMethodCards({ way, isShort, onStart }: StockMethodCardsProps) {
  const start = (kind: StockKind) => {
    onStart?.();
    push(selectionRouteOf(kind), {});
  };
  const kinds = kindsOfWay(way).filter(({ name }) => !isShort || !rare.includes(name));
  return kinds.map((kind) => (
    <StockCard
      key={kind.name}
      icon={icons[kind.name]}
      title={kind.title}
      notes={[kind.desc]}
      onPress={() => start(kind)}
    />
  ));
}

export const StockMethodModal = ({
  way,
  visible,
  onClose,
}: {
  way: StockWay;
  visible: boolean;
  onClose: () => void;
}) => (
  <DialogLayer visible={visible} onPressBackdrop={onClose} onRequestClose={onClose} onDismiss={onClose}>
    <View style={styles.panel}>
      <Text style={styles.title}>{`选择${way.word}方式`}</Text>
      <Text style={styles.note}>{`请选择以下任意一种方式进行${way.word}`}</Text>
      <StockMethodCards isShort way={way} onStart={onClose} />
      <Button transparent block onPress={onClose}>
        取消
      </Button>
    </View>
  </DialogLayer>
);

const styles = StyleSheet.create({
  title: { fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  note: { marginTop: spaces.xs, fontSize: fontSizes.note, color: noteColor, textAlign: 'center' },
  panel: { width: '88%', paddingTop: spaces.m, borderRadius: 8, backgroundColor: containerBackgroundColor },
});
