import { CorporateCard } from './CorporateCard';
import { Message } from './Message';

export const Blocks = { CorporateCard, Message };
