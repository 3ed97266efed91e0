/*
 * Shows the chosen bank with a warning and saves it when the user continues. The bank comes from
 * the route params, the company from the store. A press patches the company, and the answer then
 * goes into handleSignin, which takes the user onward. If saving fails, the card stays open and
 * the button can be pressed again.
 */
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useCompanyUpdate } from '@/business/corporate/hooks/useCompanyUpdate';
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import { useHandleSigninPayload } from '@/business/user/hooks/useHandleSigninPayload';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import { Cross } from '@/ui/icons/Cross';
import { Pen } from '@/ui/icons/Pen';
import { List } from '@/ui/list/List';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalFooter } from '@/ui/modals/ModalFooter';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { listDepartments } from './listDepartments';

/** Has the user confirm the regional bank, which can't be changed later. */
export function SubBankVerification({ route }: ScreenProps<'MODAL_SUBBANK_VERIFICATION'>) {
  const { t } = useTranslation();
  // The bank as the list had it; its name or departments may be missing, which listDepartments
  // allows for.
  const { subBank } = route.params;
  // Undefined while the store holds no company. The button is then disabled, and the press checks
  // once more, which also narrows the type for save.
  const corporateId = useSelector(selectCorporate)?.id;
  // Taken from the store as it is before the save, so its company doesn't have the new bank yet.
  const payload = useHandleSigninPayload();
  const handleSignin = useHandleSignin();
  // The bank's id goes first and the company's second. Both can be strings, so the compiler may
  // not notice a swap. The company's id is the one handed to save.
  const [save, saving] = useCompanyUpdate((id: string) => CorporateApi.patchSubBank(subBank.id, id), {
    // The order matters: the company from the answer must come after the spread, or the old one in
    // the payload would win and the sign-in would go on without the choice.
    onSuccess: (corporate) => handleSignin({ ...payload, corporate }),
  });
  // The choice is final: closing the card must not seem to take it back.
  useNoWayBack(saving);

  // The pen leads back to the list to pick another bank, which is possible only until the save is
  // under way.
  return (
    <Modal size={EnumModalSize.SMALL} backIcon={Cross}>
      <ModalHeader>
        <Typography.Text
          text={t('subBank.verification.title')}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          centered
        />
      </ModalHeader>
      <ModalBody containerStyle={{ gap: scaleUsingHeight(16) }}>
        <List.Item
          label={subBank.fullName}
          desc={listDepartments(subBank)}
          arrow={false}
          iconButton={Pen}
          iconButtonLabel={t('common.edit')}
          onPressIconButton={goBackWithRef}
          style={{ borderWidth: 2, borderRadius: 16, borderColor: THEME.success.default }}
        />
        <Message withIcon variant="warning" content={t('subBank.verification.warning')} />
      </ModalBody>
      <ModalFooter>
        <Buttons.Primary
          label={t('common.continue')}
          withoutSpacing
          noMargin
          disabled={!corporateId}
          loading={saving.isLoading}
          onPress={() => corporateId && save(corporateId)}
          style={{ alignSelf: 'stretch' }}
        />
      </ModalFooter>
    </Modal>
  );
}
