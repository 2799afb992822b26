/*
 * Builds a clinic workspace with five members, strict expense rules and one report waiting for
 * approval. Every person is set up before the workspace, because its owner and members are given
 * as accounts. The members are added next, then the rules are merged over the new workspace, and
 * last comes the report in Lina's expense chat. The rules and that report belong together: two of
 * its expenses go over the limits.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {joinAccount} from '../../accounts/joinAccount';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {addMembers, createWorkspace} from '../../records/workspaces/workspace';
import {addDemoReport} from '../expenses';
import {finishFirstSteps} from '../finishFirstSteps';
import {DAY_MINUTES, type DemoArea} from '../stage';

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, TYPE} = CONST.POLICY;
const {ACTIONS, STATE_NUM, STATUS_NUM} = CONST.REPORT;

export const CLINIC_ID = 'C11A1C0DE5F60718';
export const CLINIC_PEOPLE = {
    /** Runs it. */
    helena: 'helena@example.com',
    /** Looks at the nurses' reports first. */
    dmitri: 'dmitri@example.com',
    lina: 'lina@example.com',
    oscar: 'oscar@example.com',
    /** Cleans. Her reports go straight to Helena. */
    rosa: 'rosa@example.com',
} as const;

/**
 * The keys must match those of CLINIC_PEOPLE, as join takes one key and reads both.
 */
const NAMES = {helena: 'Helena Voss', dmitri: 'Dmitri Aksel', lina: 'Lina Moreau', oscar: 'Oscar Byrne', rosa: 'Rosa Pinto'} as const;

/** A clinic with strict rules. The nurses' reports pass two people, and one of them waits for the first. */
export const addClinic: DemoArea = ({services, records, ago, day}) => {
    const {accounts, database, files, store} = services;
    const created = ago(45 * DAY_MINUTES);
    // Takes one person from a key to an account that is validated, has its details, has joined and
    // is through the first steps. The returned account is what the workspace functions take as a
    // person.
    const join = (person: keyof typeof NAMES) => {
        const login = CLINIC_PEOPLE[person];
        const account = accounts.ensure(login);
        // Takes the first two words: 'Helena Voss' gives 'Helena' and 'Voss'. A third word would
        // be lost here, though displayName keeps the full name.
        const [firstName = '', lastName = ''] = NAMES[person].split(' ');
        const {accountID} = account;
        database.run('UPDATE accounts SET isValidated = 1 WHERE accountID = ?', accountID);
        store.setDetails(accountID, {accountID, login, displayName: NAMES[person], firstName, lastName, avatar: '', validated: true});
        const own = records.as(accountID);
        // The account is fetched again, since the one above was read before the UPDATE set
        // isValidated.
        joinAccount({accounts, now: created, recordsOf: () => own}, accounts.get(accountID));
        finishFirstSteps(own);
        return account;
    };
    const [helena, dmitri, lina, oscar, rosa] = [join('helena'), join('dmitri'), join('lina'), join('oscar'), join('rosa')];
    const own = records.as(helena.accountID);
    const policy = createWorkspace(own, {policyID: CLINIC_ID, name: 'Harbour Clinic', currency: CONST.CURRENCY.USD, owner: helena}, created);
    // The two nurses submit to Dmitri. He and Rosa have no submitsTo of their own.
    addMembers(own, policy, [dmitri, {...lina, submitsTo: dmitri.login}, {...oscar, submitsTo: dmitri.login}, rosa], created);
    // forwardsTo adds the second approver: a report from Lina goes to Dmitri and then on to
    // Helena. The list names Dmitri alone and counts on merge to keep the other members, so this
    // has to come after addMembers.
    own.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, CLINIC_ID), {
        type: TYPE.CORPORATE,
        areRulesEnabled: true,
        areWorkflowsEnabled: true,
        approvalMode: APPROVAL_MODE.ADVANCED,
        employeeList: {[dmitri.login]: {forwardsTo: helena.login}},
        autoReporting: true,
        autoReportingFrequency: AUTO_REPORTING_FREQUENCIES.WEEKLY,
        harvesting: {enabled: true},
        maxExpenseAge: 60,
        maxExpenseAmount: 25_000,
        maxExpenseAmountNoReceipt: 2500,
        preventSelfApproval: true,
        prohibitedExpenses: {alcohol: true, tobacco: true},
        customRules: 'Taxis only <strong>after nine</strong> in the evening.',
    });
    // Looked up after addMembers has made Lina a member. If there is no chat, the clinic is left
    // without a report.
    const chat = findExpenseChat(store, CLINIC_ID, lina.accountID);
    if (chat) {
        const people = {ownerAccountID: lina.accountID, managerID: dmitri.accountID};
        // The single step stops at submitted, so the report waits for Dmitri, the first of the two
        // approvers.
        const submitted = {by: lina.accountID, at: ago(2 * DAY_MINUTES), actionName: ACTIONS.TYPE.SUBMITTED, stateNum: STATE_NUM.SUBMITTED};
        // The fair's 31,000 is over the maxExpenseAmount of 25,000, and the ferry's 2,800 without
        // a receipt is over the 2,500 allowed. The coffee, at 1,250, stays under both limits.
        const expenses = [
            {merchant: 'Medical fair', amount: 31_000, category: 'Professional Services', day: day(4)},
            {merchant: 'Ferry', amount: 2800, category: 'Travel', day: day(3), hasReceipt: false},
            {merchant: 'Coffee for the ward', amount: 1250, category: 'Meals and Entertainment', day: day(3)},
        ];
        addDemoReport(records.as(lina.accountID), {
            files,
            chat,
            expenses,
            ...people,
            created: ago(3 * DAY_MINUTES),
            steps: [{...submitted, statusNum: STATUS_NUM.SUBMITTED}],
        });
    }
};
