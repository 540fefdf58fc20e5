import Building from 'lucide-react-native/icons/building';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SupplierProfile } from '~/services/Procurement/supplier';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { dial } from '~/utils/dial';

/** A supplier's company profile. */
export default function SupplierDetail({ route: { params } }: ScreenProps<'SupplierDetail'>) {
  const { supplier } = useStores();
  const {
    data: profile,
    loading,
    reload,
  } = useLoaded(() => supplier.getSupplierDetail(params.supplierId), params.supplierId);
  if (!profile) return <LoadState loading={loading} onRefresh={reload} />;
  if (isEmptyRecord(profile)) return <GoneView />;

  const { supplierName, creditCode, contactInfo, address } = profile;
  const facts = [
    ['社会信用代码：', creditCode],
    ['企业电话：', contactInfo?.contactPhone],
    ['企业法人：', contactInfo?.contactUser],
    ['所在地区：', [address?.provinceName, address?.cityName].filter(Boolean).join('/')],
  ];
  return (
    <>
      <ScrollView style={styles.page}>
        <Row style={styles.head}>
          <View style={styles.logo}>
            <Building size={32} color={primaryColor} />
          </View>
          <View style={styles.facts}>
            <Text style={styles.name}>{supplierName}</Text>
            {facts.map(([label, value]) => (
              <Text key={label} style={styles.fact}>{`${label}${value ?? ''}`}</Text>
            ))}
          </View>
        </Row>
        <SectionGap />
        {aboutOf(profile).map(([title, content]) => (
          <View key={title} style={styles.item}>
            <Text bold>{title}</Text>
            <Text style={styles.content}>{content}</Text>
          </View>
        ))}
      </ScrollView>
      <FooterButton text="联系该公司" onPress={() => dial(contactInfo?.contactPhone)} />
    </>
  );
}

const namesOf = (list: SupplierProfile['mainProduct']) => (list ?? []).flatMap(({ name }) => name || []).join('、');

const aboutOf = ({ mainIndustry, mainProduct, introduce }: SupplierProfile) => [
  ['主营行业', namesOf(mainIndustry)],
  ['主营产品', namesOf(mainProduct)],
  ['企业介绍', introduce || '暂无'],
];

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  head: { alignItems: 'flex-start', gap: spaces.edge, padding: spaces.m },
  logo: { padding: spaces.edge, borderRadius: 8, backgroundColor: containerBackgroundColor },
  facts: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  fact: { fontSize: fontSizes.note, color: grayTextColor },
  item: { gap: spaces.s, paddingHorizontal: spaces.m, paddingTop: spaces.m },
  content: { fontSize: fontSizes.body, lineHeight: 22, color: grayTextColor },
});
