/*
 * Shows how the identity check stands and offers the next move, either starting a session or going
 * back. The status comes from the corporate lifecycle in the store and is fetched when absent. A
 * table maps each status to a picture, a group of texts and the button's action. DONE has no entry
 * there, because that status makes the screen give way to the service.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { fetchCorporateLifecycle } from '@/business/corporate/corporateActions';
import { EnumTdaeStepStatus } from '@/business/corporate/corporateConstants';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { useUbbleSession } from '@/business/corporate/hooks/useUbbleSession';
import { useTdaeHomeActionSheet } from '@/business/tdae/hooks/useTdaeHomeActionSheet';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';
import { Loaded } from '@/ui/containers/Loaded';
import type { IconProps } from '@/ui/icons/IconSvg';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Clock } from '@/ui/pictures/Clock';
import { Identity } from '@/ui/pictures/Identity';
import { UserError } from '@/ui/pictures/UserError';
import { useBottomSpace } from '@/ui/tab-bar/useBottomSpace';

/**
 * The texts field is the last part of a translation path, so it has to match a group that holds a
 * title, a body and a cta.
 */
type Look = { picture: ComponentType<IconProps>; texts: string; startsCheck?: boolean };

const TODO = { picture: Identity, texts: 'todo', startsCheck: true } as const;

/**
 * With satisfies, each entry is checked against Look while its literal values are kept, and those
 * let the translation keys below stay typed. A status added here is shown without further changes.
 */
const LOOKS = {
  [EnumTdaeStepStatus.TODO]: TODO,
  [EnumTdaeStepStatus.IN_PROGRESS]: TODO,
  [EnumTdaeStepStatus.UNDER_REVIEW]: { picture: Clock, texts: 'under_review', startsCheck: false },
  [EnumTdaeStepStatus.INFORMATIONS_REQUESTED]: {
    picture: UserError,
    texts: 'additional_information_requested',
    startsCheck: true,
  },
  [EnumTdaeStepStatus.REFUSED]: { picture: UserError, texts: 'refused', startsCheck: false },
  [EnumTdaeStepStatus.DISABLED]: { picture: Clock, texts: 'disabled', startsCheck: false },
} as const satisfies Record<string, Look>;

/**
 * Derived from the table, so it can't name a status that has no look.
 */
type ShownStatus = keyof typeof LOOKS;

/** Once the identity is checked, the service itself comes in this screen's place. */
function useLeaveWhenDone(isDone: boolean) {
  const navigation = useNavigation<Navigation>();
  // A status may turn DONE while another screen lies on top. The effect then holds back, and runs
  // again when focus returns, because isFocused is among its dependencies.
  const isFocused = useIsFocused();
  // If the service is already among the navigator's routes, it is navigated to. Otherwise it
  // replaces this screen, so that going back from it doesn't lead to a finished check.
  useEffect(() => {
    if (!isDone || !isFocused) return;
    const isServiceOpen = navigation.getState().routes.some(({ name }) => name === 'SERVICES_TDAE');
    if (isServiceOpen) navigation.navigate('SERVICES_TDAE');
    else navigation.replace('SERVICES_TDAE');
  }, [isDone, isFocused, navigation]);
}

function IdentityStatus({ status }: { status: ShownStatus }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [startSession, { isLoading }] = useUbbleSession();
  // For UNDER_REVIEW this gives the Clock, the group ending in under_review and startsCheck false,
  // so the button goes back. For INFORMATIONS_REQUESTED startsCheck is true, and the same button
  // starts a session.
  const { picture, texts, startsCheck } = LOOKS[status];
  const group = `screens.services.urssaf.identity.${texts}` as const;
  const lines = { weight: 'H4', color: THEME.info[600], centered: true } as const;
  return (
    <View style={{ flex: 1, alignSelf: 'stretch', gap: scaleUsingHeight(16) }}>
      <ScrollView>
        <IllustrationContainer source={picture} color={THEME.white} />
        <Typography.Text
          text={t(`${group}.title`)}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          color={THEME.info[600]}
          centered
          style={{
            lineHeight: scaleUsingWidth(30),
            marginTop: scaleUsingHeight(24),
            marginBottom: scaleUsingHeight(8),
          }}
        />
        <Typography.Text {...lines} text={t(`${group}.body`)} family="MUKTA_REGULAR" />
      </ScrollView>
      <Buttons.Primary
        label={t(`${group}.cta`)}
        withoutSpacing
        noMargin
        loading={isLoading}
        onPress={() => (startsCheck ? startSession() : navigation.goBack())}
      />
    </View>
  );
}

/** How the identity check fares that the declaration service demands, and the way into it. */
export function TdaeLifecycleScreen() {
  useTdaeHomeActionSheet();
  // A push opens the service in a tab.
  const bottomSpace = useBottomSpace();
  // Undefined as long as the lifecycle, its services or this entry is missing, and that absence is
  // what asks for the fetch below.
  const status = useSelector(selectCorporateLifecycle)?.services?.tdae;
  const loading = useLoad(fetchCorporateLifecycle, { isNeeded: !status });
  useLeaveWhenDone(status === EnumTdaeStepStatus.DONE);

  // The test against LOOKS is what makes the cast sound. DONE, or a status that the table doesn't
  // know, gives false and renders nothing, whereas looking it up in IdentityStatus would fail on
  // undefined.
  return (
    <WhitePage
      headerSize="large"
      style={{ paddingHorizontal: scaleUsingWidth(24), paddingBottom: bottomSpace + scaleUsingHeight(24) }}
    >
      <Loaded {...loading} data={status}>
        {(known) => known in LOOKS && <IdentityStatus status={known as ShownStatus} />}
      </Loaded>
    </WhitePage>
  );
}
