/*
 * Shows one of three messages that turn a company away, chosen by the name of the route that
 * opened the modal. The route name picks an entry of a fixed table, which supplies the picture,
 * the group of texts and, for two of the three, an article of the help centre. Messages with an
 * article get a second button that opens it.
 */
import { useOpenZendeskArticle } from '@/business/settings/hooks/useOpenZendeskArticle';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { useTranslation } from '@/core/texts/I18n';
import { MessageModal } from '@/ui/modals/MessageModal';
import { OnboardingRocket } from '@/ui/pictures/OnboardingRocket';
import { WarningSign } from '@/ui/pictures/WarningSign';

/** `texts` names the group of texts; `help` is the label of an article of the help centre. */
const MESSAGES = {
  MODAL_NON_DIFFUSIBLE_CORPORATE: {
    picture: OnboardingRocket,
    texts: 'nonDiffusible',
    help: { label: 'screens.nonDiffusible.help', article: 'NON_DIFFUSIBLE' },
  },
  MODAL_INVALID_LEGAL_FORM: {
    picture: OnboardingRocket,
    texts: 'invalidLegalForm',
    help: { label: 'screens.invalidLegalForm.viewValidLegalForms', article: 'NON_ELIGIBLE' },
  },
  MODAL_NON_EXISTING_CORPORATE: { picture: WarningSign, texts: 'nonExisting', help: undefined },
} as const;

type CompanyMessageModalProps = {
  /** Tells the message. */
  route: { name: keyof typeof MESSAGES };
};

/** Why a company can't become a customer. */
export function CompanyMessageModal({ route }: CompanyMessageModalProps) {
  const { t } = useTranslation();
  const openArticle = useOpenZendeskArticle();
  // The type of the route allows only keys of the table, so the lookup finds an entry. A further
  // message needs its entry there before its route can use this component.
  const { picture, texts, help } = MESSAGES[route.name];

  return (
    <MessageModal
      picture={picture}
      title={t(`screens.${texts}.title`)}
      subtitle={t(`screens.${texts}.subTitle`)}
      text={t(`screens.${texts}.desc`)}
      buttons={[
        { label: t('common.noted') },
        ...(help
          ? [
              {
                label: t(help.label),
                // Both names come from constants, so the check of `help` above still holds when
                // the button is pressed later.
                onPress: () => openArticle(ZENDESK.HelpArticles[help.article]),
                staysOpen: true,
              },
            ]
          : []),
      ]}
    />
  );
}
