import picture from '~/assets/ic_default_photo.png';
import { FieldRow } from '~/components/form/FieldRow';
import { FormRow } from '~/components/form/FormRow';
import { Text } from '~/components/text/Text';
import { Toast } from '~/utils/feedback';
import { Demo, DemoPage } from './Demo';

const longName = '杭州市余杭区未来科技城二期人才公寓及配套幼儿园工程总承包项目部';

export default function FieldRows() {
  const press = () => Toast.show('已点按');
  return (
    <DemoPage>
      <Demo title="FieldRow">
        <FieldRow label="所属项目" required hasArrow onPress={press} noBorder={false} isSpace={false} isFirst />
        <FieldRow label="所属项目" required hasArrow value={longName} noBorder={false} isSpace={false} />
        <FieldRow label="供应商联系人及其联系电话" value="13800000000" noBorder={false} isSpace={false} />
        <FieldRow
          label="税额"
          popoverHintText="按发票上的税额填写，普通发票填 0"
          value="768.00"
          noBorder={false}
          isSpace={false}
        />
        <FieldRow label="数量" value={0} isPrimaryValue image={picture} noBorder={false} isSpace={false} />
        <FieldRow label="所属项目" errors={['请选择项目']} hasArrow noBorder={false} isSpace={false} />
        <FieldRow label="金额" value="12,800.00" errors={['超出可申请金额']} info="可申请 10,000.00 元" />
      </Demo>
      <Demo title="FieldRow 上下排列、详情、靠左、表格">
        <FieldRow label="备注" inline={false} value={longName} noBorder={false} isSpace={false} />
        <FieldRow label="收货人" isDetail value="张建国" noBorder={false} isSpace={false} />
        <FieldRow label="收货人" isLeft value="张建国" noBorder={false} isSpace={false} />
        <FieldRow isTable value="张建国" hasArrow onPress={press} />
      </Demo>
      <Demo title="FormRow">
        <FormRow label="结算方式" required hasArrow onPress={press} noBorder={false} isSpace={false} />
        <FormRow label="结算方式" titleExtra={<Text note>（选填）</Text>} value="按月结算" />
      </Demo>
    </DemoPage>
  );
}
