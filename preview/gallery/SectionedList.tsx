import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';

const surnames = {
  b: '白包鲍毕',
  c: '陈程蔡曹',
  d: '丁杜邓董',
  f: '冯范方傅',
  g: '郭高顾龚',
  h: '黄何胡韩',
  j: '蒋贾金姜',
  l: '李刘林罗',
  m: '马孟毛莫',
  q: '秦钱邱齐',
  s: '孙宋沈苏',
  t: '唐田谭汤',
  w: '王吴魏汪',
  x: '徐许谢肖',
  y: '杨于叶袁',
  z: '张赵周郑',
};
const given = ['国强', '晓燕', '建军', '敏', '大海', '思远', '志明', '秀英'];

const sections = Object.entries(surnames).map(([title, names]) => ({
  title,
  data: [...names].flatMap((name) => given.map((rest) => ({ id: name + rest, name: name + rest }))),
}));

export default function SectionedList() {
  return (
    <DataList
      isGroup
      white
      data={sections}
      renderRow={({ item }) => (
        <Row style={{ padding: 12, gap: 12, alignItems: 'center' }}>
          <Avatar isAvatar small />
          <Text>{item.name}</Text>
        </Row>
      )}
    />
  );
}
