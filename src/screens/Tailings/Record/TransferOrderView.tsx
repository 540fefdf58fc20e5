import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Truck from 'lucide-react-native/icons/truck';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { Text } from '~/components/text/Text';
import { TailingRow } from '~/screens/Tailings/shared/TailingRow';
import type { TransferOrder } from '~/services/Tailings/tailing';
import { grayTextColor, newBackgroundColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { dial } from '~/utils/dial';
import { confirm } from '~/utils/feedback';
import { TailingPictureViewer } from './TailingPictureViewer';
import type { stateOf } from './transferStates';

const lorryColors = { waiting: '#FFAA1D', arrived: '#09A857', revoked: '#9E9E9E' };

interface TransferOrderViewProps extends ReturnType<typeof stateOf> {
  order: TransferOrder;
}

/** An order to read: how far it is, whom to call at the other end, and what it holds. */
export function TransferOrderView({ order, lorry, side, canComplain }: TransferOrderViewProps) {
  const { stateText, inOutTime, contactName, contactPhone, address, number, tailingsInoutInfoVOS } = order;
  const complain = () =>
    confirm('请联系出库方修改', '调拨单有误？', { cancel: '我再想想', confirm: '拨打电话' }).then(
      () => dial(contactPhone),
      () => {},
    );
  return (
    <PrimaryBox childrenStyle={styles.sheet}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={[styles.card, styles.state]}>
          <View style={[styles.lorry, { backgroundColor: `${lorryColors[lorry]}1A` }]}>
            <Truck size={36} color={lorryColors[lorry]} strokeWidth={1.5} />
          </View>
          <View style={styles.facts}>
            <Text style={styles.title}>{`调拨状态：${stateText || '-'}`}</Text>
            <Text style={styles.note}>{`${formatDate(inOutTime) || '-'}`}</Text>
          </View>
        </View>

        <View style={styles.card}>
          <Text style={styles.title}>{`${side}方信息`}</Text>
          <Fact label="联系人：">{contactName}</Fact>
          <Fact label="手机号：">{contactPhone}</Fact>
          <Fact label={`${side}地址：`}>{address}</Fact>
        </View>

        <View style={styles.card}>
          <Text style={styles.title}>{`调拨材料: ${number ?? '-'}种`}</Text>
          {tailingsInoutInfoVOS?.map((line) => (
            <View key={line.id}>
              <Divider />
              <TailingRow item={line} photo={<TailingPictureViewer picList={line.photoUrl} />} style={styles.line} />
            </View>
          ))}
        </View>

        {canComplain && (
          <TouchableOpacity style={styles.complaint} onPress={complain} accessibilityRole="button">
            <CircleAlert size={16} color={primaryColor} />
            <Text style={styles.complaintText}>调拨单有误？</Text>
          </TouchableOpacity>
        )}
      </ScrollView>
    </PrimaryBox>
  );
}

const Fact = ({ label, children }: { label: string; children: ReactNode }) =>
  children ? (
    <Text style={styles.note}>
      {label}
      {children}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: newBackgroundColor },
  page: { gap: spaces.edge, padding: spaces.edge },
  card: { gap: spaces.s, padding: spaces.m, borderRadius: 8, backgroundColor: whiteColor },
  state: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  lorry: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 32 },
  facts: { flex: 1, gap: spaces.xs },
  title: { fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  note: { fontSize: fontSizes.body, color: grayTextColor },
  line: { paddingHorizontal: 0, paddingBottom: spaces.xs },
  complaint: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
  },
  complaintText: { fontSize: fontSizes.body, color: primaryColor },
});
