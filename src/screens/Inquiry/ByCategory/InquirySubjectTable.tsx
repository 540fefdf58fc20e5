import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormProject } from '~/components/hooks/useFormProject';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { SearchStrip } from '~/screens/Inquiry/shared/SearchStrip';
import { CellLink } from '~/screens/Inquiry/shared/tableParts';
import type { InquirySubject } from '~/services/Inquiry/categoryInquiry';
import { whiteColor } from '~/theme/colors';

interface InquirySubjectTableProps {
  list?: readonly InquirySubject[] | null;
  /** The value of the tab that it lies in. */
  type: number;
  project: FormProject;
}

export function InquirySubjectTable({ list, type, project }: InquirySubjectTableProps) {
  const [text, setText] = useState('');
  const columns = useMemo(() => columnsFor(type, project), [type, project]);
  return (
    <View style={styles.page}>
      <SearchStrip placeholder="关键字搜索" value={text} onChangeText={setText} />
      <DataTable
        scrollY
        hasSideBorder
        hasEmpty
        emptyCode={text ? 'search' : 'content'}
        emptyTitle="暂无数据"
        rowHeight={60}
        rowKey="inquirySubjectId"
        columns={columns}
        dataSource={list?.filter(({ inquirySubjectName }) => (inquirySubjectName ?? '').includes(text))}
      />
    </View>
  );
}

const columnsFor = (type: number, project: FormProject): TableColumn<InquirySubject>[] => [
  { title: '类别', dataIndex: 'inquirySubjectName', flex: 1 },
  {
    title: '材料数量',
    width: 100,
    align: 'center',
    render: (_, row) => <Text style={styles.count}>{row.countSize ?? '-'}</Text>,
  },
  {
    title: '操作',
    width: 110,
    align: 'center',
    render: (_, { inquirySubjectId }) => (
      <CellLink text="查看详情" onPress={() => navigate('InquiryDetail', { ...project, inquirySubjectId, type })} />
    ),
  },
];

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor }, count: { fontSize: 18 } });
