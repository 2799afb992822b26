/*
 * Opens workspace pages and creates workspaces. Reading commands look the policy up through
 * records and answer with the policy and its people; nearly all pages share openWorkspace, while
 * the members page sends only people the device lacks. Creation runs through beginWorkspace, which
 * is exported so that a first expense or payment can make a workspace too: it refuses used IDs,
 * creates the records, sets up the asker's own view and then tells their devices. Switching
 * categories on or off changes two records together.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {describePeople, describePolicy, describeReport} from '../../records/views';
import {beginSubscription} from '../../records/workspaces/subscriptions';
import {createWorkspace, type NewWorkspace} from '../../records/workspaces/workspace';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {guidedSetup, keepGuidedSetup} from '../account/onboarding';
import {type Answer, type Call, command} from '../command';
import {anyText, currency as currencyCode, file, flag, id, listOf, optional, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {keepPicture} from './profile';

/** The record and its members, for any page of a workspace. */
function openWorkspace(call: Call, {policyID}: {policyID: string}): Answer {
    // The result is not used. The lookup comes first so that a refusal from it ends the command
    // before anything is described.
    call.records.policy(policyID);
    return {korundData: [...describePolicy(call.store, call.accountID, policyID), describePeople(call.store, call.store.listPolicyMembers(policyID))]};
}

/** Makes a workspace of the asker, by itself or with its first expense or payment. All their devices are told, also that they are its admin. */
export function beginWorkspace({account, accountID, now, records, store}: Call, workspace: Omit<NewWorkspace, 'owner'>): void {
    const {policyID, expenseChatReportID} = workspace;
    // Under the ID of one that was deleted, its reports and what its cards have paid would be the asker's.
    if (store.getPolicy(policyID) || store.listReportsOfPolicy(policyID).length > 0) {
        // Both conditions are needed: a deleted workspace is gone from the store while its reports
        // remain, so looking for the policy alone would let its ID be taken again.
        throw Refusal.duplicateRecord();
    }
    beginSubscription(records, accountID, now);
    // The owner is set after the spread, so it is the asker whatever else the workspace object
    // carries.
    const chatReportIDAdmins = createWorkspace(records, {...workspace, owner: account}, now).chatReportIDAdmins ?? '';
    // Help with the first steps arrives there.
    const isPinned = !account.login.endsWith(CONST.EMAIL.LEDGERRA_EMAIL_DOMAIN);
    // Written for the asker alone. With lastReadTime at the moment of creation, the new chat does
    // not start out as unread.
    records.mergeOwn(memberKey(KORUNDKEYS.COLLECTION.REPORT, chatReportIDAdmins), {isPinned, lastReadTime: now});
    // Only somebody without an active workspace gets this one. Making a second workspace does not
    // move them away from the first.
    if (!store.getOwn(accountID, KORUNDKEYS.NVP_ACTIVE_POLICY_ID)) {
        records.setOwn(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, policyID);
    }
    // An ID that is missing or empty adds nothing. The expense chat is described only if the
    // caller named one.
    const chats = [chatReportIDAdmins, expenseChatReportID].flatMap((reportID) => (reportID ? describeReport(store, accountID, reportID) : []));
    // Comes last because the descriptions are read from the store and have to show what was just
    // created.
    records.tell(accountID, ...describePolicy(store, accountID, policyID), ...chats);
}

/** Pages that differ in what they will ask for one day. Today the workspace's own records hold it all. */
const PAGES = [
    READ_COMMANDS.OPEN_WORKSPACE,
    READ_COMMANDS.OPEN_POLICY_INITIAL_PAGE,
    READ_COMMANDS.OPEN_POLICY_PROFILE_PAGE,
    READ_COMMANDS.OPEN_POLICY_CATEGORIES_PAGE,
    READ_COMMANDS.OPEN_POLICY_TAGS_PAGE,
    READ_COMMANDS.OPEN_POLICY_TAXES_PAGE,
    READ_COMMANDS.OPEN_POLICY_WORKFLOWS_PAGE,
    READ_COMMANDS.OPEN_POLICY_MORE_FEATURES_PAGE,
    READ_COMMANDS.OPEN_POLICY_DISTANCE_RATES_PAGE,
    READ_COMMANDS.OPEN_POLICY_PER_DIEM_RATES_PAGE,
    READ_COMMANDS.OPEN_POLICY_REPORT_FIELDS_PAGE,
    READ_COMMANDS.OPEN_POLICY_RULES_PAGE,
    READ_COMMANDS.OPEN_POLICY_ACCOUNTING_PAGE,
    READ_COMMANDS.OPEN_WORKSPACE_INVITE_PAGE,
    READ_COMMANDS.OPEN_DUPLICATE_POLICY_PAGE,
    READ_COMMANDS.OPEN_DRAFT_WORKSPACE_REQUEST,
    READ_COMMANDS.GET_POLICY_CATEGORIES,
];

/**
 * The pages become one command each, all with the same parameter and the same run function. A page
 * that needs more data has to leave PAGES and get a command of its own.
 */
export const workspaceCommands = [
    ...PAGES.map((name) => command({name, parameters: {policyID: id}, run: openWorkspace})),

    command({
        name: READ_COMMANDS.OPEN_WORKSPACE_MEMBERS_PAGE,
        parameters: {policyID: id, clientMemberEmails: listOf(anyText)},
        run: ({accountID, accounts, records, store}, {policyID, clientMemberEmails}) => {
            // A policy without a list is treated as one without members, which gives an empty
            // answer about people.
            const {employeeList = {}} = records.policy(policyID);
            // A set keeps each lookup quick, since the list below is walked once per member.
            const known = new Set(clientMemberEmails);
            // There may be thousands, most of whom the device has already.
            const strangers = Object.keys(employeeList).flatMap((email) => (known.has(email) ? [] : (accounts.findByLogin(email)?.accountID ?? [])));
            // Only the people are narrowed down. If the device knows two of three members, it gets
            // the whole policy and the details of the third. Emails without an account are left
            // out.
            return {korundData: [...describePolicy(store, accountID, policyID), describePeople(store, strangers)]};
        },
    }),

    command({
        name: WRITE_COMMANDS.ENABLE_POLICY_CATEGORIES,
        parameters: {policyID: id, enabled: flag},
        run: ({now, records, store}, {policyID, enabled}) => {
            // Asks for the right to manage before the first write, as the categories are changed
            // ahead of the policy.
            records.policyToManage(policyID);
            const key = memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, policyID);
            // Gives every existing category the same state: Travel and Meals become {Travel:
            // {enabled}, Meals: {enabled}}. Categories that were switched off one by one are
            // therefore on again after the feature is enabled. Without categories the merge is
            // empty.
            records.merge(key, Object.fromEntries(Object.keys(store.get(key) ?? {}).map((name) => [name, {enabled}])));
            // The requirement follows the switch. If it stayed on without categories, expenses
            // would ask for something that nobody can choose.
            changeWorkspace(records, policyID, {areCategoriesEnabled: enabled, requiresCategory: enabled}, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.CREATE_WORKSPACE,
        parameters: {
            policyID: id,
            policyName: text,
            currency: optional(currencyCode),
            featuresMap: optional(listOf(record({id: text, enabled: flag}))),
            file: optional(file),
            ownerEmail: optional(anyText),
            adminsChatReportID: optional(id),
            adminsCreatedReportActionID: optional(id),
            expenseChatReportID: optional(id),
            expenseCreatedReportActionID: optional(id),
            customUnitID: optional(id),
            customUnitRateID: optional(id),
            ...guidedSetup,
            engagementChoice: optional(guidedSetup.engagementChoice),
        },
        knownBy: 'policyID',
        // A currency that was sent wins, then the asker's local one, then US dollars. The default
        // is worked out only when none was sent.
        run: (
            call,
            {
                policyName: name,
                currency = call.store.getDetails(call.accountID).localCurrencyCode ?? CONST.CURRENCY.USD,
                file: picture,
                featuresMap: features,
                ...sent
            },
        ) => {
            // Takes the answers about the first steps out, so that ids holds the remaining
            // parameters and can be passed on as a whole. An ownerEmail among them does not decide
            // the owner.
            const {engagementChoice, companySize, guidedSetupData, ...ids} = sent;
            beginWorkspace(call, {...ids, ...keepPicture(call, picture), name, currency, features});
            // The setup is optional and needs both parts. It follows the creation, so a refused
            // workspace leaves no setup behind.
            if (engagementChoice && guidedSetupData) {
                keepGuidedSetup(call, {engagementChoice, companySize, guidedSetupData});
            }
        },
    }),
];
