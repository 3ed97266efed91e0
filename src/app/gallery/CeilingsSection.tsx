/*
 * Shows the ceiling item at three levels of use, followed by two pictures.
 */
import { CeilingItem } from '@/ui/block/CeilingItem';
import { AddBeneficiary } from '@/ui/pictures/AddBeneficiary';
import { MessageValidation } from '@/ui/pictures/MessageValidation';
import { GalleryPage } from './GalleryPage';

export function CeilingsSection() {
  // The left value against the right one sets the level: 370.5 of 3000 is about 12 %, 2400 is 80 %
  // and 2910 is 97 %.
  return (
    <GalleryPage>
      <CeilingItem value={2629.5} leftValue={370.5} rightValue={3000} update={() => {}} />
      <CeilingItem label="Entre 80 et 90 %" value={600} leftValue={2400} rightValue={3000} />
      <CeilingItem label="Au-delà" value={90} leftValue={2910} rightValue={3000} />
      <AddBeneficiary />
      <MessageValidation />
    </GalleryPage>
  );
}
