import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StatusBar, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { fillSignInForm } from '@/business/user/formsSlice';
import { UserStorage } from '@/core/storage/UserStorage';
import { useTranslation } from '@/core/texts/I18n';
import { selectIsCheckingUpdate } from '@/core/updates/updateAvailableSlice';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { hideSplash } from '@/platform/splash';
import { SafeAreaContainer } from '@/ui/containers/SafeAreaContainer';
import { WordMark } from '@/ui/pictures/WordMark';
import { LandingCarousel } from './LandingCarousel';

/** The first screen. Somebody who has signed in on this phone before goes on to the sign-in screen at once. */
export function AppLandingScreen({ navigation, route }: ScreenProps<'APP_LANDING'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isCheckingUpdate = useSelector(selectIsCheckingUpdate);
  // The sign-up leaves it light, which can't be seen on white.
  useFocusEffect(useCallback(() => StatusBar.setBarStyle('dark-content'), []));
  useEffect(() => {
    if (!isCheckingUpdate) hideSplash();
  }, [isCheckingUpdate]);

  const welcomeBack = useEffectEvent(async () => {
    const email = await UserStorage.getUsername().catch(() => undefined);
    if (!email) return;
    dispatch(fillSignInForm({ email }));
    const { routes, index } = navigation.getState();
    // After a sign-out the sign-in screen is there already. A push leaves a modal open that a link has just opened.
    if (routes[index].key === route.key) {
      navigation.push('SIGNIN_EMAIL', { isLogOut: route.params?.isLogOut });
    }
  });
  useEffect(() => {
    welcomeBack();
  }, []);

  return (
    <SafeAreaContainer style={{ flex: 1 }}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          paddingHorizontal: 24,
        }}
      >
        <WordMark />
        <Buttons.Ternary
          label={t('screens.signup.appCarousel.help')}
          onPress={() => navigation.navigate('MODAL_CONTACT_SUPPORT')}
        />
      </View>
      <LandingCarousel />
      <Buttons.Primary
        label={t('screens.signup.appCarousel.primary_button')}
        noMargin
        onPress={() => navigation.navigate('SIGNIN_EMAIL', { isLogOut: false })}
        testID="signinBtn"
      />
      <Buttons.Ternary
        label={t('screens.signup.appCarousel.secondary_button')}
        onPress={() => navigation.navigate('APP_SIGNUP')}
        testID="signupBtn"
      />
    </SafeAreaContainer>
  );
}
