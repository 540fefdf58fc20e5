import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { consoleHost, copyConsoleHost } from '~/utils/consoleAddress';
import { Toast } from '~/utils/feedback';

export default function ContractTemplateUpload() {
  return (
    <View style={styles.card}>
      <Row style={styles.line}>
        <View style={styles.rule} />
        <Text style={styles.title}>上传公司内部合同模板</Text>
        <View style={styles.rule} />
      </Row>
      <Row style={styles.line}>
        <Text style={[styles.step, styles.fill]} selectable>{`1、电脑访问Vorrim操作后台${consoleHost}`}</Text>
        <Button
          transparent
          onPress={async () => Toast.show((await copyConsoleHost()) ? '后台链接复制成功' : '复制失败，请手动输入链接')}
        >
          复制
        </Button>
      </Row>
      <Text style={styles.step}>2、访问「资料管理」板块，找到「合同模块」文件夹</Text>
      <Text style={styles.step}>3、在「合同模块」-「公司合同模块」文件夹内上传合同模块文件，支持doc、PDF文件格式</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 20,
    margin: 12,
    paddingHorizontal: 16,
    paddingVertical: 24,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  line: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  rule: { width: 32, height: 1, backgroundColor: '#CCC' },
  title: { fontSize: 17, fontWeight: 'bold' },
  step: { fontSize: 15, lineHeight: 22 },
  fill: { flex: 1 },
});
