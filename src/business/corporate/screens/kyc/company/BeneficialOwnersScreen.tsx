/*
 * Keeps a working copy of the company's owners, lets the user add, edit and remove entries, and
 * sends the full list on validation. The copy starts from the store and then lives in this
 * screen's state. The form for one owner gets the position and the `updateBO` callback as route
 * parameters, and changes the copy through that callback. A successful update ends with
 * `returnToSteps`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { BeneficialOwner } from '@/business/corporate/corporateTypes';
import { useUpdateCorporate } from '@/business/corporate/hooks/useUpdateCorporate';
import { returnToSteps } from '@/business/corporate/screens/kyc/returnToSteps';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Plus } from '@/ui/icons/Plus';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { FrontPage } from '@/ui/navigation/TouchRest';
import { PageHeading } from '@/ui/pages/PageHeading';
import { AddBeneficiary } from '@/ui/pictures/AddBeneficiary';
import { BeneficialOwnerRow } from './BeneficialOwnerRow';

const TEXTS = 'screens.kyc.company.beneficialOwners';

/** Has the user name who owns the company with them. Nothing is sent before the whole list is confirmed. */
export function BeneficialOwnersScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const corporate = useSelector(selectCorporate);
  // The store only gives the first value, as useState ignores its argument on later renders. A
  // company that changes in the store while the screen is open therefore neither overwrites the
  // user's edits nor shows up here.
  const [owners, setOwners] = useState(corporate?.beneficialOwners ?? []);
  const { updateCorporate, isLoading } = useUpdateCorporate({ onSuccess: () => returnToSteps(navigation) });

  /** At the position behind the last one it adds the owner. */
  const updateBO = (owner: BeneficialOwner, position: number) =>
    setOwners((all) => [...all.slice(0, position), owner, ...all.slice(position + 1)]);

  // The whole list goes out in the order shown, not just the entries that were changed. Without a
  // company id a press sends nothing. The button is disabled while the list is empty, so an empty
  // list isn't sent from here.
  function save() {
    if (corporate?.id)
      updateCorporate({ corporateId: corporate.id, corporate: { beneficialOwners: owners } });
  }

  // With three owners, `updateBO` at position 1 replaces the second one, and at position 3 it
  // appends, because the slice before keeps all three and the slice after is empty. It works on
  // the current state, so the form may hold a callback from an earlier render. Deleting compares
  // by reference: two separate entries with the same data stay distinct.
  return (
    <ModalScrollView
      containerStyle={{
        flexGrow: 1,
        alignItems: 'center',
        padding: scaleUsingWidth(16),
        gap: scaleUsingHeight(12),
      }}
    >
      <AddBeneficiary />
      <PageHeading text={t(`${TEXTS}.title`)} />
      <Typography.Text text={t(`${TEXTS}.desc`)} family="MUKTA_REGULAR" weight="H4" centered />
      <View
        style={{
          alignSelf: 'stretch',
          paddingHorizontal: scaleUsingWidth(12),
          borderWidth: 1,
          borderRadius: 16,
          borderColor: THEME.info[100],
          pointerEvents: useIsHeld() ? 'none' : 'auto',
        }}
      >
        {/* A double tap on a bin would also delete the next owner, who moves up to that place. */}
        <FrontPage pageKey={String(owners.length)} />
        {owners.map((owner, position) => (
          <BeneficialOwnerRow
            key={position}
            owner={owner}
            onEdit={() =>
              navigation.navigate('KYC_COMPANY_BENEFICIAL_OWNER', {
                updateBO,
                selectedBeneficialOwner: owner,
                position,
              })
            }
            onDelete={() => setOwners(owners.filter((each) => each !== owner))}
          />
        ))}
        <Buttons.Ternary
          label={t(`${TEXTS}.addBeneficialOwner`)}
          icon={Plus}
          iconSize={24}
          withoutSpacing
          style={{ marginVertical: scaleUsingHeight(10) }}
          onPress={() =>
            navigation.navigate('KYC_COMPANY_BENEFICIAL_OWNER', { updateBO, position: owners.length })
          }
        />
      </View>
      <Buttons.Ternary
        label={t(`${TEXTS}.needHelp`)}
        withoutSpacing
        onPress={() => navigation.navigate('MODAL_CONTACT_SUPPORT')}
      />
      <Buttons.Primary
        label={t('common.validate')}
        withoutSpacing
        noMargin
        style={{ alignSelf: 'stretch', marginTop: 'auto' }}
        disabled={owners.length === 0}
        loading={isLoading}
        onPress={save}
      />
    </ModalScrollView>
  );
}
