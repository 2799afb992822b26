import {randomBytes} from 'node:crypto';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {
    buildDefaultCategories,
    buildDefaultDistanceUnit,
    buildNewWorkspace,
    type ChosenFeature,
    wantsWorkflows,
} from '@/libs/model/PolicyUtils/facts/newWorkspace';
import type {IntroSelected, Policy, PolicyEmployee, Report} from '@/types';
import {buildChat} from './builders';
import type {Records} from './Records';
import {admitToExpenseChats} from './workspacePlaces';

const {COLLECTION} = KORUNDKEYS;
const {CHAT_TYPE, ROLE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;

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

export type NewWorkspace = WorkspaceIDs & {name: string; currency: string; owner: Person; avatarURL?: string; features?: ChosenFeature[]};

/** Sixteen hexadecimal digits in capitals. */
function createPolicyID(): string {
    return randomBytes(8).toString('hex').toUpperCase();
}

export function buildWorkspace(workspace: NewWorkspace, created: string, introSelected?: IntroSelected): Policy {
    const {policyID, name, currency, owner, avatarURL, features, customUnitID = createPolicyID(), customUnitRateID = createPolicyID()} = workspace;
    const customUnits = {[customUnitID]: buildDefaultDistanceUnit(customUnitID, customUnitRateID, currency)};
    return {
        ...buildNewWorkspace(
            {id: policyID, name, outputCurrency: currency, customUnits, owner, hasWorkflows: wantsWorkflows(introSelected, features)},
            features,
        ),
        // Each member is told their own role.
        role: CONST.POLICY.ROLE.USER,
        created,
        ...(avatarURL && {avatarURL}),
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
    const policy: Policy = {...buildWorkspace(workspace, created, introSelected), chatReportIDAdmins: adminsRoom.reportID};
    records.merge(memberKey(COLLECTION.POLICY, policyID), policy);
    records.merge(memberKey(COLLECTION.POLICY_CATEGORIES, policyID), buildDefaultCategories());
    records.createReport(adminsRoom, [], workspace.adminsCreatedReportActionID);
    createExpenseChat(records, policy, owner, created, workspace.expenseChatReportID, workspace.expenseCreatedReportActionID);
    return policy;
}

/** The chat between one member and the workspace, in which that member's expenses lie. */
function createExpenseChat(records: Records, policy: Policy, member: Person, created: string, reportID?: string, createdActionID?: string): Report {
    const admins = Object.values(policy.employeeList ?? {}).flatMap(({email, role}) =>
        email && role === CONST.POLICY.ROLE.ADMIN ? [records.accountIDOf(email)] : [],
    );
    const chat = buildChat(created, [...new Set([member.accountID, ...admins])], {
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
export type NewMember = Person & Pick<PolicyEmployee, 'role' | 'submitsTo'> & {chatReportID?: string; createdActionID?: string};

/** Lets people in: as members, in the room for announcements, and with a chat for their expenses. */
export function addMembers(records: Records, policy: Policy, employees: NewMember[], created: string): void {
    const employeeList = Object.fromEntries(
        employees.map(({login, role = CONST.POLICY.ROLE.USER, submitsTo = policy.approver}) => [login, {email: login, role, submitsTo}]),
    );
    records.merge(memberKey(COLLECTION.POLICY, policy.id), {employeeList});
    const next = records.store.getPolicy(policy.id) ?? policy;
    for (const employee of employees) {
        createExpenseChat(records, next, employee, created, employee.chatReportID, employee.createdActionID);
        if (employee.role === CONST.POLICY.ROLE.ADMIN) {
            updateAdminPlaces(records, policy, employee.accountID, true);
        }
    }
}

/** The admins of a workspace have a room to themselves, and see what its members spend. Who is one no longer loses these chats in `takeAwayPlaces`. */
export function updateAdminPlaces(records: Records, {id, chatReportIDAdmins}: Policy, accountID: number, isAdmin: boolean): void {
    if (chatReportIDAdmins && records.store.isReportMember(chatReportIDAdmins, accountID) !== isAdmin) {
        const place = isAdmin ? {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS, role: ROLE.MEMBER} : null;
        records.merge(memberKey(COLLECTION.REPORT, chatReportIDAdmins), {participants: {[accountID]: place}});
    }
    if (isAdmin) {
        admitToExpenseChats(records, id, accountID);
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
