/*
 * Lets the user rename the saved receiver in a modal, or go on to the confirmation of its
 * deletion. The screen decides whether there is anything to show and passes the beneficiary down;
 * the form inside holds the text, checks it against the schema and sends the patch. The first text
 * comes from the route param, the record to patch from useSavedReceiver.
 */
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { usePatchBeneficiary } from '@/business/bank/beneficiaries/hooks/usePatchBeneficiary';
import { useSavedReceiver } from '@/business/bank/beneficiaries/hooks/useSavedReceiver';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { t, useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { FormTextField } from '@/ui/forms/FormTextField';
import { nameRule, object } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Cross } from '@/ui/icons/Cross';
import { DeleteTrash } from '@/ui/icons/DeleteTrash';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';

/**
 * Made once at import, so each render hands the form the same schema. Outside a component no hook
 * can run, hence the plain t.
 */
const SCHEMA = object({ nameAccount: nameRule(t('screens.updateBeneficiary.nameError')) });

type RenameFormProps = { beneficiary: Beneficiary; nameAccount: string; onDelete: () => void };

/**
 * A component of its own because usePatchBeneficiary needs a beneficiary, and the screen can't
 * call a hook after its early return.
 */
function RenameForm({ beneficiary, nameAccount, onDelete }: RenameFormProps) {
  const { t } = useTranslation();
  const [rename, { isLoading }] = usePatchBeneficiary(beneficiary);
  const { control, submit, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { nameAccount },
    // The result of the patch is dropped on purpose with void; the buttons follow its progress
    // through isLoading.
    save: (values) => void rename(values.nameAccount),
  });

  return (
    <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(12) }}>
      <FormTextField
        control={control}
        name="nameAccount"
        label={t('screens.updateBeneficiary.nameAccount')}
        autoCapitalize="words"
        returnKeyType="next"
      />
      <Buttons.Primary
        label={t('screens.updateBeneficiary.button')}
        withoutSpacing
        noMargin
        disabled={!canSubmit}
        loading={isLoading}
        onPress={submit}
      />
      <Buttons.Ternary
        label={t('screens.updateBeneficiary.ternaryButton')}
        color="danger"
        icon={DeleteTrash}
        withoutSpacing
        disabled={isLoading}
        onPress={onDelete}
      />
    </View>
  );
}

/** Renames the beneficiary that is looked at, or leads to its deletion. */
export function UpdateBeneficiaryScreen({ navigation, route }: ScreenProps<'MODAL_UPDATE_BENEFICIARY'>) {
  const { t } = useTranslation();
  const beneficiary = useSavedReceiver();
  // Draws nothing while another screen, such as the deletion's confirmation, has the focus. That
  // unmounts the form, which starts again from the route's name on return. Both hooks run before
  // this return, so their order holds.
  if (!useIsFocused() || !beneficiary) return null;
  return (
    <AdaptiveModal backIcon={Cross} header={t('screens.updateBeneficiary.title')}>
      <RenameForm
        beneficiary={beneficiary}
        nameAccount={route.params.nameAccount}
        onDelete={() => navigation.navigate('MODAL_BENEFICIARY_DELETION_CONFIRMATION')}
      />
    </AdaptiveModal>
  );
}
