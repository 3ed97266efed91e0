import type { ReactElement } from 'react';
import { Typography } from '@/design-system/components/typography/Typography';
import { ModalHeader } from '@/ui/modals/ModalHeader';

/** The title row of a form in a modal. */
export const ModalTitle = ({ text, actionRight }: { text: string; actionRight?: ReactElement }) => (
  <ModalHeader actionRight={actionRight}>
    <Typography.Text text={text} role="heading" family="MONTSERRAT_EXTRABOLD" weight="H5" centered />
  </ModalHeader>
);
