/*
 * Draws the full cover of one guarantee in a modal, and one component serves all the modal routes
 * of the list. The route's name finds the guarantee, whose text group then supplies the title, an
 * optional introduction and up to five numbered paragraphs. Texts that the catalogue lacks are
 * left out, and the insurer's mention closes the page.
 */
import { Fragment } from 'react';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { type TextKey, useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { GUARANTEES } from './guarantees';
import { InsurerMention } from './InsurerMention';

/**
 * The filter also takes `undefined` out of the type of `modal`, which the route type below relies
 * on.
 */
const GUARANTEES_WITH_MODAL = GUARANTEES.filter((guarantee) => guarantee.modal !== undefined);

type InsuranceModalProps = {
  /** Tells the guarantee. */
  route: { name: (typeof GUARANTEES_WITH_MODAL)[number]['modal']['route'] };
};

/** All that a guarantee covers, and who insures it. */
export function InsuranceModal({ route }: InsuranceModalProps) {
  const { t } = useTranslation();
  // The `!` holds because the names that `route` admits are taken from this same list.
  const { texts, modal } = GUARANTEES_WITH_MODAL.find((guarantee) => guarantee.modal.route === route.name)!;

  /** A guarantee has headings, contents or both, under numbers up to 5. */
  const renderText = (name: string, family: 'MUKTA_BOLD' | 'MUKTA_REGULAR') => {
    // Not every guarantee has every key, so a missing one has to give an empty text, not the key
    // itself.
    const text = t(`screens.insurances.premium.${texts}.modal.${name}` as TextKey, { defaultValue: '' });
    // `title_paragraph2` gets space above it, while `content_paragraph2` stays close to its
    // heading.
    const isHeading = name.startsWith('title');
    return text ? (
      <Typography.Text
        text={text}
        family={family}
        weight="H4"
        style={{ marginTop: isHeading ? scaleUsingHeight(16) : 0 }}
      />
    ) : null;
  };

  return (
    <Modal backIcon={Cross}>
      <ModalHeader />
      <ModalScrollView>
        <ModalBody containerStyle={{ alignItems: 'stretch' }}>
          <Typography.Text
            text={t(`screens.insurances.premium.${texts}.modal.title`)}
            role="heading"
            family="MUKTA_BOLD"
            weight="H3"
            centered
          />
          {renderText('title_paragraph', 'MUKTA_REGULAR')}
          {[1, 2, 3, 4, 5].map((number) => (
            <Fragment key={number}>
              {renderText(`title_paragraph${number}`, 'MUKTA_BOLD')}
              {renderText(`content_paragraph${number}`, 'MUKTA_REGULAR')}
            </Fragment>
          ))}
          <InsurerMention insurer={modal.insurer} />
        </ModalBody>
      </ModalScrollView>
    </Modal>
  );
}
