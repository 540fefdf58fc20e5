import { useState } from 'react';
import { View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { PaymentSearchHeader } from '~/components/search/PaymentSearchHeader';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { SearchHeader } from '~/components/search/SearchHeader';
import { SearchInput } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import { Toast } from '~/utils/feedback';
import { Demo, DemoPage } from './Demo';

const pagesOf = (...headings: string[]) =>
  headings.map((heading) => ({ heading, content: <Text style={{ padding: 16 }}>{`${heading}的内容`}</Text> }));
const say = (text: string) => Toast.show(text || '（空）');

export default function Inputs() {
  const [count, setCount] = useState(3);
  return (
    <DemoPage>
      <Demo title="AppTextInput">
        <AppTextInput placeholder="请输入班组名称" />
      </Demo>
      <Demo title="SearchInput：34 高与 40 高">
        <SearchInput placeholder="搜索材料名称" onSubmitEditing={(event) => say(event.nativeEvent.text)} />
        <View style={{ height: 12 }} />
        <SearchInput placeholder="搜索发票号码" height={40} backgroundColor="white" />
      </Demo>
      <Demo title="SearchButtonBar：平常、深色、圆角">
        <SearchButtonBar white text="搜索同事" onPress={() => say('打开搜索')} />
        <SearchButtonBar dark radius text="请输入材料名称" onPress={() => say('打开搜索')} />
        <SearchButtonBar white defaultValue="热轧带肋钢筋 HRB400E Φ25 九米定尺 抗震" onPress={() => say('打开搜索')} />
      </Demo>
      <Demo title="SearchHeader">
        <SearchHeader value="张" onSubmit={say} onCancel={() => say('取消')} />
      </Demo>
      <Demo title="PaymentSearchHeader">
        <PaymentSearchHeader placeholder="搜索供应商" onSubmit={say} onCancel={() => say('取消')} />
      </Demo>
      <Demo title="TabView 与 UnderlineTabBar">
        <View style={{ height: 100 }}>
          <TabView pages={pagesOf('待采购', '已采购', '已作废')} />
        </View>
      </Demo>
      <Demo title="main：大标题；右侧可放按钮，随数据更新">
        <View style={{ height: 100 }}>
          <TabView
            pages={pagesOf('未读', '已读')}
            onChangeTab={({ i }) => setCount(i)}
            renderTabBar={(bar) => (
              <UnderlineTabBar {...bar} main renderRight={() => <Text>{`第 ${count + 1} 页`}</Text>} />
            )}
          />
        </View>
      </Demo>
      <Demo title="itemWidth：固定宽度">
        <View style={{ height: 100 }}>
          <TabView
            locked
            pages={pagesOf('本月', '上月')}
            renderTabBar={(bar) => (
              <UnderlineTabBar {...bar} itemWidth={100} underlineWidth={28} renderRight={() => <Text>筛选</Text>} />
            )}
          />
        </View>
      </Demo>
      <Demo title="isLeft：从左排开，长标题缩短">
        <View style={{ height: 100 }}>
          <TabView
            pages={pagesOf('全部', '工程记录', '安全', '质量检查')}
            renderTabBar={(bar) => <UnderlineTabBar {...bar} isLeft hideBorder underlineWidth={20} />}
          />
        </View>
        <View style={{ height: 100 }}>
          <TabView
            pages={pagesOf('全部', '二号楼地下室底板混凝土浇筑', '安全', '质量检查')}
            renderTabBar={(bar) => <UnderlineTabBar {...bar} isLeft />}
          />
        </View>
      </Demo>
    </DemoPage>
  );
}
