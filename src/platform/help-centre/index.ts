import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { HelpCentre } from './helpCentreTypes';
import { standIn } from './standIn';

/** The vendor's own kit where the build has it. */
export const helpCentre: HelpCentre =
  TurboModuleRegistry.get<TurboModule & HelpCentre>('ZendeskHelper') ?? standIn;
