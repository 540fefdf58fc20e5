import { SearchableList } from '../../src/components/search/SearchableList';
import type { ScreenProps } from '../../src/navigation/ScreenProps';

const subjects = {
  主体材料: ['钢材', '商品混凝土', '砌块'],
  周转材料: ['脚手架', '模板'],
  零星材料: ['劳保用品', '五金'],
};

const categories = Object.entries(subjects).map(([name, children], i) => ({ id: `cg${i + 1}`, name, children }));

/** Chooses a category of materials: one of the first level, or one below it. */
export default function SelectSubject({ navigation, route: { params } }: ScreenProps<'SelectSubject'>) {
  const offered = categories.flatMap(({ id, name, children }) => {
    const parent = { id, name };
    if (params.maxDepth === 1) return [{ ...parent, searchStr: name }];
    return children.map((child, i) => ({
      id: `${id}-${i + 1}`,
      name: child,
      parentItem: parent,
      searchStr: `${name} / ${child}`,
    }));
  });
  return (
    <SearchableList
      data={offered}
      placeholder="请输入关键字查询"
      onPress={({ searchStr: _, ...subject }) => {
        params.callBack?.([subject]);
        navigation.goBack();
      }}
    />
  );
}
