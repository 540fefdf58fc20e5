import { PaymentSearchHeader } from '~/components/search/PaymentSearchHeader';
import { SearchPanel, type SearchPanelProps } from './SearchPanel';

/** As `SearchPanel`, for marking several results: a pick leaves it open. */
export const SearchPaymentPanel = ({
  renderBottom,
  listProps: _,
  getDynamicListProps: __,
  ...rest
}: SearchPanelProps) => (
  <SearchPanel
    {...rest}
    Header={PaymentSearchHeader}
    closesOnPick={false}
    renderBottom={renderBottom && (({ searchValue: _, ...props }) => renderBottom(props))}
  />
);
