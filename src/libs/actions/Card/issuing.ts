// How an administrator issues one of the app's own cards. The answers outlive their pages, until the card is there or the person gives up.
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildRequestUpdates} from '@/libs/actions/settings/buildRequestUpdates';
import {getDefaultCardName} from '@/libs/model/CardUtils';
import {read, write} from '@/libs/network/API';
import type {IssueNewCard} from '@/types';

const {ISSUE_NEW_LEDGERRA_CARD} = KORUNDKEYS.COLLECTION;
const {ISSUE_NEW_LEDGERRA_CARD_FORM, ISSUE_NEW_LEDGERRA_CARD_FORM_DRAFT} = KORUNDKEYS.FORMS;

type FlowChange = {
    policyID: string;
    step?: IssueNewCard['currentStep'];
    data?: IssueNewCard['data'];
    isEditing?: boolean;
    isChangeAssigneeDisabled?: boolean;
};

/** Leads to a step, and keeps what was answered. */
export function setIssueNewCardStepAndData({policyID, step, data, isEditing, isChangeAssigneeDisabled}: FlowChange): void {
    Korund.merge(memberKey(ISSUE_NEW_LEDGERRA_CARD, policyID), {
        ...(step && {currentStep: step}),
        ...(data && {data}),
        ...(isEditing !== undefined && {isEditing}),
        ...(isChangeAssigneeDisabled !== undefined && {isChangeAssigneeDisabled}),
        // What was refused says nothing about other answers.
        errors: null,
    });
}

export function clearIssueNewCardFormData(): void {
    Korund.update([setUpdate(ISSUE_NEW_LEDGERRA_CARD_FORM, null), setUpdate(ISSUE_NEW_LEDGERRA_CARD_FORM_DRAFT, null)]);
}

export function clearIssueNewCardFlow(policyID: string): void {
    Korund.set(memberKey(ISSUE_NEW_LEDGERRA_CARD, policyID), null);
    clearIssueNewCardFormData();
}

/** The name that a new card gets, until the administrator types another. */
export const getCardDefaultName = (firstName: string | undefined): string => getDefaultCardName(firstName);

/** Loads what the pages of issuing a card choose from. */
export function startIssueNewCardFlow(policyID: string): void {
    read(READ_COMMANDS.START_ISSUE_NEW_CARD_FLOW, {policyID});
}

/** Issues the card. A page waits for the answer. @param fundID the fund that pays for the card */
export function issueLedgerraCard(
    fundID: number,
    policyID: string,
    feedCountry: string,
    validateCode: string,
    data: Required<IssueNewCard>['data'] | undefined,
): void {
    if (!data) {
        return;
    }
    const {assigneeEmail = '', limit = 0, limitType = CONST.LEDGERRA_CARD.LIMIT_TYPES.SMART, cardTitle = '', cardType} = data;
    const key = memberKey(ISSUE_NEW_LEDGERRA_CARD, policyID);
    const {optimisticData = [], ...later} = buildRequestUpdates(key, 'isLoading', {done: {isSuccessful: true}});
    const lists = {...later, optimisticData: [...optimisticData, mergeUpdate(key, {isSuccessful: null})]};
    const card = {assigneeEmail, limit, limitType, cardTitle, validateCode, domainAccountID: fundID};
    if (cardType === CONST.LEDGERRA_CARD.CARD_TYPE.PHYSICAL) {
        write(WRITE_COMMANDS.CREATE_LEDGERRA_CARD, {...card, feedCountry}, lists);
    } else {
        write(WRITE_COMMANDS.CREATE_ADMIN_ISSUED_VIRTUAL_CARD, {...card, policyID}, lists);
    }
}
