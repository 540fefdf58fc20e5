import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import HardHat from 'lucide-react-native/icons/hard-hat';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useSaving } from '~/components/hooks/useSaving';
import { ThinLine } from '~/components/layout/Dividers';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MaterialDeleteModal } from '~/screens/Material/shared/MaterialDeleteModal';
import { useStores } from '~/stores/useStores';
import { grayColor, grayTextColor, normalColor, placeholderTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { isPositive } from '~/utils/amounts';
import { OutQuantityCard } from './OutQuantityCard';

/** How much of what was picked goes to which project. */
export default observer(function TailingSellRegisterCreate({
  route: { key, params },
}: ScreenProps<'TailingSellRegisterCreate'>) {
  const root = useStores();
  const { tailingStore } = root;
  const { cart } = tailingStore;
  const { type, onRefresh } = params;
  const save = useSaving();
  /** What the open question is about. */
  const [removing, setRemoving] = useState<string>();
  const keep = () => setRemoving(undefined);

  const submit = () => {
    // Another project may be in front by the time the person has answered, or the service.
    const { projectId } = root;
    const buyerProjectId = cart.buyerProjectInfo.projectId;
    return save({
      check() {
        if (!buyerProjectId) return '请选择收货项目';
        if (!cart.ids.length) return '请选择材料';
        if (!cart.selectedList.every(({ changeNumber }) => isPositive(changeNumber))) return '请完善出库数量';
      },
      question: '是否确认出库?',
      labels: { cancel: '再想想', confirm: '出库' },
      send: () => tailingStore.registerMaterial({ projectId, buyerProjectId: buyerProjectId as string }, cart),
      needsAnswer: true,
      onSaved() {
        cart.clearSelected();
        cart.clearBuyerProjectInfo();
        onRefresh?.();
      },
      next: (id) => replaceScreen(key, 'TailingSellAddResult', { type, id: id as string }),
    });
  };

  return (
    <>
      <FormScrollView contentContainerStyle={styles.page}>
        <ReceiverCard />
        <Row style={styles.heading}>
          <Text style={styles.count}>{`已选${cart.ids.length}种`}</Text>
          <TouchableOpacity
            style={styles.more}
            onPress={() => push('TailingSellRegister', { backType: type })}
            accessibilityRole="button"
          >
            <CirclePlus size={18} color={primaryColor} />
            <Text style={styles.moreText}>继续添加</Text>
          </TouchableOpacity>
        </Row>
        {cart.ids.map((id) => (
          <OutQuantityCard key={id} id={id} onRemove={setRemoving} />
        ))}
      </FormScrollView>
      <FooterButton text="确认出库" onPress={submit} />
      <MaterialDeleteModal
        visible={removing !== undefined}
        onClose={keep}
        onCancel={keep}
        onConfirm={() => {
          if (removing) cart.removeItem(removing);
          keep();
        }}
      />
    </>
  );
});

const ReceiverCard = observer(function ReceiverCard() {
  const { cart } = useStores().tailingStore;
  const { projectName, contactName, contactPhone, address } = cart.buyerProjectInfo;
  const choose = () => push('TailingProjectSelectList', { onSelect: (project) => cart.setBuyerProjectInfo(project) });
  return (
    <View style={styles.card}>
      <TouchableOpacity style={styles.receiver} onPress={choose} accessibilityRole="button">
        <HardHat size={20} color={primaryColor} />
        <Text style={styles.label}>收货方</Text>
        <Text style={[styles.project, !projectName && styles.placeholder]}>{projectName || '选择收货项目'}</Text>
        <ChevronRight size={20} color={grayColor} />
      </TouchableOpacity>
      {(contactName || address) && <ThinLine />}
      {contactName ? <Text style={styles.fact}>{`联系人: ${contactName} ${contactPhone ?? ''}`}</Text> : null}
      {address ? <Text style={styles.fact}>{`收货地址: ${address}`}</Text> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { padding: spaces.edge, gap: spaces.edge },
  card: { gap: spaces.s, padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  receiver: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  label: { fontSize: fontSizes.body, fontWeight: 'bold', color: normalColor },
  project: { flex: 1, fontSize: fontSizes.body, textAlign: 'right', color: normalColor },
  placeholder: { color: placeholderTextColor },
  fact: { fontSize: fontSizes.note, color: grayTextColor },
  heading: { alignItems: 'center', justifyContent: 'space-between' },
  count: { fontSize: fontSizes.body, fontWeight: 'bold', color: normalColor },
  more: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  moreText: { fontSize: fontSizes.body, color: primaryColor },
});
