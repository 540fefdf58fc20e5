import { useEffect, useState } from 'react';
import { useStable } from '~/components/hooks/useStable';
import { type ChosenMaterials, getChangeMaterialSelectedList, type MaterialRow } from '~/services/Material/material';

const PAUSE = 300;

interface Query extends Omit<ChosenMaterials, 'materials'> {
  isOn: boolean;
}

/** Asks for the business's figures whenever the materials have changed, and hands them on by place. */
export function useMaterialFigures(
  rows: readonly MaterialRow[],
  { isOn, businessType, businessId, supplierId, projectId }: Query,
  onFigures: (figures: readonly (MaterialRow | null)[]) => void,
) {
  const materials = rows
    .map(({ materialName = '', specification = '', unit = '', supplierMaterial = '' }) =>
      [materialName, specification, unit, supplierMaterial].join('-'),
    )
    .join('');
  const isWanted = Boolean(isOn && businessType && materials);
  const getRows = useStable(() => rows);
  const report = useStable(onFigures);

  // An answer is handed on once all that was typed before it is drawn, and so isn't written over.
  const [deliver, setDeliver] = useState<() => void>();
  useEffect(() => {
    deliver?.();
  }, [deliver]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other materials have other figures
  useEffect(() => {
    if (!isWanted) return;
    // An answer about materials that have changed since would reach the wrong rows.
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const query = { supplierId, projectId, materials: getRows() ?? [], businessId, businessType };
      const figures = await getChangeMaterialSelectedList(query).catch(() => undefined);
      if (figures) setDeliver(() => () => isCurrent && report(figures));
    }, PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isWanted, materials, businessType, businessId, supplierId, projectId, getRows, report]);
}
