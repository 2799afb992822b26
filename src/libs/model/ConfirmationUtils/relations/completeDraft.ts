import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDistanceInMeters, getTaxableAmount} from '@/libs/model/DistanceRequestUtils/facts/distances';
import {priceTrip} from '@/libs/model/DistanceRequestUtils/facts/price';
import {getCustomUnitRateID, getMileageRates} from '@/libs/model/DistanceRequestUtils/facts/rates';
import {getDistanceRateCustomUnit, getPerDiemRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import {getPersonalPolicy} from '@/libs/model/PolicyUtils/relations/lookups';
import {getRateID} from '@/libs/model/TransactionUtils/facts/fields';
import {isDistanceRequest, isManagedCardTransaction, isManualDistanceRequest, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {getPerDiemAmount} from '@/libs/model/TransactionUtils/facts/perDiem';
import {getDefaultTaxCode, getIncludedTax, getTaxValue} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Maybe, Policy, Transaction} from '@/types';

export function tracksTax(policy: Maybe<Policy>, expense: Maybe<Transaction>): boolean {
    if (!policy?.tax?.trackingEnabled || isPerDiemRequest(expense)) {
        return false;
    }
    return !isDistanceRequest(expense) || !!getDistanceRateCustomUnit(policy)?.attributes?.taxEnabled;
}

/** The rate that was chosen, unless it is one of another workspace or switched off. */
function findRateID(draft: Transaction, policy: Policy | undefined): string {
    const lastSelectedDistanceRates = Korund.get(KORUNDKEYS.NVP_LAST_SELECTED_DISTANCE_RATES);
    return (
        getMileageRates(policy)[getRateID(draft) ?? '']?.customUnitRateID ??
        getCustomUnitRateID({reportID: draft.transactionID, isPolicyExpenseChat: !!policy, policy, lastSelectedDistanceRates})
    );
}

function withTripPrice(draft: Transaction, policy: Policy | undefined): Transaction {
    const {quantity: typed, distanceUnit} = draft.comment?.customUnit ?? {};
    const ownCurrency = draft.linkedTrackedExpenseReportAction ? draft.currency : (getPersonalPolicy()?.outputCurrency ?? draft.currency);
    const trip = {customUnitRateID: findRateID(draft, policy), currency: ownCurrency};
    const unit = priceTrip(policy, trip).customUnit.distanceUnit;
    // What was typed in one unit stays the same length when the rate counts in the other.
    const isAsTyped = isManualDistanceRequest(draft) && (distanceUnit ?? unit) === unit;
    const length = isAsTyped ? {quantity: typed ?? 0} : {meters: getDistanceInMeters(draft, distanceUnit ?? unit)};
    const {amount, currency, customUnit} = priceTrip(policy, {...trip, ...length});
    return {...draft, amount, currency, comment: {...draft.comment, customUnit}};
}

/** Each line at the amount that the workspace has now, which may have changed since it was chosen. One that has gone is left for the checks. */
function withAllowance(draft: Transaction, policy: Policy | undefined): Transaction {
    const customUnit = draft.comment?.customUnit;
    const destination = draft.linkedTrackedExpenseReportAction ? undefined : getPerDiemRateCustomUnitRate(policy, customUnit?.customUnitRateID);
    const subRates = customUnit?.subRates?.map((line) => {
        const {name, rate} = destination?.subRates?.find(({id}) => id === line.id) ?? line;
        return {...line, name, rate};
    });
    const currency = destination?.currency ?? draft.currency;
    return {...draft, currency, amount: getPerDiemAmount(subRates, currency), comment: {...draft.comment, customUnit: {...customUnit, subRates}}};
}

/** The tax that a rate gives on an expense, without a sign. */
function getTaxByRate(expense: Transaction, policy: Maybe<Policy>, taxCode: string | undefined): number {
    const meters = getDistanceInMeters(expense, expense.comment?.customUnit?.distanceUnit);
    const taxed = isDistanceRequest(expense) ? getTaxableAmount(policy, getRateID(expense), meters) : Math.abs(expense.amount);
    const percentage = getTaxValue(policy, expense, taxCode);
    return percentage ? getIncludedTax(percentage, taxed, expense.currency) : 0;
}

function findTax(expense: Transaction, policy: Policy | undefined): Pick<Transaction, 'taxAmount' | 'taxCode'> {
    if (!tracksTax(policy, expense)) {
        return {taxAmount: undefined, taxCode: undefined};
    }
    const isKnown = !!getTaxValue(policy, expense, expense.taxCode);
    const taxCode = isKnown ? expense.taxCode : getDefaultTaxCode(policy, expense);
    // A tax of another workspace goes together with its amount, and that of a trip follows from its rate alone.
    const isEntered = (isKnown || !expense.taxCode) && !isDistanceRequest(expense);
    const size = Math.abs((isEntered ? expense.taxAmount : undefined) ?? getTaxByRate(expense, policy, taxCode));
    return {taxCode, taxAmount: expense.amount < 0 ? 0 - size : size};
}

/** A draft with all that follows from what was entered: price, tax, and the defaults of its workspace. This is shown, and this is sent. */
export function completeDraft(draft: Transaction, policy: Policy | undefined): Transaction {
    const priced = isDistanceRequest(draft) ? withTripPrice(draft, policy) : isPerDiemRequest(draft) ? withAllowance(draft, policy) : draft;
    const {defaultBillable: isBillableOff = true, reimbursable: isFixed = false} = policy?.disabledFields ?? {};
    // Nobody is paid back what the company's card has paid, whatever the workspace does with the others.
    const isReimbursableFixed = isFixed && !isManagedCardTransaction(draft);
    return {
        ...priced,
        ...findTax(priced, policy),
        // What an expense that is being moved had kept of its tax. This one is worked out anew.
        taxName: undefined,
        taxValue: undefined,
        billable: !!policy && !isBillableOff && (draft.billable ?? !!policy.defaultBillable),
        reimbursable: !policy || ((isReimbursableFixed ? undefined : draft.reimbursable) ?? policy.defaultReimbursable ?? true),
    };
}
