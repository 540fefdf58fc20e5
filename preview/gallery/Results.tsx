import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import { LabelValueList } from '~/components/layout/LabelValueList';
import { BarChartView } from '~/components/media/BarChartView';
import { ResultPage } from '~/components/states/ResultPage';
import { navigate } from '~/navigation/navigate';
import { Toast } from '~/utils/feedback';
import { Demo, DemoButton, DemoPage } from './Demo';
import { MaterialRow } from './MaterialRow';
import { type Material, materials } from './rows';

const amounts = [
  { label: '合同金额', value: '¥ 12,860,000.00', type: 1 },
  { label: '累计已付款', value: '¥ 8,120,400.50', type: 1 },
  { label: '本次申请付款后剩余应付金额（含质保金）', value: '¥ 4,739,599.50', type: 1, color: '#FF3b30' },
  { label: '扣款', value: '', type: 1 },
];

const bars = ['1月', '2月', '3月', '4月', '5月', '6月', '7月', '8月'].map((time, i) => ({
  time,
  value: 20 + ((i * 37) % 60),
  color: i === 7 ? '#EF8839' : '#3A79EF',
}));

export default function Results() {
  const [visible, setVisible] = useState(false);
  const showMore = (isCard: boolean) =>
    navigate('SeeMoreWorkerInfoList', {
      data: materials.slice(0, 30),
      title: '领用记录',
      renderContentItem: (material: Material) => <MaterialRow material={material} />,
      isCard,
    });
  return (
    <DemoPage>
      <Demo title="ResultPage">
        <View style={styles.page}>
          <ResultPage
            title="采购单已提交"
            info="供应商接单后会通知你"
            onCancel={() => Toast.show('知道了')}
            onOk={() => Toast.show('查看详情')}
          />
        </View>
      </Demo>
      <Demo title="LabelValueModal、LabelValueList">
        <DemoButton text="付款明细" onPress={() => setVisible(true)} />
        <LabelValueList items={amounts} />
        <LabelValueModal visible={visible} title="付款明细" data={amounts} onClose={() => setVisible(false)} />
      </Demo>
      <Demo title="BarChartView">
        <BarChartView paragram={{ data: bars, showNum: 6, barWidth: 0.5, barTextFont: 16 }} />
      </Demo>
      <Demo title="查看更多">
        <DemoButton text="各占一张卡片" onPress={() => showMore(true)} />
        <DemoButton text="同在一张卡片" onPress={() => showMore(false)} />
      </Demo>
    </DemoPage>
  );
}

const styles = StyleSheet.create({ page: { height: 480 } });
