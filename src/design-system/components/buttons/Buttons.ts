/*
 * Gathers the six button components under one name, so that a screen can write `Buttons.Primary`
 * after one import.
 */
import { CopyMail } from './CopyMail';
import { Icon } from './Icon';
import { IconsWithLabel } from './IconsWithLabel';
import { Primary } from './Primary';
import { Secondary } from './Secondary';
import { Ternary } from './Ternary';

export const Buttons = { Primary, Secondary, Ternary, Icon, CopyMail, IconsWithLabel };
