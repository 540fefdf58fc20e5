import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { ButtonListBar } from '~/components/controls/ButtonListBar';
import InputRow from '~/components/form/fields/InputRow';
import type { FieldComponentProps } from '~/components/form/types';
import { useLateChange } from '~/components/hooks/useLateChange';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { navigate } from '~/navigation/navigate';
import type { ContactPersonLine } from '~/services/Contract/contract';
import { EntryHeader } from './EntryHeader';
import { newId, replacedAt } from './lines';

interface ContactListFieldProps extends FieldComponentProps<readonly ContactPersonLine[]> {
  itemRequired?: boolean;
  /** Whose contacts they are. */
  identityText?: string;
  /** Whether a colleague can be picked. */
  isSelect?: boolean;
}

export function ContactListField({
  value,
  onChange,
  itemRequired,
  identityText = '我方',
  isSelect = true,
}: ContactListFieldProps) {
  const contacts = value?.length ? value : [{}];
  const change = useLateChange(contacts, (list) => onChange?.(list));
  const edit = (index: number, fields: ContactPersonLine) =>
    change((now) => replacedAt(now, index, { ...now[index], ...fields }));
  const pick = (index: number) =>
    navigate('Organization', {
      confirm: ([person]) =>
        edit(index, { name: person?.orgName ?? '', ...(person?.phone && { phone: person.phone }) }),
    });

  return (
    <>
      {contacts.map(({ name, phone }, index) => (
        <View key={index}>
          {index > 0 && <Divider />}
          {contacts.length > 1 && (
            <EntryHeader
              title={`联系人${index + 1}`}
              onDelete={() => change((now) => now.filter((one) => one !== contacts[index]))}
            />
          )}
          <Row style={styles.line}>
            <InputRow
              label={`${identityText}联系人`}
              required={itemRequired}
              value={name ?? ''}
              placeholder={isSelect ? '请输入或请选择' : '请输入'}
              onChange={(text) => edit(index, { name: String(text) })}
              extraStyle={styles.fill}
            />
            {isSelect && (
              <Button transparent onPress={() => pick(index)} style={styles.pick}>
                选择
              </Button>
            )}
          </Row>
          <InputRow
            label="联系电话"
            required={itemRequired}
            value={phone ?? ''}
            placeholder="请输入"
            keyboardType="numeric"
            onChange={(text) => edit(index, { phone: String(text) })}
          />
        </View>
      ))}
      <ButtonListBar
        buttonList={[
          { buttonName: `添加${identityText}联系人`, onPress: () => change((now) => [...now, { id: newId() }]) },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center' },
  fill: { flex: 1 },
  pick: { alignSelf: 'center', paddingRight: 0 },
});
