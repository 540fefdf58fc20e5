import { useIsFocused } from '@react-navigation/native';
import BellIcon from 'lucide-react-native/icons/bell';
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import SearchIcon from 'lucide-react-native/icons/search';
import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { UnreadBadge } from '~/components/text/UnreadBadge';
import { navigate } from '~/navigation/navigate';
import type { ShownCompany } from '~/screens/DataCenter/shared/useFocusedCompanyInfo';
import { CompanySwitchModal } from '~/screens/Workbench/Mine/shared/CompanySwitchModal';
import { useStores } from '~/stores/useStores';
import { normalColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { isSameId } from '~/utils/ids';
import { quietly } from '~/utils/quietly';

export interface CompanyHeaderActions {
  refresh: () => Promise<unknown>;
}

interface CompanyHeaderProps {
  /** Hears of every new current company, wherever it was chosen, once the tab is in front. */
  onChange: (company: ShownCompany) => void;
  hasSearch?: boolean;
  hasMessage?: boolean;
  actionRef?: Ref<CompanyHeaderActions>;
}

/** Heads the tabs of the company workspace: the current company, which opens the switch to another. */
export const CompanyHeader = observer(function CompanyHeader({
  onChange,
  hasSearch,
  hasMessage,
  actionRef,
}: CompanyHeaderProps) {
  const { mainStore, notificationStore } = useStores();
  const { companyInfo } = mainStore;
  const { companyId } = companyInfo;
  const isFocused = useIsFocused();
  const report = useStable(onChange);
  const [isSwitching, setSwitching] = useState(false);

  useLayoutEffect(() => {
    if (isFocused && companyInfo.companyId) report(companyInfo);
  }, [isFocused, companyInfo, report]);

  useEffect(() => {
    if (companyId && isFocused) quietly(mainStore.loadWhatIsMissing());
  }, [companyId, isFocused, mainStore]);

  useEffect(() => {
    if (companyId && hasMessage) quietly(notificationStore.getRedCount());
  }, [companyId, hasMessage, notificationStore]);

  useImperativeHandle(actionRef, () => ({
    refresh: () => Promise.all([mainStore.reloadWorkspace(), notificationStore.getRedCount()]),
  }));

  return (
    <SafeAreaView edges={['top']} style={styles.header}>
      <View style={styles.bar}>
        <TouchableOpacity
          style={styles.company}
          onPress={() => setSwitching(true)}
          accessibilityRole="button"
          accessibilityHint="切换公司"
        >
          <Text style={styles.name} numberOfLines={1}>
            {companyInfo.companyName || '选择公司'}
          </Text>
          <ChevronDownIcon size={18} color={normalColor} />
        </TouchableOpacity>
        {hasSearch && (
          <TouchableOpacity
            style={styles.button}
            onPress={() => navigate('WorkbenchSearch')}
            accessibilityRole="button"
            accessibilityLabel="搜索"
          >
            <SearchIcon size={22} color={normalColor} />
          </TouchableOpacity>
        )}
        {hasMessage && (
          <TouchableOpacity
            style={styles.button}
            onPress={() => navigate('CompanyMessageCenterPage')}
            accessibilityRole="button"
            accessibilityLabel="消息"
          >
            <BellIcon size={22} color={normalColor} />
            <UnreadBadge count={notificationStore.redCount} style={styles.unread} />
          </TouchableOpacity>
        )}
      </View>
      {isSwitching && <CompanySwitch onClose={() => setSwitching(false)} />}
    </SafeAreaView>
  );
});

const CompanySwitch = observer(function CompanySwitch({ onClose }: { onClose: () => void }) {
  const { mainStore } = useStores();
  const { loading, reload } = useLoaded(() => mainStore.fetchCompanyList());
  const { companyList, companyInfo } = mainStore;
  return (
    <CompanySwitchModal
      modalVisible
      value={companyList}
      id={companyInfo.companyId}
      footer={companyList.length ? undefined : <RetryLine loading={loading} onRetry={reload} />}
      onClose={onClose}
      onSelect={(company) => {
        onClose();
        if (!isSameId(company.id, companyInfo.companyId)) mainStore.switchCompany(company);
      }}
    />
  );
});

const styles = StyleSheet.create({
  header: { backgroundColor: whiteColor },
  bar: { height: 48, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 8 },
  company: { flex: 1, height: touchSize, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold' },
  button: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  unread: { position: 'absolute', top: 4, left: 22 },
});
