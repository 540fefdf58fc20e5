import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Spacer } from '~/components/layout/Dividers';
import { SectionCard } from '~/components/layout/SectionCard';
import { handlePreviewImage } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import type { ProjectProfile } from '~/services/Organization/project';
import { grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

const rows: readonly [label: string, field: Exclude<keyof ProjectProfile, 'unitsVOS'>][] = [
  ['所属企业', 'companyName'],
  ['信用代码', 'businessLicenseNo'],
  ['项目类型', 'projectTypeName'],
  ['经营类型', 'managementTypeName'],
  ['项目状态', 'stageName'],
  ['合同造价', 'contractCostText'],
  ['项目地址', 'projectAddress'],
  ['施工许可证号', 'constructLicenseNo'],
  ['项目开始日', 'startDate'],
  ['项目结束日', 'finishDate'],
  ['项目负责人', 'projectLeader'],
  ['负责人电话', 'leaderPhone'],
];

export function ProfileCard({ profile }: { profile: ProjectProfile }) {
  const { width } = useWindowDimensions();
  const showLicense = () => handlePreviewImage([{ url: profile.constructLicenseUrl ?? '' }]);
  return (
    <SectionCard hasTitle label="基本信息">
      <Text style={styles.name}>{profile.name}</Text>
      {rows.map(([label, field]) => (
        <View key={field} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <View style={[styles.values, { maxWidth: width - 150 }]}>
            <Text style={styles.value}>{profile[field] || '-'}</Text>
            {field === 'constructLicenseNo' && (
              <TouchableOpacity hitSlop={11} onPress={showLicense} accessibilityRole="link">
                <Text style={styles.link}>(查看图片)</Text>
              </TouchableOpacity>
            )}
            {field === 'contractCostText' && profile.contractCostChinese ? (
              <Text style={styles.words}>{profile.contractCostChinese}</Text>
            ) : null}
          </View>
        </View>
      ))}
      <Spacer height={spaces.edge} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  name: { paddingVertical: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold', color: primaryColor },
  row: { flexDirection: 'row', paddingVertical: 6 },
  label: { width: 104, fontSize: fontSizes.body, lineHeight: 22, color: grayTextColor },
  values: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spaces.s },
  value: { fontSize: fontSizes.body, lineHeight: 22 },
  words: { width: '100%', fontSize: fontSizes.small, lineHeight: 18, color: grayTextColor },
  link: { fontSize: fontSizes.body, lineHeight: 22, color: primaryColor },
});
