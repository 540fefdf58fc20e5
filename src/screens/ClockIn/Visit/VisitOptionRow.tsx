import { observer } from 'mobx-react-lite';
import { FormRow } from '~/components/form/FormRow';
import { useHere } from '~/components/hooks/useHere';
import { useRunning } from '~/components/hooks/useRunning';
import { pickerType } from '~/components/pickers/picker';
import type { VisitEnums, VisitOption } from '~/services/ClockIn/visit';
import { useStores } from '~/stores/useStores';
import { refuse } from '~/utils/feedback';

interface VisitOptionRowProps {
  label: string;
  placeholder: string;
  options: keyof VisitEnums;
  value?: VisitOption['value'] | null;
  /** What the service calls that value, until the options have come. */
  valueText?: string | null;
  onChange: (option: VisitOption) => void;
}

/** One of the service's options, which are asked for again when they haven't come. */
export const VisitOptionRow = observer(function VisitOptionRow({
  label,
  placeholder,
  options,
  value,
  valueText,
  onChange,
}: VisitOptionRowProps) {
  const { visitStore, loading } = useStores();
  const [, run] = useRunning();
  const here = useHere();
  const chosen = visitStore.visitEnums[options]?.find((one) => String(one.value) === String(value));
  const text = chosen?.label ?? valueText;

  const choose = () =>
    run(async () => {
      let offered = visitStore.visitEnums[options];
      if (!offered?.length) {
        const asking = visitStore.fetchVisitEnums();
        loading.setFullLoading(asking);
        offered = (await here(asking))[options];
      }
      if (!offered?.length) refuse('无选项');
      const picked = await pickerType({
        pickerTitleText: `选择${label}`,
        pickerData: offered,
        selectedValue: text ?? undefined,
      });
      if (picked) onChange(picked);
    });

  return (
    <FormRow label={label} required hasArrow value={text || undefined} placeholder={placeholder} onPress={choose} />
  );
});
