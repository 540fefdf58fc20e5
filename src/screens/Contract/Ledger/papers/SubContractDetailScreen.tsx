import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { Row } from '~/components/layout/Row';
import { pressPreview } from '~/components/media/previews';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord } from '~/components/states/LoadState';
import { withLoading } from '~/components/states/withLoading';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import {
  brightBlueColor,
  dangerColor,
  dividerColor,
  grayColor,
  grayTextColor,
  primaryColor,
  successColor,
  warningColor,
  whiteColor,
} from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import type { UploadedFile } from '~/utils/files';
import { CollapsibleInfoSection } from './CollapsibleInfoSection';
import { ContractInfoSections } from './sections';

const stamps: Record<number, [text: string, color: string]> = {
  1: ['已签署', successColor],
  2: ['已替换', grayColor],
  3: ['送审中', warningColor],
  4: ['已结算', primaryColor],
  5: ['已中止', grayColor],
  6: ['已作废', dangerColor],
};

type Props = ScreenProps<'SubContractDetail'>;

export default withLoading(
  ({ contractStore }) => contractStore.contractSubDetailLoading,
  ({ contractStore }, { route }: Props) => contractStore.fetchSubContractDetail({ id: route.params.id }),
)(
  observer(function SubContractDetailScreen({ route }: Props) {
    const contract = useStores().contractStore.subContractDetail;
    const files = contract.contractAccessoryList ?? [];
    const [isOpen, setOpen] = useState(false);
    useHeaderButton('查看附件', () => (files.length ? setOpen(true) : Toast.show('当前合同没有附件')), {
      color: brightBlueColor,
    });

    if (isEmptyRecord(contract)) return <GoneView />;
    const [stamp, color] = stamps[contract.status ?? 6] ?? stamps[6];
    return (
      <ScrollView>
        <View style={styles.header}>
          <View style={[styles.stamp, { borderColor: color }]}>
            <Text style={[styles.category, { color }]}>{stamp}</Text>
          </View>
          <Text style={styles.category}>{contract.categoryText}</Text>
          <Text style={styles.number}>{contract.contractNumber}</Text>
        </View>
        {ContractInfoSections(contract, route.params.isApprovalDetail)
          .filter(({ items }) => items.length)
          .map((section) => (
            <CollapsibleInfoSection key={section.title} {...section} />
          ))}
        <AttachmentSheet files={files} isOpen={isOpen} onClose={() => setOpen(false)} />
      </ScrollView>
    );
  }),
);

function AttachmentSheet({
  files,
  isOpen,
  onClose,
}: {
  files: readonly UploadedFile[];
  isOpen: boolean;
  onClose: () => void;
}) {
  const view = (file: UploadedFile) => {
    pressPreview(files, file);
    onClose();
  };
  return (
    <SheetPopWindow isVisible={isOpen} dismissCallBack={onClose}>
      <SheetRow text="合同附件查看" action="关闭" onPress={onClose} />
      <ScrollView style={styles.files}>
        {files.map((file, index) => (
          <SheetRow key={index} text={file.name} action="查看" onPress={() => view(file)} />
        ))}
      </ScrollView>
    </SheetPopWindow>
  );
}

const SheetRow = ({ text, action, onPress }: { text: string; action: string; onPress: () => void }) => (
  <Row style={styles.row}>
    <Text style={styles.file} numberOfLines={1} ellipsizeMode="middle">
      {text}
    </Text>
    <Button transparent onPress={onPress} style={styles.action} textStyle={styles.actionText}>
      {action}
    </Button>
  </Row>
);

const styles = StyleSheet.create({
  header: {
    overflow: 'hidden',
    justifyContent: 'center',
    gap: 4,
    height: 84,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
    backgroundColor: whiteColor,
  },
  category: { fontSize: 18, fontWeight: 'bold' },
  number: { fontSize: 12, color: grayTextColor },
  stamp: {
    position: 'absolute',
    top: -10,
    right: -4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 88,
    height: 88,
    borderWidth: 3,
    borderRadius: 44,
    opacity: 0.6,
    transform: [{ rotate: '-20deg' }],
  },
  files: { maxHeight: 364 },
  row: { alignItems: 'center', height: 52, paddingLeft: 16, borderBottomWidth: 1, borderColor: dividerColor },
  file: { flex: 1, fontSize: 15, fontWeight: 'bold' },
  action: { alignSelf: 'center' },
  actionText: { color: '#1A84FF' },
});
