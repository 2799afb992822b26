import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {getDistanceInMeters} from '@/libs/model/DistanceRequestUtils/facts/distances';
import type {MileageRate} from '@/libs/model/DistanceRequestUtils/facts/rates';
import {getDistanceMerchant} from '@/libs/model/DistanceRequestUtils/relations/display';
import {getRate} from '@/libs/model/DistanceRequestUtils/relations/rate';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {getPolicy} from '@/libs/records/policies';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Policy, Transaction} from '@/types';
import {getCurrency, getDescription, getStoredMerchant} from '../facts/fields';
import {isDistanceRequest} from '../facts/kinds';
import {isExpenseUnreported, isMerchantMissing} from '../facts/states';

export {getDistanceInMeters};

function getPolicyOfTransaction(transaction: Maybe<Transaction>, policy: Maybe<Policy>): Policy | undefined {
    return policy ?? getPolicy(getReportOrDraftReport(transaction?.reportID)?.policyID);
}

/** A distance expense on no report that no rate prices. */
export function isUnreportedAndHasInvalidDistanceRateTransaction(transaction: Maybe<Transaction>, policy?: Maybe<Policy>): boolean {
    const isOnNoReport = !transaction?.reportID || isExpenseUnreported(transaction) || transaction.reportID === CONST.REPORT.SPLIT_REPORT_ID;
    const query = {transaction, policy: getPolicyOfTransaction(transaction, policy), useTransactionDistanceUnit: false};
    return isOnNoReport && isDistanceRequest(transaction) && !getRate(query).rate;
}

/** The distance and the rate of an expense, in the user's language. */
export function describeDistance(transaction: Maybe<Transaction>, {unit, rate}: MileageRate): string {
    return getDistanceMerchant(true, getDistanceInMeters(transaction, unit), unit, rate, getCurrency(transaction), translateLocal);
}

export function getMerchant(transaction: Maybe<Transaction>, policy?: Maybe<Policy>): string {
    if (!isDistanceRequest(transaction)) {
        return getStoredMerchant(transaction);
    }
    const workspace = getPolicyOfTransaction(transaction, policy);
    const isPricedByWorkspace = !isEmptyObject(workspace?.customUnits) && !isUnreportedAndHasInvalidDistanceRateTransaction(transaction, workspace);
    const namesOldCurrency = !transaction?.modifiedMerchant && !!transaction?.modifiedCurrency;
    return isPricedByWorkspace || namesOldCurrency ? describeDistance(transaction, getRate({transaction, policy: workspace})) : getStoredMerchant(transaction);
}

export function getMerchantOrDescription(transaction: Maybe<Transaction>): string {
    return isMerchantMissing(transaction) ? getDescription(transaction) : getMerchant(transaction);
}
