/*
 * Takes an optional text for the transfer, stores it and goes on to the summary. The form starts
 * from the stored label and exists only while the screen has the focus. Its button sits either
 * above the keyboard or below the field, depending on platform and screen height.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { InputAccessoryView, Platform, ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { useKeyboardBarId } from '@/business/bank/transfers/hooks/useKeyboardBarId';
import { setLabel } from '@/business/bank/transfers/transferPageSlice';
import { selectTransferLabel } from '@/business/bank/transfers/transfersSelectors';
import { deviceHeight, scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { FormTextField } from '@/ui/forms/FormTextField';

/**
 * Counted in characters; the field stops there and shows a counter.
 */
const MAX_LENGTH = 50;
/** On a smaller iPhone the button above the keyboard would cover the field. */
const isButtonOnKeyboard = Platform.OS === 'ios' && deviceHeight > 800;

function LabelForm() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  const buttonId = useKeyboardBarId('stickySubmitButtonLabel');
  const label = useSelector(selectTransferLabel) ?? '';
  // react-hook-form takes the default values when the form is mounted and doesn't follow later
  // changes of the store. That is why `LabelScreen` removes the form on losing focus; text that
  // was typed but not submitted is lost with it.
  const { control, handleSubmit } = useForm({ defaultValues: { label } });
  // The label is stored before the summary opens, since the summary reads it from the store. No
  // rule is set here against an empty text, which the summary then replaces with its own wording.
  const goOn = handleSubmit((values) => {
    dispatch(setLabel(values.label));
    navigate('CREATE_TRANSFER_SUMMARY');
  });

  // Built once and placed in one of two spots below, so both layouts share the same button and
  // handler.
  const button = (
    <View style={{ padding: scaleUsingWidth(16), backgroundColor: THEME.white }}>
      <Buttons.Primary label={t('common.next')} withoutSpacing noMargin onPress={goOn} />
    </View>
  );
  // With "handled", a tap on the button works at once while the keyboard is open, instead of only
  // closing the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <View style={{ padding: scaleUsingWidth(16), paddingBottom: 0, gap: scaleUsingHeight(8) }}>
        <Typography.Text text={t('screens.transfer.label.subtitle')} family="MUKTA_BOLD" weight="H4" />
        <Typography.Text text={t('screens.transfer.label.desc')} family="MUKTA_REGULAR" weight="H5" />
        <FormTextField
          control={control}
          name="label"
          label={t('screens.transfer.label.placeholder')}
          autoFocus
          autoCapitalize="sentences"
          returnKeyType="done"
          maxLength={MAX_LENGTH}
          withCounter
          onSubmitEditing={goOn}
          inputAccessoryViewID={isButtonOnKeyboard ? buttonId : undefined}
        />
      </View>
      {isButtonOnKeyboard ? <InputAccessoryView nativeID={buttonId}>{button}</InputAccessoryView> : button}
    </ScrollView>
  );
}

/** Step of the funnel: what the transfer is for, if the customer wants to say it. */
export function LabelScreen() {
  // Drawn anew at each return, the field holds the stored text.
  return useIsFocused() && <LabelForm />;
}
