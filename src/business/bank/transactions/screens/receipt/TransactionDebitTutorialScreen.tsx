/*
 * Shows a tutorial of two slides in a small modal, built from a fixed list that pairs each picture
 * with its texts.
 */
import { ExpenseValidated } from '@/business/bank/transactions/pictures/ExpenseValidated';
import { ReceiptCamera } from '@/business/bank/transactions/pictures/ReceiptCamera';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { TutorialModal } from '@/ui/tutorial/TutorialModal';
import { TutorialSlide } from '@/ui/tutorial/TutorialSlide';

/**
 * Slides come in this order. The key serves React and the translations: firstSlide reads
 * tutorial.firstSlide.title and tutorial.firstSlide.content, so a new slide needs both texts under
 * its key.
 */
const SLIDES = [
  { Picture: ReceiptCamera, key: 'firstSlide' },
  { Picture: ExpenseValidated, key: 'secondSlide' },
] as const;

/** Shows once what a receipt is good for. */
export function TransactionDebitTutorialScreen() {
  const { t } = useTranslation();
  return (
    <TutorialModal
      size={EnumModalSize.SMALL}
      slides={SLIDES.map(({ Picture, key }) => (
        <TutorialSlide
          key={key}
          picture={<Picture />}
          title={t(`screens.bankTransaction.accountingEntry.tutorial.${key}.title`)}
          text={t(`screens.bankTransaction.accountingEntry.tutorial.${key}.content`)}
        />
      ))}
    />
  );
}
