/*
 * Gathers the text components into one object, so that a screen imports a single name and writes
 * `Typography.Title` or `Typography.Price`.
 */
import { Amount } from './Amount';
import { Bold } from './Bold';
import { BrushTitle } from './BrushTitle';
import { Link } from './Link';
import { MixedText } from './MixedText';
import { Price } from './Price';
import { Subtitle } from './Subtitle';
import { Text } from './Text';
import { Title } from './Title';

export const Typography = { Bold, Amount, Text, MixedText, Title, Subtitle, Link, BrushTitle, Price };
