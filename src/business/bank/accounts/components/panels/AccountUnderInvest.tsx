/*
 * Fills a `StatusPanel` with a picture and three paragraphs, the middle one being the signed-in
 * user's email address.
 */
import { useSelector } from 'react-redux';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { PausedPhone } from '@/ui/pictures/PausedPhone';
import { PanelText } from './PanelText';
import { StatusPanel } from './StatusPanel';

export function AccountUnderInvest() {
  const { t } = useTranslation();
  // The address is passed as the second piece of a list, at index 1, because `PanelText` makes odd
  // indexes bold. Without a user the paragraph still stands, with no address in it.
  const user = useSelector(selectAuthenticatedUser);
  return (
    <StatusPanel
      top={<PausedPhone width={scaleUsingWidth(112)} height={scaleUsingWidth(112)} />}
      title={t('screens.accountUnderInvest.title')}
    >
      <PanelText text={t('screens.accountUnderInvest.desc.part1')} />
      <PanelText text={['', user?.email ?? '']} />
      <PanelText text={t('screens.accountUnderInvest.desc.part2')} />
    </StatusPanel>
  );
}
