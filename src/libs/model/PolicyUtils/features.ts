import {CONST} from '@/CONST';
import type {Policy, ValueOf} from '@/types';

export type PolicyFeatureName = ValueOf<typeof CONST.POLICY.MORE_FEATURES>;

const {MORE_FEATURES} = CONST.POLICY;

export function isPolicyFeatureEnabled(policy: Policy | null | undefined, featureName: PolicyFeatureName): boolean {
    switch (featureName) {
        case MORE_FEATURES.ARE_TAXES_ENABLED:
            return !!policy?.tax?.trackingEnabled;
        case MORE_FEATURES.ARE_CONNECTIONS_ENABLED:
            return policy?.areConnectionsEnabled ?? Object.keys(policy?.connections ?? {}).length > 0;
        case MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED:
            return !!policy?.receiptPartners?.enabled;
        default:
            return !!policy?.[featureName];
    }
}
