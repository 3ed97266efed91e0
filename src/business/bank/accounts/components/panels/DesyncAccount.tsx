/*
 * Supplies the texts for an account that is out of step with its bank; the picture, the button's
 * action and the account concerned come from `ReconnectPanel`.
 */
import { useTranslation } from '@/core/texts/I18n';
import { PanelText } from './PanelText';
import { ReconnectPanel } from './ReconnectPanel';

export function DesyncAccount() {
  const { t } = useTranslation();
  return (
    <ReconnectPanel title={t('screens.desyncAccount.title')} buttonLabel={t('screens.desyncAccount.button')}>
      <PanelText text={t('screens.desyncAccount.desc')} />
    </ReconnectPanel>
  );
}
