/*
 * Shows the outcome of a search: a loader, a line saying that nothing was found, or the list of
 * companies. Each company becomes a row through `describe`, and a press hands it to the function
 * from `useSelectCorporate`, which decides where the user goes next.
 */
import { Keyboard, View } from 'react-native';
import { KeyboardRoom } from '@/business/corporate/components/KeyboardRoom';
import type { CompanyInformation } from '@/business/corporate/corporateTypes';
import { getInitials } from '@/core/format/getInitials';
import { useTranslation } from '@/core/texts/I18n';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { Typography } from '@/design-system/components/typography/Typography';
import { List } from '@/ui/list/List';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { useSelectCorporate } from './useSelectCorporate';

type SearchCorporateListProps = Pick<StepPageProps, 'goToPage'> & {
  /**
   * Each needs its own SIREN, since it serves as the id of the row. `fetchCorporate` drops results
   * without one.
   */
  items: CompanyInformation[];
  isLoading: boolean;
};

/** The companies found. */
export function SearchCorporateList({ items, isLoading, goToPage }: SearchCorporateListProps) {
  const { t } = useTranslation();
  const choose = useSelectCorporate(goToPage);

  /** A company that keeps its details to itself shows its SIREN alone. */
  const describe = ({ name, siren, city, postalCode }: CompanyInformation) =>
    name
      ? {
          label: name,
          desc: [city, postalCode].filter(Boolean).join(', '),
          initial: getInitials({ nameAccount: name }),
        }
      : { label: t('onboardingCorporate.select.siren', { siren }), desc: ' ', initial: siren.slice(0, 2) };

  // Checked before the length, or a search under way with no items yet would claim that nothing
  // was found.
  if (isLoading) {
    return (
      <View style={{ alignItems: 'center' }}>
        <PageLoader />
      </View>
    );
  }
  if (items.length === 0) {
    return (
      <Typography.Text
        text={t('onboardingCorporate.select.noResult')}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
    );
  }
  // A row with a name but no city shows the postal code alone, without a comma. One without a
  // name, with SIREN 000000158, gets "00" as its initials. Taps are handled while the keyboard is
  // open, so choosing takes one tap, and dragging the list closes the keyboard.
  return (
    <List.ListItems
      data={items.map((company) => ({
        id: company.siren,
        component: List.ItemEntity,
        ...describe(company),
        // Passes the whole company, not the row, because the choice depends on fields that the row
        // doesn't show.
        onPress: () => choose(company),
      }))}
      initialNumToRender={20}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
      ListFooterComponent={KeyboardRoom}
    />
  );
}
