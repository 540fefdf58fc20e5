import { useState } from 'react';
import type { Region } from '~/services/Organization/region';
import { FieldRow } from '../FieldRow';
import InputRow from '../fields/InputRow';
import type { FieldComponentProps } from '../types';
import type { RegionAddress } from './address';
import RegionPickerModal from './RegionPickerModal';

interface AddressSelectFieldProps extends FieldComponentProps<RegionAddress | string | null> {
  placeholder?: string;
}

/** A postal address: the region from the dictionary, the rest in the person's own words. */
export default function AddressSelectField({
  value,
  onChange,
  label,
  required,
  placeholder,
  errors,
}: AddressSelectFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const address = typeof value === 'object' ? value : null;
  const regions = address?.provinceName ? [address.provinceName, address.cityName, address.areaName] : [];

  return (
    <>
      <FieldRow
        label={label}
        required={required}
        placeholder={placeholder}
        errors={errors}
        hasArrow
        value={(typeof value === 'string' ? value : regions.filter(Boolean).join('/')) || undefined}
        onPress={() => setOpen(true)}
      />
      <InputRow
        label="街道"
        required={required}
        placeholder="请输入详细地址"
        value={address?.street}
        onChange={(street) => onChange?.({ ...address, street: String(street) })}
      />
      <RegionPickerModal
        title={label}
        openProvinceCityArea={isOpen}
        selected={regionsOf(address)}
        onClose={() => setOpen(false)}
        onSelect={({ province, city, area }) => {
          setOpen(false);
          onChange?.({
            ...address,
            provinceCode: province.code,
            provinceName: province.name,
            cityCode: city.code,
            cityName: city.name,
            areaCode: area?.code,
            areaName: area?.name,
          });
        }}
      />
    </>
  );
}

/** As far down as the address names them. */
function regionsOf(address: RegionAddress | null): Region[] {
  const { provinceCode, provinceName, cityCode, cityName, areaCode, areaName } = address ?? {};
  const regions = [
    { code: provinceCode, name: provinceName },
    { code: cityCode, name: cityName },
    { code: areaCode, name: areaName },
  ];
  const end = regions.findIndex(({ code, name }) => !code || !name);
  return (end < 0 ? regions : regions.slice(0, end)) as Region[];
}
