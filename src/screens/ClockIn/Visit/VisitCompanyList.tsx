/*
 * Searches companies while a name is being typed and hands the chosen one to the onSelect of the
 * route, then goes back. The hits live in the visit store and the typed text in the screen, so the
 * row that offers the typed name doesn't wait for an answer. The component has to be an observer,
 * or new hits in the store wouldn't render it again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { SearchHeader } from '~/components/search/SearchHeader';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { VisitCompany } from '~/services/ClockIn/visit';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';

/** Finds the visited company, or takes the name as it was typed. */
export default observer(function VisitCompanyList({ navigation, route }: ScreenProps<'VisitCompanyList'>) {
  const { visitStore } = useStores();
  const [typed, setTyped] = useState('');
  // The store outlives this screen, so the hits of an earlier search are dropped as it opens.
  useEffect(() => visitStore.forgetCompanies(), [visitStore]);

  const choose = (company: VisitCompany) => {
    // A second press while the screen is already leaving would report another company and go back
    // once more; once the focus is lost, it does nothing.
    if (!navigation.isFocused()) return;
    route.params.onSelect(company);
    onBack(navigation);
  };

  // Submitting an empty name hands over an empty company, which the visit form turns into an empty
  // name, id and address. Taps are let through to the rows while the keyboard is open, where a
  // first tap would otherwise just close it.
  return (
    <View style={styles.page}>
      <SearchHeader
        placeholder="请输入公司名进行搜索"
        onChangeText={(text) => {
          setTyped(text);
          quietly(visitStore.searchCompany(text));
        }}
        onSubmit={(name) => choose(name ? { name } : {})}
        onCancel={() => onBack(navigation)}
      />
      <FlatList
        data={visitStore.serachCompanyList}
        keyExtractor={({ id }, i) => id ?? String(i)}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          typed ? <CompanyRow name={`使用“${typed}”`} isPrimary onPress={() => choose({ name: typed })} /> : null
        }
        renderItem={({ item }) => <CompanyRow name={item.name || '-'} onPress={() => choose(item)} />}
      />
    </View>
  );
});

const CompanyRow = ({ name, isPrimary, onPress }: { name: string; isPrimary?: boolean; onPress: () => void }) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <Text style={[styles.name, isPrimary && styles.primary]}>{name}</Text>
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  row: {
    minHeight: touchSize + 4,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flex: 1, fontSize: fontSizes.body },
  primary: { color: primaryColor },
});
