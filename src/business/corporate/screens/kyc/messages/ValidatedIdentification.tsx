/*
 * Fills a page with an animation and a greeting by first name, whose one button hands over to
 * `MODAL_KYC`.
 */
import CONGRATS_ANIMATION from '@assets/animations/congrats.json';
import { useSelector } from 'react-redux';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { VectorAnimation } from '@/platform/animation';
import { PicturePage } from '@/ui/pages/PicturePage';

/**
 * Measured once, when the module loads. Width and height share it, so the animation gets a square
 * frame.
 */
const SIZE = scaleUsingWidth(180);

/** Greets whoever has been identified, and leads on to the card. */
export function ValidatedIdentification() {
  const { t } = useTranslation();
  const replaceModal = useReplaceModal();
  // Undefined while the store holds no user. The message is still asked for then, with no name to
  // put in.
  const firstname = useSelector(selectAuthenticatedUser)?.firstName;
  return (
    <PicturePage
      picture={<VectorAnimation source={CONGRATS_ANIMATION} width={SIZE} height={SIZE} />}
      title={t('screens.validatedIdentification.title')}
      text={t('screens.validatedIdentification.message', { firstname })}
    >
      <Buttons.Primary
        label={t('screens.validatedIdentification.action')}
        withoutSpacing
        noMargin
        onPress={() => replaceModal('MODAL_KYC')}
      />
    </PicturePage>
  );
}
