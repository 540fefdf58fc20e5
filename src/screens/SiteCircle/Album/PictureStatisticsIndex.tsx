import { useState } from 'react';
import { FilterBar } from '~/components/filter/FilterBar';
import { Divider } from '~/components/layout/Dividers';
import { TabView } from '~/components/layout/TabView';
import type { AlbumFilters } from '~/services/SiteCircle/album';
import { PictureHourlyList, PictureTotalList } from './PictureLists';
import { dayField, filtersOf, personField, projectField } from './photoFilters';

/** Who took how many photos, and at which hours. */
export default function PictureStatisticsIndex() {
  const [filters, setFilters] = useState<AlbumFilters>({});
  return (
    <>
      <FilterBar
        fields={[projectField(3), dayField(3.5), personField(3.5, filters.projectId)]}
        onConfirm={(values) => setFilters(filtersOf(values))}
      />
      <Divider />
      <TabView
        locked
        pages={[
          { heading: '拍照总数', content: (isActive) => <PictureTotalList filters={filters} isActive={isActive} /> },
          { heading: '每小时张数', content: (isActive) => <PictureHourlyList filters={filters} isActive={isActive} /> },
        ]}
      />
    </>
  );
}
