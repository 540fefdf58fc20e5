import { Avatar } from '../../src/components/Avatar';
import { DataList } from '../../src/components/DataList';
import { Row } from '../../src/components/Row';
import { Text } from '../../src/components/Text';

const surnames = { c: '陈程', l: '林李刘', w: '王吴魏', z: '赵周张郑' };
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
        <Row style={{ padding: 12, gap: 12 }}>
          <Avatar isAvatar small />
          <Text>{item.name}</Text>
        </Row>
      )}
    />
  );
}
