import {CONST} from '@/CONST';
import type {Maybe, Policy, ValueOf} from '@/types';
import {hasAccountingConnections} from './connections';

export type PolicyFeatureName = ValueOf<typeof CONST.POLICY.MORE_FEATURES>;

const {MORE_FEATURES} = CONST.POLICY;

export function isPolicyFeatureEnabled(policy: Maybe<Policy>, featureName: PolicyFeatureName): boolean {
    switch (featureName) {
        case MORE_FEATURES.ARE_TAXES_ENABLED:
            return !!policy?.tax?.trackingEnabled;
        case MORE_FEATURES.ARE_CONNECTIONS_ENABLED:
            return !!policy?.areConnectionsEnabled || hasAccountingConnections(policy);
        case MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED:
            return !!policy?.receiptPartners?.enabled;
        default:
            return !!policy?.[featureName];
    }
}

export function hasInvoicingDetails(policy: Maybe<Policy>): boolean {
    return !!policy?.invoice?.companyName && !!policy.invoice.companyWebsite;
}

/** A rate that is one of the workspace's two defaults can be neither switched off nor deleted. */
export function canEditTaxRate(policy: Maybe<Policy>, taxCode: string): boolean {
    return policy?.taxRates?.defaultExternalID !== taxCode && policy?.taxRates?.foreignTaxDefault !== taxCode;
}
