import { Radio } from '@/ui/icons/Radio';
import { RadioFilled } from '@/ui/icons/RadioFilled';

/** The circle of a radio button. */
export function RadioMark({ isFilled = false }: { isFilled?: boolean }) {
  return isFilled ? <RadioFilled /> : <Radio />;
}
