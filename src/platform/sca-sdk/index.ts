import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { ScaSdk } from './scaSdkTypes';
import { standIn } from './standIn';

/** The vendor's own kit where the build has it. */
export const scaSdk: ScaSdk = TurboModuleRegistry.get<TurboModule & ScaSdk>('RNModirumSDK') ?? standIn;
