import { StyleSheet, View } from 'react-native';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { ThinLine } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { fontSizes, spaces } from '~/theme/sizes';

interface OverQuantityRulesPopupProps {
  visible: boolean;
  onClose: () => void;
}

/** Tells what the notes under a quantity mean. */
export const OverQuantityRulesPopup = ({ visible, onClose }: OverQuantityRulesPopupProps) => (
  <SheetPopWindow isVisible={visible} dismissCallBack={onClose}>
    <HeaderWithCancelTitle title="超量计算规则" dismissCallBack={onClose} />
    <ThinLine />
    <View style={styles.rules}>
      {rules.map(([name, text]) => (
        <Text key={name} style={styles.rule}>
          <Text bold>{name}</Text>
          {text}
        </Text>
      ))}
    </View>
  </SheetPopWindow>
);

const rules = [
  ['超预算：', '指本环节该材料的累计量超过了预算量。'],
  ['超合同：', '指本环节该材料的累计量超过了当前供应商的合同签订量。'],
];

const styles = StyleSheet.create({
  rules: { padding: spaces.m, gap: spaces.edge },
  rule: { fontSize: fontSizes.body, lineHeight: 22 },
});
