import type {FraudSDK} from './types';

export type {FraudAttributeFormat, FraudSDK} from './types';

/** The vendor's library is for phones. */
export const fraudSDK: FraudSDK | null = null;
