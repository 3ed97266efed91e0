/*
 * Sets a step's title and body text above its form, in a fragment, so that the children are laid
 * out directly by the container of the step. The title has the heading role for screen readers.
 */
import type { ReactNode } from 'react';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';

type DocumentsConfigurationStepLayoutProps = { title: string; body: string; children: ReactNode };

/** What a step is about, above its form. */
export const DocumentsConfigurationStepLayout = ({
  title,
  body,
  children,
}: DocumentsConfigurationStepLayoutProps) => (
  <>
    <Typography.Text
      text={title}
      role="heading"
      family="MONTSERRAT_BOLD"
      weight="H2"
      style={{ marginBottom: scaleUsingHeight(8) }}
    />
    <Typography.Text
      text={body}
      family="MUKTA_REGULAR"
      weight="H4"
      color={THEME.info[400]}
      style={{ marginBottom: scaleUsingHeight(16) }}
    />
    {children}
  </>
);
