import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CrashPage } from '~/app/CrashPage';
import { Button } from '~/components/controls/Button';
import { EmptyView } from '~/components/states/EmptyView';
import { NoNetworkView } from '~/components/states/NoNetworkView';
import { Toast } from '~/utils/feedback';
import { Demo, DemoPage } from './Demo';

const Page = ({ children }: { children: ReactNode }) => <View style={styles.page}>{children}</View>;

const codes = {
  content: '暂无数据',
  search: '无结果',
  imgQrcode: '二维码已过期',
  '500': '网络错误',
  table: '暂无数据',
};

export default function EmptyStates() {
  return (
    <DemoPage>
      {Object.entries(codes).map(([code, title]) => (
        <Demo key={code} title={`EmptyView code="${code}"`}>
          <Page>
            <EmptyView code={code} title={title} />
          </Page>
        </Demo>
      ))}
      <Demo title="EmptyView：说明与操作">
        <Page>
          <EmptyView
            code="search"
            title="没有找到“滨江大道综合管廊二期工程（北段）”的材料"
            bold
            note="尝试其它搜索条件试试"
            action={<Button onPress={() => Toast.show('去新增')}>去新增</Button>}
          />
        </Page>
      </Demo>
      <Demo title="CrashPage：整个模块出错之后">
        <Page>
          <CrashPage />
        </Page>
      </Demo>
      <Demo title="EmptyView：催办同事">
        <View style={styles.urging}>
          <EmptyView code="contract-draw-index" title="当前暂无可叫料的合同，请催促负责合同模块的同事去签订合同" />
        </View>
      </Demo>
      <Demo title="EmptyView：无人可催办">
        <Page>
          <EmptyView code="material-purchaseOrder-add" title="请先制作采购单" />
        </Page>
      </Demo>
      <Demo title="NoNetworkView">
        <Page>
          <NoNetworkView onRefresh={() => Toast.show('重新加载')} />
        </Page>
      </Demo>
    </DemoPage>
  );
}

const styles = StyleSheet.create({ page: { height: 360 }, urging: { height: 480 } });
