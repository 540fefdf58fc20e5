import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import { type Address, addressText, type Fields, type List, listOf, textOf, withUnit } from '../parts/values';
import { DetailSection, ItemType, plainItem, type SectionSpec, withItems } from './DetailSection';

interface QualifiedSupplier
  extends Fields<
    'name' | 'socialCreditCode' | 'legalPerson' | 'businessScope' | 'registerCapital' | 'bankCardNo' | 'openBank'
  > {
  supplierTypeIdNames?: List<Fields<'supplierTypeName'>>;
  address?: Address | null;
  contactsInfo?: List<Fields<'contactUser' | 'contactPhone'>>;
  certificationInfo?: List<UploadedFile>;
}

const darkColor = '#272C45';

function buildQualifiedSupplierSections(supplier: QualifiedSupplier): SectionSpec[] {
  const files = listOf(supplier.certificationInfo);
  return [
    {
      title: '基本信息',
      items: [
        plainItem('企业名称', supplier.name),
        plainItem('供应商类型', textOf(listOf(supplier.supplierTypeIdNames).map((type) => type.supplierTypeName))),
        plainItem('统一社会信用代码', supplier.socialCreditCode, darkColor),
        plainItem('法定代表人', supplier.legalPerson),
        plainItem('主营业务', supplier.businessScope),
        plainItem('注册资本', withUnit(formatNumber(supplier.registerCapital), '万元'), darkColor),
        plainItem('企业地址', addressText(supplier.address)),
      ],
    },
    {
      title: '银行账户',
      items: [plainItem('银行账户', supplier.bankCardNo), plainItem('开户银行', supplier.openBank || '无')],
    },
    {
      title: '联系人',
      items: listOf(supplier.contactsInfo).flatMap((contact) => [
        plainItem('联系人', contact.contactUser),
        plainItem('联系人电话', contact.contactPhone),
      ]),
    },
    {
      title: `资质证明及其他文件(${files.length})`,
      items: files.map(({ name, url }) => ({ label: name, value: url, type: ItemType.FILELIST_TYPE })),
    },
  ];
}

export default function QualifiedSupplierView({ data }: { data: QualifiedSupplier }) {
  return withItems(buildQualifiedSupplierSections(data)).map((section, index, all) => (
    <DetailSection key={section.title} {...section} isBorder={index < all.length - 1} />
  ));
}
