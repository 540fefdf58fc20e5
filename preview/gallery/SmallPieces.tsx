import { useState } from 'react';
import { View } from 'react-native';
import { BottomBlockButton } from '~/components/controls/BottomBlockButton';
import { Button } from '~/components/controls/Button';
import { SwitchToggle } from '~/components/controls/SwitchToggle';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { DashedDivider, DashLine, Divider, SectionGap, Spacer, ThinLine } from '~/components/layout/Dividers';
import { BorderedFrame, horizontalContainer, SideBorderFrame, TableBox } from '~/components/layout/Frames';
import { LabelValueRow } from '~/components/layout/LabelValueRow';
import { Row } from '~/components/layout/Row';
import { TitleContentRow } from '~/components/layout/TitleContentRow';
import { LoadingOverlay } from '~/components/states/LoadingOverlay';
import { TwoLineDateCell } from '~/components/table/TwoLineDateCell';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { DayBadge } from '~/components/text/DayBadge';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import { Toast } from '~/utils/feedback';
import { Demo, DemoPage } from './Demo';

const longName = '滨江新区保障性住房及配套幼儿园、社区服务中心工程总承包项目二标段（含地下车库及室外管网）';

export default function SmallPieces() {
  const [on, setOn] = useState(true);
  return (
    <DemoPage>
      <Demo title="Button">
        <Row style={{ gap: 8, flexWrap: 'wrap' }}>
          <Button onPress={() => Toast.show('已按下')}>保存</Button>
          <Button bordered>继续添加</Button>
          <Button light>重置</Button>
          <Button transparent>查看更多</Button>
          <Button disabled>不可用</Button>
        </Row>
      </Demo>
      <Demo title="BottomBlockButton">
        <BottomBlockButton text="添加机械" onPress={() => Toast.show('已按下')} />
        <BottomBlockButton text="还有必填项" isClick={false} onPress={() => Toast.show('请先填写名称')} />
        <BottomBlockButton white text="添加供应商" />
      </Demo>
      <Demo title="TwoButtonBar">
        <TwoButtonBar onRight={() => Toast.show('已确认')} />
        <TwoButtonBar leftText="重置" rightText="确定" leftProps={{ bordered: false, primary: false, light: true }} />
      </Demo>
      <Demo title="DayBadge">
        <Row style={{ gap: 16 }}>
          <DayBadge props={{ days: 12 }} />
          <DayBadge props={{ days: 128, isOvertimeStatus: true }} />
          <DayBadge />
        </Row>
      </Demo>
      <Demo title="SwitchToggle">
        <Row style={{ gap: 16 }}>
          <SwitchToggle value={on} onValueChange={setOn} accessibilityLabel="提醒" />
          <SwitchToggle value={!on} onValueChange={(value) => setOn(!value)} accessibilityLabel="免打扰" />
          <SwitchToggle value disabled />
          <SwitchToggle disabled />
        </Row>
      </Demo>
      <Demo title="ColorLabelTag">
        <Row style={{ alignItems: 'center' }}>
          <Text>PVC 排水管</Text>
          <ColorLabelTag labelText="预算外" color="#EF8839" style={{ marginLeft: 6 }} />
          <ColorLabelTag labelText="已询价" color="#3A79EF" />
        </Row>
      </Demo>
      <Demo title="HighlightText">
        <HighlightText name="PVC管材" search="pvc" />
        <HighlightText name="钢筋（螺纹钢筋 HRB400）" search="钢筋" />
        <HighlightText name={longName} search="社区" />
        <HighlightText name={longName} search="没有这个词" numberOfLines={1} />
      </Demo>
      <Demo title="TwoLineDateCell">
        <Row style={{ gap: 24 }}>
          <TwoLineDateCell date="2025-03-18" />
          <TwoLineDateCell date={null} />
        </Row>
      </Demo>
      <Demo title="LabelValueRow">
        <LabelValueRow item={{ label: '叫料人', value: '张建国' }} />
        <LabelValueRow item={{ label: '项目', value: longName }} />
        <LabelValueRow item={{ label: '进场时间', value: '2025-03-18' }} isShowLine={false} />
      </Demo>
      <Demo title="TitleContentRow">
        <TitleContentRow title="仓库" content="一号仓库" isShowStar />
        <Spacer />
        <TitleContentRow title="所属项目名称" content={longName} contentStyle={{ color: '#3A79EF' }} />
      </Demo>
      <Demo title="SectionGap、Divider、ThinLine、DashedDivider、DashLine、Spacer">
        <SectionGap />
        <Spacer />
        <Divider />
        <Spacer />
        <ThinLine />
        <Spacer />
        <DashedDivider />
        <Spacer />
        <DashLine />
        <Spacer />
        <DashLine len={12} dashColor="#3A79EF" />
      </Demo>
      <Demo title="TableBox、BorderedFrame、SideBorderFrame">
        <Divider style={{ backgroundColor: '#666', width: 'auto', marginHorizontal: 6 }} />
        <TableBox>
          {['钢筋', '水泥'].map((name, i) => (
            <View key={name} style={horizontalContainer}>
              <SideBorderFrame rightBottom={i === 0} right={i === 1} style={{ flex: 1, padding: 8, borderWidth: 0.5 }}>
                <Text>{name}</Text>
              </SideBorderFrame>
              <SideBorderFrame bottom={i === 0} style={{ flex: 1, padding: 8, borderWidth: 0.5 }}>
                <Text>12.5 吨</Text>
              </SideBorderFrame>
            </View>
          ))}
        </TableBox>
        <Spacer />
        <BorderedFrame style={{ padding: 8 }}>
          <Text>四边有线</Text>
        </BorderedFrame>
      </Demo>
      <Demo title="LoadingOverlay">
        <View style={{ height: 80 }}>
          <Text>已到货 3 批，剩余 2 批</Text>
          <LoadingOverlay loading />
        </View>
      </Demo>
    </DemoPage>
  );
}
