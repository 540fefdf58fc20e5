import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { BottomSelectModal } from '~/components/pickers/BottomSelectModal';
import { SelectListSheet } from '~/components/pickers/SelectListSheet';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import { PagedListStore, type PageQuery } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import type { SearchListParams } from '~/screens/Common/Search/routes';
import { Toast } from '~/utils/feedback';
import { CONTRACTCACHEKEY, PAYMENTREQUESTSELECTLISTCACHEKEY } from '~/utils/searchHistory';
import { people } from '../service/data/people';
import { Demo, DemoButton, DemoPage } from './Demo';

interface Contract {
  id: string;
  name: string;
}

const works = ['钢筋', '混凝土', '脚手架', '防水', '幕墙', '给排水', '消防', '电梯'];
const contracts: Contract[] = Array.from({ length: 96 }, (_, i) => ({
  id: `ht${i + 1}`,
  name: `${works[i % works.length]}工程分包合同 ${String(i + 1).padStart(3, '0')}号`,
}));

async function findContracts({ name = '', current, size }: PageQuery) {
  await new Promise((resolve) => setTimeout(resolve, 400));
  const found = contracts.filter((contract) => contract.name.includes(String(name)));
  const start = (Number(current) - 1) * Number(size);
  return { records: found.slice(start, start + Number(size)), total: found.length, current };
}

const renderItem: SearchListParams<{ name?: string; userName?: string }>['renderItem'] = ({ item }, text, press) => {
  const name = item.name ?? item.userName ?? '';
  return (
    <TouchableOpacity style={styles.row} onPress={press(() => Toast.show(`选了${name}`))} accessibilityRole="button">
      <HighlightText name={name} search={text} />
    </TouchableOpacity>
  );
};

const teams = ['钢筋一班', '木工二班', '架子工班', '水电班'].map((name, i) => ({ id: `t${i + 1}`, name }));

export default function Search() {
  const [store] = useState(() => new PagedListStore<Contract>(findContracts));
  const [team, setTeam] = useState('全部班组');
  const [unit, setUnit] = useState('天');
  return (
    <DemoPage>
      <Demo title="SearchEntryBar：在已有的人员中查找">
        <SearchEntryBar
          text="搜索同事"
          data={people}
          rowKey="userId"
          filterFuc={(person, text) => person.userName.includes(text)}
          renderItem={renderItem}
          btnTxt="只看星标"
          onBtnPress={() => Toast.show('只看星标')}
        />
      </Demo>
      <Demo title="SearchEntryBar：向服务查询，保留搜索历史">
        <SearchEntryBar
          dark
          radius
          text="请输入合同名称"
          remote
          store={store}
          searchKey="name"
          cacheKey={CONTRACTCACHEKEY}
          renderItem={renderItem}
        />
      </Demo>
      <Demo title="SearchPaymentList：可以连续选择">
        <DemoButton
          text="打开付款搜索"
          onPress={() =>
            navigate('SearchPaymentList', {
              remote: true,
              store,
              searchKey: 'name',
              placeholder: '请输入合同名称',
              cacheKey: PAYMENTREQUESTSELECTLISTCACHEKEY,
              renderItem,
            })
          }
        />
      </Demo>
      <Demo title="SelectListSheet">
        <SelectListSheet
          title="选择班组"
          data={teams}
          hasAll
          allTitle="全部班组"
          onSelect={(chosen) => setTeam(chosen.$all ? '全部班组' : chosen.name)}
        >
          <Text style={styles.trigger}>{team}</Text>
        </SelectListSheet>
      </Demo>
      <Demo title="BottomSelectModal">
        <BottomSelectModal<string>
          title="选择单位"
          height={200}
          defaultValue={unit}
          onSelect={setUnit}
          renderOverlay={(select, selected) =>
            ['天', '小时'].map((one) => (
              <DemoButton key={one} text={one === selected ? `${one}（当前）` : one} onPress={() => select(one)} />
            ))
          }
        >
          <Text style={styles.trigger}>{`按${unit}计`}</Text>
        </BottomSelectModal>
      </Demo>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 16 },
  trigger: { lineHeight: 44 },
});
