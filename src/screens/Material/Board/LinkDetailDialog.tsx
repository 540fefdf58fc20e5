import Link from 'lucide-react-native/icons/link';
import { StyleSheet, View } from 'react-native';
import { CancelConfirmBar } from '~/components/controls/CancelConfirmBar';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { NamedMaterial, OutBudgetMaterialRow } from '~/services/Material/materialBoard';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { MaterialFacts } from './MaterialFacts';

interface LinkDetailDialogProps {
  visible: boolean;
  row: OutBudgetMaterialRow;
  onRelink: () => void;
  onClose: () => void;
}

/** What was decided about a material, and by whom. */
export const LinkDetailDialog = ({ visible, row, onRelink, onClose }: LinkDetailDialogProps) => (
  <DialogLayer visible={visible} onPressBackdrop={onClose} onRequestClose={onClose} onDismiss={onClose}>
    <View style={styles.card}>
      <View style={styles.content}>
        <Text style={styles.title}>关联明细</Text>
        <Block title="预算外材料" material={row} />
        {row.assMaterialMachine?.name ? (
          <>
            <Row style={styles.link}>
              <Link size={16} color={primaryColor} />
              <Text gray>关联到</Text>
            </Row>
            <Block title="预算材料" material={row.assMaterialMachine} />
          </>
        ) : null}
        <Text gray>关联人: {row.modifierName || '-'}</Text>
      </View>
      <CancelConfirmBar leftText="重新关联" rightText="取消" onLeft={onRelink} onRight={onClose} />
    </View>
  </DialogLayer>
);

const Block = ({ title, material }: { title: string; material: NamedMaterial }) => (
  <View style={styles.block}>
    <Text note>{title}</Text>
    <MaterialFacts {...material} />
  </View>
);

const styles = StyleSheet.create({
  card: { width: 300, borderRadius: 8, overflow: 'hidden', backgroundColor: whiteColor },
  content: { padding: spaces.m, paddingBottom: 0, gap: spaces.edge },
  title: { fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  block: { padding: spaces.edge, gap: spaces.xs, borderRadius: 4, backgroundColor: '#F6F6F6' },
  link: { alignItems: 'center', justifyContent: 'center', gap: spaces.xs },
});
