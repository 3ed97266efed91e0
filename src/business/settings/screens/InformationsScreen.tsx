/*
 * Shows a caption and, under it, one string that identifies the build. Its values come from a JSON
 * file bundled with the code, so they change only when another bundle runs. The row of
 * `SettingsScreen` that leads here depends on the `canUseVersionNumber` feature.
 */
import version from '@assets/version.json';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { WhitePage } from '@/ui/pages/WhitePage';

/** Which build runs on this phone, for the support team. */
export function InformationsScreen() {
  const { t } = useTranslation();
  // The three values are joined by hyphens in a fixed order: version `2.1.0`, version code 57 and
  // OTA code 3 would read `2.1.0-57-3`.
  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ gap: scaleUsingHeight(4) }}>
      <Typography.Text
        text={t('screens.informations.versionNumber')}
        family="MONTSERRAT_BOLD"
        weight="H5"
        color={THEME.info[400]}
        style={{ marginTop: scaleUsingHeight(24), textTransform: 'uppercase' }}
      />
      <Typography.Text
        text={`${version.version}-${version.versionCode}-${version.otaVersionCode}`}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[800]}
      />
    </WhitePage>
  );
}
