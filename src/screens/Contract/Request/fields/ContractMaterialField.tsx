import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import type { FieldComponentProps } from '~/components/form/types';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { LoadingFlag } from '~/framework/loading';
import { navigate } from '~/navigation/navigate';
import type { ContractMaterialLine } from '~/services/Contract/contract';
import { grayTextColor, primaryColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { ContractMaterialEditor } from './ContractMaterialEditor';
import { LineTable, ListFrame } from './LineTable';
import { chooseAgain, DETAILED, FRAMEWORK, removedAt, replacedAt } from './lines';
import { materialColumnsOf } from './materialColumns';

type Lines = readonly ContractMaterialLine[];

interface ContractMaterialFieldProps extends Omit<FieldComponentProps<Lines>, 'onChange'> {
  onChange?: (lines: Lines, materialType: number | undefined) => void;
  /** Without one, the person chooses it by the first pick. */
  materialType?: number;
  canChangeType?: boolean;
  update?: boolean;
  projectId?: string;
  /** Of the supplier's materials. */
  loading?: LoadingFlag;
  onRetry?: () => void;
}

/** Draws the form's own value, so that what the table shows is what is sent. */
export function ContractMaterialField({
  value,
  onChange,
  materialType,
  canChangeType,
  update,
  projectId,
  loading,
  onRetry = () => {},
  ...frame
}: ContractMaterialFieldProps) {
  const lines = value ?? [];
  const [canEdit] = useState(!(update && lines.length));
  // The supplier's lines may go or come while one is open.
  const [edited, setEdited] = useState<ContractMaterialLine>();
  const index = edited ? lines.indexOf(edited) : -1;
  const type = materialType ?? (lines.length ? DETAILED : undefined);

  const report = (list: Lines, listType = type) => {
    setEdited(undefined);
    onChange?.(
      list.filter(({ materialName }) => materialName),
      listType,
    );
  };
  /** The supplier's earlier contracts may have settled the type since the picker was opened. */
  const take = useStable((list: Lines, listType: number) => {
    if (canChangeType || !materialType || listType === materialType) report(list, listType);
    else Toast.show(chooseAgain(materialType));
  });
  const pickMaterials = () =>
    navigate('SelectMaterial', {
      tabKeys: ['wait', 'budget'],
      projectId,
      initSelectList: JSON.stringify(lines),
      callBack: (rows) => take(rows, DETAILED),
    });
  const pickCategories = () =>
    navigate('SelectSubject', {
      projectId,
      maxDepth: 1,
      initSelectList: lines.map((line) => ({ ...line, id: line.id as string, name: line.materialName ?? '' })),
      callBack: (nodes) =>
        take(
          nodes.map((node) => ({ ...node, materialName: node.name })),
          FRAMEWORK,
        ),
    });

  const retry = <RetryLine loading={loading} onRetry={onRetry} />;
  if (!type) {
    return (
      <ListFrame {...frame}>
        {retry}
        <Row style={styles.kinds}>
          <Kind title="框架合同" note="按照材料类目进行管理" action="选择材料类目" onPress={pickCategories} />
          <View style={styles.rule} />
          <Kind title="明细合同" note="按照具体材料进行管理" action="选择材料" onPress={pickMaterials} />
        </Row>
      </ListFrame>
    );
  }
  const isDetailed = type === DETAILED;
  return (
    <ListFrame {...frame}>
      {retry}
      {canEdit && canChangeType && (
        <TypeSwitch
          text={isDetailed ? '切换为框架合同' : '切换为明细合同'}
          onSwitch={() => report([], isDetailed ? FRAMEWORK : DETAILED)}
        />
      )}
      <LineTable
        columns={materialColumnsOf(type, canEdit)}
        lines={lines}
        onEdit={canEdit ? (at) => setEdited(lines[at]) : undefined}
        addText="继续添加"
        onAdd={isDetailed ? pickMaterials : pickCategories}
      />
      {edited && index >= 0 && (
        <ContractMaterialEditor
          materialType={type}
          index={index}
          info={edited}
          onClose={() => setEdited(undefined)}
          onSave={(line) => report(replacedAt(lines, index, line))}
          onDelete={() => report(removedAt(lines, index))}
        />
      )}
    </ListFrame>
  );
}

const Kind = ({
  title,
  note,
  action,
  onPress,
}: {
  title: string;
  note: string;
  action: string;
  onPress: () => void;
}) => (
  <View style={styles.kind}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.note}>{note}</Text>
    <Button bordered rounded onPress={onPress} style={styles.action}>
      {action}
    </Button>
  </View>
);

function TypeSwitch({ text, onSwitch }: { text: string; onSwitch: () => void }) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const agree = () => {
    close();
    onSwitch();
  };
  return (
    <>
      <TouchableOpacity style={styles.switch} hitSlop={8} onPress={() => setAsking(true)} accessibilityRole="button">
        <ArrowLeftRight size={14} color={primaryColor} />
        <Text style={styles.link}>{text}</Text>
      </TouchableOpacity>
      <ConfirmDialog
        visible={isAsking}
        content="切换后已填写数据会清空，需要重新填写"
        leftText="确定切换"
        rightText="我再想想"
        rightTextStyle={{ color: primaryColor }}
        onLeftClick={agree}
        onRightClick={close}
        onClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  kinds: { alignItems: 'stretch', borderWidth: 1, borderRadius: 6, borderColor: '#DDE1E8' },
  kind: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 16 },
  rule: { width: 1, backgroundColor: '#DDE1E8' },
  title: { fontSize: 15, fontWeight: 'bold' },
  note: { fontSize: 12, color: grayTextColor },
  action: { alignSelf: 'center', marginTop: 4 },
  switch: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4, height: 28, marginBottom: 4 },
  link: { fontSize: 13, color: primaryColor },
});
