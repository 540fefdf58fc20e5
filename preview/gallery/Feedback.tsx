import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { alert, confirm, Toast } from '~/utils/feedback';
import { Demo, DemoButton, DemoPage } from './Demo';

export default function Feedback() {
  const { loading } = useStores();
  const ask = () =>
    confirm('确定删除当前施工分项么?').then(
      () => Toast.show('删除成功'),
      () => Toast.show('已取消'),
    );
  return (
    <DemoPage>
      <Demo title="Text">
        <Text large>大字：钢筋绑扎工程</Text>
        <Text>正文：二号楼三层东侧</Text>
        <Text note>说明：昨天 16:20 更新</Text>
      </Demo>
      <Demo title="Toast">
        <DemoButton text="普通提示" onPress={() => Toast.show('提交成功')} />
        <DemoButton text="顶部提示" onPress={() => Toast.show('自动保存成功', { position: Toast.positions.TOP })} />
      </Demo>
      <Demo title="confirm、alert">
        <DemoButton text="询问" onPress={ask} />
        <DemoButton text="告知" onPress={() => alert('已保存到系统相册')} />
      </Demo>
      <Demo title="FullScreenLoading">
        <DemoButton
          text="加载两秒"
          onPress={() => loading.setFullLoading(new Promise((resolve) => setTimeout(resolve, 2000)))}
        />
      </Demo>
    </DemoPage>
  );
}
