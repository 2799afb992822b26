import {randomBytes} from 'node:crypto';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {
    buildDefaultCategories,
    buildDefaultDistanceUnit,
    buildNewWorkspace,
    type ChosenFeature,
    type FirstNames,
    wantsWorkflows,
} from '@/libs/model/PolicyUtils/facts/newWorkspace';
import type {IntroSelected, Policy, PolicyEmployee, Report} from '@/types';
import {Refusal} from '../../commands/Refusal';
import {createToken} from '../../storage/Secrets';
import {buildChat} from '../builders';
import {askToConfirm} from '../people/confirming';
import {getFirstNames} from '../people/firstNames';
import type {Records} from '../Records';
import {addToReceiptPartner} from '../reports/receiptPartner';
import {findExpenseChat} from '../reports/reportPlaces';
import {admitToExpenseChat, admitToMoney} from './workspacePlaces';

const {COLLECTION} = KORUNDKEYS;
const {CHAT_TYPE, ROLE, STATE_NUM, STATUS_NUM, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;

/** Whoever runs a workspace has somebody to call. */
export const GUIDE = {email: CONST.EMAIL.GUIDES};

export type Person = {accountID: number; login: string};

/** IDs that the app has given the parts of a workspace that it has shown already. */
export type WorkspaceIDs = {
    policyID: string;
    adminsChatReportID?: string;
    adminsCreatedReportActionID?: string;
    expenseChatReportID?: string;
    expenseCreatedReportActionID?: string;
    customUnitID?: string;
    customUnitRateID?: string;
};

export type NewWorkspace = WorkspaceIDs & {
    name: string;
    currency: string;
    owner: Person;
    avatarURL?: string;
    originalFileName?: string;
    features?: ChosenFeature[];
};

/** Sixteen hexadecimal digits in capitals. */
export function createPolicyID(): string {
    return randomBytes(8).toString('hex').toUpperCase();
}

export function buildWorkspace(workspace: NewWorkspace, names: FirstNames, created: string, introSelected?: IntroSelected): Policy {
    const {
        policyID,
        name,
        currency,
        owner,
        avatarURL,
        originalFileName,
        features,
        customUnitID = createPolicyID(),
        customUnitRateID = createPolicyID(),
    } = workspace;
    const customUnits = {[customUnitID]: buildDefaultDistanceUnit(customUnitID, customUnitRateID, currency, names)};
    return {
        ...buildNewWorkspace(
            {id: policyID, name, outputCurrency: currency, customUnits, owner, hasWorkflows: wantsWorkflows(introSelected, features)},
            names,
            features,
        ),
        // Each member is told their own role.
        role: CONST.POLICY.ROLE.USER,
        created,
        ...(avatarURL && {avatarURL, originalFileName}),
    };
}

/** Makes a workspace with its rooms, its categories and the owner's chat for expenses. */
export function createWorkspace(records: Records, workspace: NewWorkspace, created: string): Policy {
    const {policyID, name, owner} = workspace;
    const adminsRoom = buildChat(created, [owner.accountID], {
        reportID: workspace.adminsChatReportID,
        chatType: CHAT_TYPE.POLICY_ADMINS,
        reportName: CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS,
        policyID,
        policyName: name,
        visibility: VISIBILITY.PRIVATE,
    });
    const introSelected = records.store.getOwn(owner.accountID, KORUNDKEYS.NVP_INTRO_SELECTED);
    const names = getFirstNames(records.store, owner.accountID);
    const policy: Policy = {
        ...buildWorkspace(workspace, names, created, introSelected),
        chatReportIDAdmins: adminsRoom.reportID,
        // Nobody can sign in to this account. Cards and their settings lie under its number.
        workspaceAccountID: records.store.accounts.ensure(`workspace-${createToken()}`).accountID,
    };
    records.merge(memberKey(COLLECTION.POLICY, policyID), policy);
    records.merge(memberKey(COLLECTION.POLICY_CATEGORIES, policyID), buildDefaultCategories(names));
    if (policy.areTagsEnabled) {
        records.merge(memberKey(COLLECTION.POLICY_TAGS, policyID), CONST.POLICY.DEFAULT_TAG_LIST);
    }
    records.createReport(adminsRoom, [], workspace.adminsCreatedReportActionID);
    createExpenseChat(records, policy, owner, created, workspace.expenseChatReportID, workspace.expenseCreatedReportActionID);
    records.tell(owner.accountID, mergeUpdate(KORUNDKEYS.ACCOUNT, {guideDetails: GUIDE}));
    return policy;
}

/** Tells the app that the chat or the debt which it has just shown is another one. */
export function replaceShownChat(records: Records, {reportID}: Report, shownID: string | undefined): void {
    if (shownID && shownID !== reportID && !records.store.getReport(shownID)) {
        records.tell(records.accountID, mergeUpdate(memberKey(COLLECTION.REPORT, shownID), {preexistingReportID: reportID}));
    }
}

/** Somebody who comes back finds the chat that was closed when they left. */
function reopenExpenseChat(records: Records, earlier: Report, shownID: string | undefined): void {
    records.merge(memberKey(COLLECTION.REPORT, earlier.reportID), {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN});
    records.merge(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, earlier.reportID), {private_isArchived: null});
    for (const {reportID, chatReportID} of records.store.listReportsOfPolicy(earlier.policyID ?? '')) {
        if (chatReportID === earlier.reportID) {
            records.merge(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID), {private_isArchived: null});
        }
    }
    for (const adminID of records.store.listPolicyAdmins(earlier.policyID ?? '')) {
        admitToExpenseChat(records, earlier, adminID);
    }
    replaceShownChat(records, earlier, shownID);
}

/** The chat between one member and the workspace, in which that member's expenses lie. */
function createExpenseChat(records: Records, policy: Policy, member: Person, created: string, reportID?: string, createdActionID?: string): Report {
    const chat = buildChat(created, [...new Set([member.accountID, ...records.store.listPolicyAdmins(policy.id)])], {
        reportID,
        chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT,
        ownerAccountID: member.accountID,
        reportName: records.store.getDetails(member.accountID).displayName ?? member.login,
        policyID: policy.id,
        policyName: policy.name,
    });
    records.createReport(chat, [], createdActionID);
    records.mergeOwn(memberKey(COLLECTION.REPORT, chat.reportID), {isOwnPolicyExpenseChat: true}, member.accountID);
    return chat;
}

/** The IDs are those that the app has given the new member's chat. */
export type NewMember = Person & Pick<PolicyEmployee, 'invitedSecondaryLogin' | 'role' | 'submitsTo'> & {chatReportID?: string; createdActionID?: string};

/** Lets people in: as members, in the room for announcements, and with a chat for their expenses. */
export function addMembers(records: Records, policy: Policy, employees: NewMember[], created: string): void {
    if (records.store.accounts.find(records.accountID)?.isLocked) {
        throw Refusal.locked('Letting people into a workspace');
    }
    const employeeList = Object.fromEntries(
        employees.map(({login, role = CONST.POLICY.ROLE.USER, submitsTo = policy.approver, invitedSecondaryLogin}) => [
            login,
            {email: login, role, submitsTo, invitedSecondaryLogin},
        ]),
    );
    records.merge(memberKey(COLLECTION.POLICY, policy.id), {employeeList});
    addToReceiptPartner(records, policy.id);
    const next = records.store.getPolicy(policy.id) ?? policy;
    for (const employee of employees) {
        const earlier = findExpenseChat(records.store, policy.id, employee.accountID);
        if (earlier) {
            reopenExpenseChat(records, earlier, employee.chatReportID);
        } else {
            createExpenseChat(records, next, employee, created, employee.chatReportID, employee.createdActionID);
        }
        updateAdminPlaces(records, policy, employee.accountID);
        askToConfirm(records, employee, created);
    }
    const {chatReportIDAnnounce} = next;
    if (chatReportIDAnnounce) {
        const place = {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS, role: ROLE.MEMBER};
        const participants = Object.fromEntries(employees.map(({accountID}) => [accountID, place]));
        records.merge(memberKey(COLLECTION.REPORT, chatReportIDAnnounce), {participants});
    }
}

/**
 * The admins of a workspace have a room to themselves, which auditors read too, and see what its members spend. Who is one no longer loses these chats
 * in `takeAwayPlaces`.
 */
export function updateAdminPlaces(records: Records, {id, chatReportIDAdmins}: Policy, accountID: number): void {
    const {ADMIN, AUDITOR} = CONST.POLICY.ROLE;
    const role = records.store.getPolicyRole(id, accountID);
    const isInside = role === ADMIN || role === AUDITOR;
    if (chatReportIDAdmins && records.store.isReportMember(chatReportIDAdmins, accountID) !== isInside) {
        const place = isInside ? {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS, role: ROLE.MEMBER} : null;
        records.merge(memberKey(COLLECTION.REPORT, chatReportIDAdmins), {participants: {[accountID]: place}});
    }
    if (role === ADMIN) {
        admitToMoney(records, id, accountID);
    }
}

/** A room of the workspace. Its name begins with "#". */
export function buildRoom(policy: Policy, name: string, members: number[], created: string, fields: Partial<Report> = {}): Report {
    return buildChat(created, members, {
        chatType: CHAT_TYPE.POLICY_ROOM,
        reportName: name,
        policyID: policy.id,
        policyName: policy.name,
        visibility: VISIBILITY.RESTRICTED,
        writeCapability: WRITE_CAPABILITIES.ALL,
        ownerAccountID: policy.ownerAccountID,
        ...fields,
    });
}
