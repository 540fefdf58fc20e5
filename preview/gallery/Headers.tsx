import { View } from 'react-native';
import { HeaderBackButton } from '~/components/headers/HeaderBackButton';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { Demo, DemoPage } from './Demo';

const say = (text: string) => () => Toast.show(text);
const { getLeftBackButton, getBlackLeftBackButton, getLeftBackButtonWithText, getLeftBackText, getRightButton } =
  HeaderButtons;

export default function Headers() {
  return (
    <DemoPage>
      <Demo title="NavigationBar">
        <NavigationBar
          style={{ backgroundColor: whiteColor }}
          statusBar={{ barStyle: 'dark-content' }}
          leftButton={getLeftBackButtonWithText(say('返回'))}
          title="管理人员名册"
          titleColor="#333333"
          rightButton={getRightButton('筛选', say('筛选'), '#333333')}
        />
        <NavigationBar
          style={{ backgroundColor: primaryColor }}
          leftButton={getLeftBackButton(say('返回'))}
          title="江苏华筑建设集团有限公司滨江新区第三工程分公司"
          titleColor={whiteColor}
          rightButton={getRightButton('打不了卡?', say('打不了卡'))}
        />
        <NavigationBar
          leftButton={getBlackLeftBackButton(say('返回'))}
          title="标题在左"
          contentStyle={{ left: 38, right: 'auto' }}
        />
        <NavigationBar
          leftButton={getBlackLeftBackButton(say('返回'))}
          title="紧跟返回箭头的标题很长时在右侧按钮前缩短"
          contentStyle={{ position: 'relative', left: 0 }}
          rightButton={getRightButton('草稿箱', say('草稿箱'), primaryColor)}
        />
        <NavigationBar
          leftButton={getLeftBackText(say('取消'), 'black', '取消')}
          titleView={
            <View style={{ alignItems: 'center' }}>
              <Text bolder>选择材料</Text>
              <Text note>已选 12 项</Text>
            </View>
          }
          rightButton={getRightButton('完成', say('完成'), primaryColor)}
        />
        <NavigationBar leftButton={getLeftBackButtonWithText(say('返回'), undefined, '工程部', '(28人)')} />
        <NavigationBar
          leftButton={getLeftBackButtonWithText(say('返回'), undefined, '滨江新区保障性住房项目工程技术部', '(128人)')}
          rightButton={getRightButton('添加常用', say('添加常用'), primaryColor)}
        />
      </Demo>
      <Demo title="HeaderBackButton">
        <Row style={{ height: 44, backgroundColor: '#9db9ee' }}>
          <HeaderBackButton canGoBack onPress={say('返回')} />
          <HeaderBackButton canGoBack onPress={say('返回')} backImage={() => 'light'} />
        </Row>
      </Demo>
    </DemoPage>
  );
}
