import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {PersonalDetails, Policy, PolicyCategories, PolicyTagLists, Report, ReportAction, Transaction, TransactionViolations} from '@/types';
import {EVERYBODY, MAYA, type Person} from './people';
import {NOW} from './reports';

const {COLLECTION} = KORUNDKEYS;

export type Records = {
    people?: readonly PersonalDetails[];
    workspaces?: readonly Policy[];
    reports?: readonly Report[];
    /** By the ID of their report. */
    actions?: Readonly<Record<string, readonly ReportAction[]>>;
    expenses?: readonly Transaction[];
    /** By the ID of their expense. */
    violations?: Readonly<Record<string, TransactionViolations>>;
    archived?: readonly Report[];
    /** By the ID of their workspace, as are the tags. */
    categories?: Readonly<Record<string, PolicyCategories>>;
    tags?: Readonly<Record<string, PolicyTagLists>>;
};

/** Adds records to the real store, as the server would tell them to the person who is signed in. */
export async function putRecords({
    people = [],
    workspaces = [],
    reports = [],
    actions = {},
    expenses = [],
    violations = {},
    archived = [],
    categories = {},
    tags = {},
}: Records): Promise<void> {
    const {accountID, email = ''} = Korund.get(KORUNDKEYS.SESSION) ?? {};
    const withRole = (policy: Policy): Policy => ({...policy, role: policy.employeeList?.[email]?.role ?? policy.role});
    const withOwnership = (report: Report): Report =>
        report.chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT ? {isOwnPolicyExpenseChat: report.ownerAccountID === accountID, ...report} : report;
    await Promise.all([
        ...people.map((person) => Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[person.accountID]: person})),
        ...workspaces.map((policy) => Korund.set(memberKey(COLLECTION.POLICY, policy.id), withRole(policy))),
        ...[...reports, ...archived].map((report) => Korund.set(memberKey(COLLECTION.REPORT, report.reportID), withOwnership(report))),
        ...archived.map(({reportID}) => Korund.merge(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID), {private_isArchived: NOW})),
        ...Object.entries(actions).map(([reportID, list]) =>
            Korund.merge(memberKey(COLLECTION.REPORT_ACTIONS, reportID), Object.fromEntries(list.map((action) => [action.reportActionID, action]))),
        ),
        ...expenses.map((expense) => Korund.set(memberKey(COLLECTION.TRANSACTION, expense.transactionID), expense)),
        ...Object.entries(violations).map(([transactionID, list]) => Korund.set(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID), list)),
        ...Object.entries(categories).map(([policyID, list]) => Korund.set(memberKey(COLLECTION.POLICY_CATEGORIES, policyID), list)),
        ...Object.entries(tags).map(([policyID, lists]) => Korund.set(memberKey(COLLECTION.POLICY_TAGS, policyID), lists)),
    ]);
}

/** Empties the store, signs somebody in and gives them these records. They know all four people. The test file has called `startModel`, or `Korund.init` at least. */
export async function signInWith(records: Records = {}, {accountID, login}: Person = MAYA): Promise<void> {
    await Korund.clear();
    await Korund.set(KORUNDKEYS.SESSION, {accountID, email: login, authToken: 'token'});
    await putRecords({...records, people: [...EVERYBODY, ...(records.people ?? [])]});
}
