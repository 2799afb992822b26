import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {getDistanceInMeters} from '@/libs/model/DistanceRequestUtils';
import {getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {findSelfDMReportID} from '@/libs/model/ReportUtils';
import {hasDistanceCustomUnit, isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {getTransaction} from '@/libs/records/transactions';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {GTM} from '@/libs/services/telemetry';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Policy} from '@/types';
import {type EnteredExpense, toExpenseParameters, toPlainFields, withPrice} from './enteredExpense';
import {getConvertTrackedExpenseInformation, type TrackedExpense} from './leavePersonalSpace';
import {buildNewExpense} from './newExpense/buildNewExpense';
import type {Destination, ExpenseFields, NewExpense, NewExpenseOptions} from './newExpense/types';

const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** A tracked expense as it will lie on its report. Nothing has been written yet. */
export type Move = {destination: Destination; entered: EnteredExpense; fields: ExpenseFields; tracked: TrackedExpense; expense: NewExpense};

/** A workspace that comes into being with the move. */
export type CreatedWorkspace = {params: CommandParameters[typeof WRITE_COMMANDS.CREATE_WORKSPACE]} & UpdateLists;

/** Nothing when the expense isn't in the personal space any more, as after a first press of the same button. */
export function prepareMove(entered: EnteredExpense, options: Omit<NewExpenseOptions, 'expense' | 'moved'>): Move | undefined {
    const chatReportID = entered.linkedTrackedExpenseReportID ?? findSelfDMReportID();
    const reportAction = getReportAction(chatReportID, entered.linkedTrackedExpenseReportAction?.reportActionID);
    const transaction = getTransaction(reportAction && getLinkedTransactionID(reportAction));
    if (!chatReportID || !reportAction || !transaction || !isExpenseUnreported(transaction)) {
        return undefined;
    }
    const {destination} = options;
    const {customUnitRateID, distance: quantity, actionableWhisperReportActionID, isLinkedTrackedExpenseReportArchived: isChatReportArchived} = entered;
    const meters = getDistanceInMeters(transaction, transaction.comment?.customUnit?.distanceUnit);
    // A person is asked for the amount alone: what only a workspace knows stays as it was.
    const {category, tag, billable} = transaction;
    const plain = toPlainFields({...entered, receipt: undefined, ...(destination.person && {category, tag, billable, taxAmount: 0, taxCode: ''})});
    const fields = hasDistanceCustomUnit(transaction) ? withPrice(plain, destination.policy, {customUnitRateID, quantity, meters}) : plain;
    return {
        destination,
        entered,
        fields,
        tracked: {chatReportID, transactionID: transaction.transactionID, reportAction, actionableWhisperReportActionID, isChatReportArchived},
        expense: buildNewExpense({...options, expense: fields, moved: {transaction, action: reportAction}}),
    };
}

function describeMove({entered, fields, tracked, expense}: Move, resolution: TrackedExpense['resolution']) {
    const {ids} = expense;
    const {modifiedExpenseReportActionID, ...left} = getConvertTrackedExpenseInformation({...tracked, resolution}, ids.transactionThreadReportID ?? '');
    const parameters = {
        transactionID: ids.transactionID,
        distance: entered.distance,
        actionableWhisperReportActionID: tracked.actionableWhisperReportActionID,
        moneyRequestReportID: ids.iouReportID,
        moneyRequestCreatedReportActionID: ids.createdIOUReportActionID,
        moneyRequestPreviewReportActionID: ids.reportActionID,
        reportPreviewReportActionID: ids.reportPreviewReportActionID,
        transactionThreadReportID: ids.transactionThreadReportID,
        createdReportActionIDForThread: ids.createdReportActionIDForThread,
        modifiedExpenseReportActionID,
    };
    return {parameters, entries: toExpenseParameters(fields, expense), korundData: joinUpdateLists(left, expense.korundData)};
}

function describeMoveToWorkspace(move: Move, resolution: TrackedExpense['resolution'], created?: CreatedWorkspace) {
    const {parameters, entries, korundData} = describeMove(move, resolution);
    const {policyName, ownerEmail, adminsChatReportID, adminsCreatedReportActionID, customUnitID, engagementChoice, guidedSetupData} = created?.params ?? {};
    return {
        parameters: {
            ...parameters,
            ...entries,
            policyName,
            ownerEmail,
            adminsChatReportID,
            adminsCreatedReportActionID,
            customUnitID,
            engagementChoice,
            guidedSetupData,
            policyID: move.destination.chat.policyID,
            description: entries.comment,
            policyCurrency: created?.params.currency,
            policyExpenseChatReportID: created?.params.expenseChatReportID,
            policyExpenseCreatedReportActionID: created?.params.expenseCreatedReportActionID,
            customUnitRateID: created?.params.customUnitRateID ?? move.fields.comment?.customUnit?.customUnitRateID,
        },
        korundData: {
            ...joinUpdateLists(created, korundData),
            // Taken back in the other order, or the expense would leave traces in the chat of a workspace that has gone.
            failureData: joinUpdateLists(korundData, created).failureData,
        },
    };
}

export function addTrackedExpenseToPolicy(move: Move): void {
    const {parameters, korundData} = describeMoveToWorkspace(move, CONST.IOU.ACTION.SUBMIT);
    write(WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY, parameters, korundData);
}

/** Hands a tracked expense in to a workspace, or asks a person for it. */
export function convertTrackedExpenseToRequest(move: Move): void {
    const {person} = move.destination;
    if (!person) {
        addTrackedExpenseToPolicy(move);
        return;
    }
    const {parameters, entries, korundData} = describeMove(move, CONST.IOU.ACTION.SUBMIT);
    const {amount, currency, comment, created, merchant} = entries;
    const {chatReportID, createdChatReportActionID} = move.expense.ids;
    write(
        WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST,
        {
            amount,
            currency,
            comment,
            created,
            merchant,
            chatReportID,
            createdChatReportActionID,
            ...parameters,
            attendees: move.entered.attendees,
            payerAccountID: person.accountID,
            payerEmail: person.login,
        },
        korundData,
    );
}

export function categorizeTrackedExpense(move: Move, created?: CreatedWorkspace): void {
    const {parameters, korundData} = describeMoveToWorkspace(move, CONST.IOU.ACTION.CATEGORIZE, created);
    write(WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE, parameters, korundData);
    if (created) {
        GTM.publishEvent(CONST.ANALYTICS.EVENT.WORKSPACE_CREATED, getCurrentUserAccountID());
    }
}

function inviteAccountant(policy: Policy | undefined, email: string): UpdateLists | undefined {
    if (!policy || policy.employeeList?.[email]) {
        return undefined;
    }
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policy.id);
    return takenBack(
        [mergeUpdate(key, {employeeList: {[email]: {email, role: CONST.POLICY.ROLE.USER, pendingAction: ADD}}})],
        [mergeUpdate(key, {employeeList: {[email]: {pendingAction: null}}})],
    );
}

/** Takes the expense to a workspace, and lets the accountant into the user's chat there. */
export function shareTrackedExpense(move: Move, accountantLogin: string, created?: CreatedWorkspace): void {
    const {parameters, korundData} = describeMoveToWorkspace(move, CONST.IOU.ACTION.SHARE, created);
    const accountantEmail = addSMSDomainIfPhoneNumber(accountantLogin).toLowerCase();
    const invitation = inviteAccountant(move.destination.policy, accountantEmail);
    write(WRITE_COMMANDS.SHARE_TRACKED_EXPENSE, {...parameters, accountantEmail}, joinUpdateLists(korundData, invitation));
}
