/*
 * Decides which workspaces a user can claim per diem in, and moves a draft between workspaces and
 * destinations. Both moves first compare the new choice with what the draft holds and write
 * nothing if it is the same, so going back and forth keeps the lines already entered. A real
 * change clears what belonged to the old choice. The draft handed in has to be current, since the
 * comparison rests on it.
 */
import {CONST} from '@/CONST';
import {
    clearSubrates,
    setCustomUnitID,
    setCustomUnitRateID,
    setMoneyRequestCategory,
    setMoneyRequestCurrency,
    setMoneyRequestParticipantsFromReport,
    setMoneyRequestReportID,
    setMoneyRequestTag,
} from '@/libs/actions/IOU';
import {getOfferedCategory} from '@/libs/model/CategoryUtils';
import {findDraftPlace} from '@/libs/model/ConfirmationUtils';
import {canSubmitPerDiemExpenseFromWorkspace, getActivePolicies, getPerDiemCustomUnit, getPersonalPolicy} from '@/libs/model/PolicyUtils';
import {getPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {getRateID} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {Policy, Report} from '@/types';
import type {Step} from '../frame';

type Draft = Pick<Step, 'action' | 'transaction' | 'transactionID'>;

export function getOwnChat({id}: Policy): Report | undefined {
    return getPolicyExpenseChat(getCurrentUserAccountID(), id);
}

/**
 * The user's own expense chat is required as well, because a draft is sent to that chat.
 */
export function canClaimPerDiem(policy: Policy): boolean {
    return canSubmitPerDiemExpenseFromWorkspace(policy) && !!getOwnChat(policy);
}

export function getPerDiemWorkspaces(): Policy[] {
    return getActivePolicies(getAllPolicies(), getCurrentUserEmail()).filter(canClaimPerDiem);
}

export function takePerDiemUnit(transactionID: string, policy: Policy | undefined): void {
    const unit = getPerDiemCustomUnit(policy);
    // A workspace without a per diem unit, or no workspace at all, still gets a unit ID: the
    // placeholder one, not undefined.
    setCustomUnitID(transactionID, unit?.customUnitID ?? CONST.CUSTOM_UNITS.FAKE_P2P_ID);
    setMoneyRequestCategory(transactionID, getOfferedCategory(policy?.id, unit?.defaultCategory));
}

/** Sends a draft from the create button to a workspace, without what it had of another. Gives the user's chat there. */
export function enterWorkspace({action, transaction, transactionID}: Draft, policy: Policy): Report | undefined {
    const chat = getOwnChat(policy);
    // Without a chat the draft stays untouched and the caller gets undefined. If the draft is
    // already in this workspace, the chat is returned and the lines, tag and rate stay.
    if (!chat || findDraftPlace(transaction, undefined).policy?.id === policy.id) {
        return chat;
    }
    // The expense stays unreported only if all four fail: it is being created, from the create
    // button, and neither this workspace nor the personal one reports automatically.
    const isReported = action !== CONST.IOU.ACTION.CREATE || !transaction?.isFromGlobalCreate || policy.autoReporting || getPersonalPolicy()?.autoReporting;
    setMoneyRequestReportID(transactionID, isReported ? chat.reportID : CONST.REPORT.UNREPORTED_REPORT_ID);
    // The participants come from the chat even when the draft is left unreported, so the workspace
    // is still known from them.
    setMoneyRequestParticipantsFromReport(transactionID, chat, getCurrentUserAccountID());
    takePerDiemUnit(transactionID, policy);
    setMoneyRequestTag(transactionID, '');
    // Rate and lines belong to the former unit and have no meaning under the new one.
    setCustomUnitRateID(transactionID, undefined);
    clearSubrates(transactionID);
    return chat;
}

/** The subrates of one destination are not those of another. Choosing the same one again keeps them. */
export function saveDestination(
    {transaction, transactionID}: Draft,
    customUnitID: string,
    {keyForList, currency}: {keyForList: string; currency: string},
): void {
    // On the same rate even the currency is left alone. On another, the unit, rate and currency
    // change together and the old lines go.
    if (keyForList !== getRateID(transaction)) {
        setCustomUnitID(transactionID, customUnitID);
        setCustomUnitRateID(transactionID, keyForList);
        setMoneyRequestCurrency(transactionID, currency);
        clearSubrates(transactionID);
    }
}
