import Filter from 'lucide-react-native/icons/list-filter';
import Plus from 'lucide-react-native/icons/user-plus';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import wechat from '~/assets/wechat.png';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { BasePopWindow } from '~/components/dialogs/BasePopWindow';
import { BottomPopWindow } from '~/components/dialogs/BottomPopWindow';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { MoreActionSheet } from '~/components/dialogs/MoreActionSheet';
import { PopoverBubble } from '~/components/dialogs/PopoverBubble';
import { PopoverMenu, type PopoverMenuRef } from '~/components/dialogs/PopoverMenu';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { primaryColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { Demo, DemoButton, DemoPage } from './Demo';

const states = [
  { label: '全部', value: '' },
  { label: '审批中', value: 0 },
  { label: '已通过', value: 1 },
  { label: '已驳回', value: 2 },
];
const link = { color: primaryColor, paddingVertical: 12 };

export default function Popups() {
  const [open, setOpen] = useState('');
  const [state, setState] = useState('全部');
  const [bubbleTop, setBubbleTop] = useState(0);
  const hint = useRef<PopoverMenuRef>(null);
  const close = () => setOpen('');

  return (
    <DemoPage>
      <Demo title="PopoverMenu">
        <Row style={{ justifyContent: 'space-between' }}>
          <PopoverMenu actions={states} selectedIcon onAction={({ label }) => setState(label)}>
            <Text style={link}>{`状态：${state}`}</Text>
          </PopoverMenu>
          <PopoverMenu
            black
            actions={[
              { label: '新增工人', icon: Plus, onSelect: () => Toast.show('新增工人') },
              { label: '从微信选择', image: wechat },
              { label: '留在菜单里', onSelect: () => false },
            ]}
            onSelect={(_, { label }) => Toast.show(label)}
          >
            <Text style={link}>深色菜单</Text>
          </PopoverMenu>
          <PopoverMenu
            wrap
            noDividing
            actions={[
              { label: '待处理', value: 12, icon: Filter },
              { label: '已处理', value: 1280 },
            ]}
          >
            <Text style={link}>带数量</Text>
          </PopoverMenu>
        </Row>
        <Row style={{ justifyContent: 'space-between' }}>
          <PopoverMenu
            ref={hint}
            black
            placement="top"
            onOpen={() => setTimeout(() => hint.current?.onClosed(), 3000)}
            overlay={
              <Text style={{ width: 230, padding: 12, color: '#fff' }}>
                提示：如公司未在供应商列表中，提交后将会自动新增！
              </Text>
            }
          >
            <Text style={link}>三秒后自己关闭的说明</Text>
          </PopoverMenu>
          <PopoverMenu
            text="很多选项"
            actions={Array.from({ length: 40 }, (_, i) => ({
              label: i === 1 ? '滨江新区保障性住房及配套幼儿园、社区服务中心工程总承包项目二标段' : `${i + 1} 号楼`,
              value: i,
            }))}
          />
        </Row>
      </Demo>
      <Demo title="PopoverBubble">
        <DemoButton text="向下打开" onPress={() => setBubbleTop(330)} />
        <DemoButton text="向上打开" onPress={() => setBubbleTop(700)} />
      </Demo>
      <Demo title="SheetPopWindow">
        <DemoButton text="选择工作内容" onPress={() => setOpen('sheet')} />
      </Demo>
      <Demo title="BasePopWindow、BottomPopWindow">
        <DemoButton text="居中的卡片" onPress={() => setOpen('base')} />
        <DemoButton text="新增机械" onPress={() => setOpen('bottom')} />
      </Demo>
      <Demo title="MoreActionSheet">
        <DemoButton text="更多" onPress={() => setOpen('more')} />
      </Demo>

      <PopoverBubble
        visible={bubbleTop > 0}
        top={bubbleTop}
        left={16}
        width={260}
        arrowsX={40}
        dismissCallBack={() => setBubbleTop(0)}
      >
        <Text style={{ padding: 12, color: '#fff' }}>未提交人员：张建国、李秀英</Text>
      </PopoverBubble>
      <SheetPopWindow isVisible={open === 'sheet'} dismissCallBack={close} avoidKeyboard>
        <HeaderWithCancelTitle title="请选择工作内容" dismissCallBack={close} />
        <View style={{ height: 260, padding: 16 }}>
          <AppTextInput placeholder="搜索工作内容" />
        </View>
      </SheetPopWindow>
      <BasePopWindow visible={open === 'base'} dismissCallBack={close}>
        <Text style={{ padding: 24 }}>点旁边关闭</Text>
      </BasePopWindow>
      <BottomPopWindow visible={open === 'bottom'} title="新增机械" dismissCallBack={close} affirmCallBack={close}>
        <View style={{ height: 120, padding: 16 }}>
          <AppTextInput placeholder="请输入机械名称" autoFocus />
        </View>
      </BottomPopWindow>
      <MoreActionSheet
        visible={open === 'more'}
        onCancel={close}
        buttonList={[
          { label: '修改', value: 'edit', color: '#1677FF', onPress: close },
          { label: '作废', value: 'void', color: '#FF3B30', onPress: () => setOpen('confirm') },
        ]}
      />
      <ConfirmDialog
        visible={open === 'confirm'}
        title="确定作废？"
        onLeftClick={close}
        onRightClick={close}
        onClose={close}
      />
    </DemoPage>
  );
}
