import type { InnerScreen } from '@/app/routes/records';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { WhitePage } from '@/ui/pages/WhitePage';

/** "TABBAR > TABBAR_BANK": the screen, and those that were asked for inside it. */
const describe = (name: string, params?: Partial<InnerScreen>): string =>
  params?.screen ? `${name} > ${describe(params.screen, params.params)}` : name;

type StandInProps = { route: { name: string; params?: object } };

/** A white page with the route's name, until the feature brings its screen. */
export function StandIn({ route: { name, params } }: StandInProps) {
  const { t } = useTranslation();
  return (
    <WhitePage headerSize="large" style={{ gap: 16 }}>
      <Typography.Text
        text={describe(name, params)}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H4"
        centered
      />
      <Buttons.Ternary label={t('common.goBack')} onPress={goBackWithRef} />
    </WhitePage>
  );
}
