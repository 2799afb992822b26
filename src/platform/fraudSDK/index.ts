import {requireOptionalNativeModule} from 'expo';
import type {FraudSDK} from './types';

export type {FraudAttributeFormat, FraudSDK} from './types';

/** Absent in builds without the vendor's library. */
export const fraudSDK: FraudSDK | null = requireOptionalNativeModule<FraudSDK>('FraudProtectionSDK');
