/*
 * Draws one row of the list of steps: its icon, its name, a line of text and perhaps a mark at the
 * end. The status is looked up in `LOOKS`, and what is found there sets the text, its colour and
 * the mark together.
 */
import type { ComponentType, ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { EnumKycSummarySteps } from '@/business/corporate/corporateConstants';
import type { KycStepStatus } from '@/business/corporate/corporateTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { DocumentEdit } from '@/ui/icons/DocumentEdit';
import { Erase } from '@/ui/icons/Erase';
import type { IconProps } from '@/ui/icons/IconSvg';
import { OkRounded } from '@/ui/icons/OkRounded';
import { Pending } from '@/ui/icons/Pending';

/** A step that isn't named here has yet to begin, and shows what it is about. */
const LOOKS: Partial<Record<string, { color: string; icon: ComponentType<IconProps> }>> = {
  done: { color: THEME.success.default, icon: OkRounded },
  in_progress: { color: THEME.primary.default, icon: Pending },
  under_review: { color: THEME.primary.default, icon: Pending },
  additional_information_requested: { color: THEME.warning.default, icon: DocumentEdit },
  refused: { color: THEME.danger.default, icon: Erase },
};

type KycSummaryStepProps = {
  icon: ReactElement;
  name: EnumKycSummarySteps;
  /**
   * May be missing; the row then looks like one that has yet to begin.
   */
  status?: KycStepStatus;
  /**
   * Comes last in the row's styles and so wins over them. The list passes `false` for its first
   * row, which React Native ignores.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A step on the way to an account, and how far it is. */
export function KycSummaryStep({ icon, name, status, containerStyle }: KycSummaryStepProps) {
  const { t } = useTranslation();
  const look = status && LOOKS[status];
  const texts = 'screens.kyc.summary.steps';
  // Capitalized because JSX would take a lower-case name for a built-in element.
  const Mark = look?.icon;
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: scaleUsingWidth(14),
          padding: scaleUsingWidth(14),
        },
        status === 'disabled' && { opacity: 0.6 },
        containerStyle,
      ]}
    >
      {icon}
      <View style={{ flex: 1 }}>
        <Typography.Text text={t(`${texts}.${name}.name`)} family="MUKTA_BOLD" weight="H4" />
        <Typography.Text
          text={look ? t(`${texts}.status.${status as 'done'}`) : t(`${texts}.${name}.desc`)}
          family="MUKTA_REGULAR"
          weight="H5"
          color={look?.color ?? THEME.info[500]}
          style={{ lineHeight: scaleUsingWidth(18) }}
        />
      </View>
      {Mark && <Mark size={24} color={look.color} />}
    </View>
  );
}
