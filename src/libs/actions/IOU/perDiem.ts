/*
 * Edits the allowance lines of a per diem draft and turns the finished entry into an expense for
 * the server. The line functions work on the draft they are given and write it back to the store.
 * Submitting goes through createOnce to a check of the input; then the destination is found, the
 * amount and the merchant are worked out, and the expense is built. The command is sent together
 * with the expense's store updates, and the flow is finished last.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund} from '@/korund';
import {getPerDiemRateCustomUnitRate} from '@/libs/model/PolicyUtils';
import {getPerDiemAmount} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import {getFormattedDateRangeForPerDiem} from '@/libs/text/DateUtils';
import type {Maybe, Policy, Report, Transaction, TransactionCustomUnit, TransactionSubRate} from '@/types';
import {draftKey} from './drafts';
import {type EnteredExpense, type ParticipantParams, toExpenseParameters, toPlainFields} from './enteredExpense';
import {createOnce, finishFlow} from './finishFlow';
import {buildNewExpense} from './newExpense/buildNewExpense';
import {findDestination} from './newExpense/destination';
import type {ExpenseFields, NewExpense, PolicyParams} from './newExpense/types';

const getSubrates = (draft: Maybe<Transaction>) => draft?.comment?.customUnit?.subRates ?? [];

/**
 * This writes the whole draft and not just the lines, so the caller has to pass the current draft:
 * fields that changed since it was read would be overwritten. Each change of the lines also resets
 * the unit's quantity to null. Without a draft nothing is written.
 */
function saveSubrates(draft: Maybe<Transaction>, subRates: TransactionSubRate[]): void {
    if (draft) {
        Korund.set(draftKey(draft.transactionID), {
            ...draft,
            comment: {...draft.comment, customUnit: {...draft.comment?.customUnit, subRates, quantity: null}},
        });
    }
}

/** Only at the end of the list: the index is that of the page, which may be an old one. */
export function addSubrate(draft: Maybe<Transaction>, index: number | string, quantity: number, id: string, name: string, rate: number): void {
    // With two lines, just 2 or '2' adds one. A repeated call with that index does nothing once
    // the draft has three.
    if (Number(index) === getSubrates(draft).length) {
        saveSubrates(draft, [...getSubrates(draft), {quantity, id, name, rate}]);
    }
}

/**
 * Replaces all the values of a line that exists. An index past the end, -1 or text that isn't a
 * number finds no line, and nothing is saved.
 */
export function updateSubrate(draft: Maybe<Transaction>, index: number | string, quantity: number, id: string, name: string, rate: number): void {
    const subRates = getSubrates(draft);
    if (subRates[Number(index)]) {
        saveSubrates(
            draft,
            subRates.map((line, place) => (place === Number(index) ? {quantity, id, name, rate} : line)),
        );
    }
}

/**
 * An index of -1 stands for no line and is ignored. The lines after the removed one move up, so an
 * index taken before the call may then mean another line.
 */
export function removeSubrate(draft: Maybe<Transaction>, index: number | string): void {
    if (Number(index) !== -1) {
        saveSubrates(
            draft,
            getSubrates(draft).filter((_line, place) => place !== Number(index)),
        );
    }
}

/**
 * With just the ID at hand this merges, which leaves the other fields of the draft as they are.
 */
export function clearSubrates(transactionID: string): void {
    Korund.merge(draftKey(transactionID), {comment: {customUnit: {subRates: [], quantity: null}}});
}

/** The destination and the days: "Lisbon, Jan 5, 2026 - Jan 7, 2026". */
export function computePerDiemExpenseMerchant(customUnit: TransactionCustomUnit, policy: Maybe<Policy>): string {
    if (!customUnit.customUnitRateID) {
        return '';
    }
    const name = getPerDiemRateCustomUnitRate(policy, customUnit.customUnitRateID)?.name ?? '';
    const {start, end} = customUnit.attributes?.dates ?? {};
    // The range needs both days. With one of them missing the name stands alone.
    return start && end ? `${name}, ${getFormattedDateRangeForPerDiem(start, end)}` : name;
}

export type PerDiemOptions = {
    report?: Maybe<Report>;
    participantParams: ParticipantParams;
    policyParams?: PolicyParams;
    /**
     * The amount and the merchant aren't asked for, because they are derived from the custom unit.
     */
    transactionParams: Pick<EnteredExpense, 'attendees' | 'billable' | 'category' | 'comment' | 'created' | 'currency' | 'reimbursable' | 'tag'> & {
        customUnit: Maybe<TransactionCustomUnit>;
    };
};

/** Nothing when the expense has no workspace to go to. */
export function getPerDiemExpenseInformation(options: PerDiemOptions): (NewExpense & {fields: ExpenseFields}) | undefined {
    const {report, participantParams, policyParams, transactionParams} = options;
    const {customUnitID, customUnitRateID, subRates, attributes} = transactionParams.customUnit ?? {};
    const destination = findDestination({report, participant: participantParams.participant, policy: policyParams?.policy});
    // This stops before anything is built, since the rate's name is looked up in the workspace.
    if (!destination?.policy) {
        return undefined;
    }
    // The fields are picked one by one, so the quantity that the draft functions reset doesn't get
    // into the expense.
    const customUnit = {customUnitID, customUnitRateID, subRates, attributes, name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL};
    const amount = getPerDiemAmount(subRates, transactionParams.currency);
    const plain = toPlainFields({...transactionParams, amount, merchant: computePerDiemExpenseMerchant(customUnit, destination.policy)});
    // The type and the custom unit come last and win over what the plain comment may hold.
    const fields = {...plain, comment: {...plain.comment, type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit}};
    // The fields go back with the expense, because createPerDiemExpense makes the command's
    // parameters from them.
    return {...buildNewExpense({destination, policyParams, expense: fields, quickAction: CONST.QUICK_ACTIONS.PER_DIEM}), fields};
}

function createPerDiemExpense(options: PerDiemOptions): undefined {
    const policy = options.policyParams?.policy;
    const {customUnitID, customUnitRateID, subRates, attributes} = options.transactionParams.customUnit ?? {};
    // The workspace must come with the options here, even if findDestination could settle on one
    // without it. An empty list of lines stops the expense just as a missing one does.
    if (!policy?.id || !customUnitID || !customUnitRateID || !subRates?.length || !attributes?.dates) {
        return;
    }
    const expense = getPerDiemExpenseInformation(options);
    if (!expense) {
        return;
    }
    const {currency, comment, created, category, tag, billable, reimbursable, attendees} = toExpenseParameters(expense.fields, expense);
    const rate = getPerDiemRateCustomUnitRate(policy, customUnitRateID);
    playSound(SOUNDS.DONE);
    // The IDs are those the expense was built with, so the command and the store updates speak of
    // the same records. The lines and the rate are sent as JSON text.
    write(
        WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST,
        {
            policyID: policy.id,
            customUnitID,
            customUnitRateID,
            customUnitRate: JSON.stringify({id: rate?.customUnitRateID, name: rate?.name}),
            subRates: JSON.stringify(subRates),
            startDateTime: attributes.dates.start,
            endDateTime: attributes.dates.end,
            currency,
            description: comment,
            created,
            category,
            tag,
            billable,
            reimbursable,
            attendees,
            ...expense.ids,
        },
        expense.korundData,
    );
    // The early returns above don't get here, so the flow isn't finished when nothing was sent.
    finishFlow(expense);
}

/** Claims a workspace's allowance for days away. Nothing happens while the destination, the lines or the dates are missing. */
export function submitPerDiemExpense(options: PerDiemOptions): void {
    createOnce([options.participantParams, options.transactionParams], () => createPerDiemExpense(options));
}
