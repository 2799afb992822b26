/*
 * Checks workspace settings against their effect on reports, on two plans and in two currencies.
 * Each row of `SETTINGS` tells how to switch a setting, how to read it, and which next steps it
 * should give. For each row the test makes reports, switches the setting, makes more, compares
 * both sets on three devices, and then switches back. The rows share one workspace, so each has to
 * leave it as it was found. Afterwards the test switches all workflows off and on, and on the
 * lower plan it also upgrades.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {arePaymentsEnabled, isSubmissionAutomatic, isSubmitAndClose} from '@/libs/model/PolicyUtils';
import type {Policy} from '@/types';
import {WORKSPACE_ID as ID} from '../../server/demo/studio';
import {createID} from '../../server/records/builders';
import {findExpenseChat} from '../../server/records/reports/reportPlaces';
import {TestClient} from '../../server/testing';
import {loadOfficeActions} from './office/steps';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';

// What a setting promises on its page, what reports then do that were there before, and what new ones do: the same for everybody.

const {POLICY, REPORT} = KORUNDKEYS.COLLECTION;
const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, REIMBURSEMENT_CHOICES} = CONST.POLICY;
const {CORPORATE, TEAM} = CONST.POLICY.TYPE;
const MAYA = 'maya@example.com';

const world = setUpTestWorld(() => ({
    ...loadOfficeActions(),
    ...(require('@/libs/actions/Policy/plan/plans') as typeof import('@/libs/actions/Policy/plan/plans')),
}));
/**
 * Narrower than what the devices have: the actions from the plans module are left out, so a row's
 * `change` cannot call them.
 */
type Actions = ReturnType<typeof loadOfficeActions>;

/** Priya's reports: an open one, one that she has submitted, one that Maya has approved, if she was asked, and an open one without a category. */
type Steps = readonly [open: string, submitted: string, approved: string, bare: string];

/** For what waits, in short. */
const WORDS: Readonly<Record<string, string>> = {
    waitingForAutomaticSubmit: 'by itself',
    waitingToSubmit: 'submit',
    waitingToApprove: 'approve',
    waitingToPay: 'pay',
    waitingToFixIssues: 'mend',
    noFurtherAction: 'done',
};

/**
 * The steps under the settings in `begin`. Each row must lead back to these once its setting is
 * switched back.
 */
const USUAL: Steps = ['by itself', 'approve', 'pay', 'by itself'];

/**
 * One setting of the page. `other.isOn` is the position that differs from the start, so the test
 * goes there first and then to its opposite. `onLowerPlan` is needed only where the lower plan
 * gives new reports other steps than `after`.
 */
type Row = {
    change: (actions: Actions, isOn: boolean, policy: Policy) => unknown;
    /** What the page shows. */
    read: (policy: Policy) => boolean;
    /** Where another setting than the usual one stands, and what it does to reports from before and to new ones. */
    other: {isOn: boolean; before: Steps; after: Steps; onLowerPlan?: Steps};
};

/**
 * The keys are also looked up by name further down, where workflows are switched on again.
 * Renaming a key only here makes that check fail, since `read` is then undefined and gives no
 * `false`.
 */
const SETTINGS: Readonly<Record<string, Row>> = {
    'Submit automatically': {
        change: (actions, isOn, policy) => actions.setWorkspaceAutoHarvesting(policy, isOn),
        read: isSubmissionAutomatic,
        other: {isOn: false, before: ['submit', 'approve', 'pay', 'submit'], after: ['submit', 'approve', 'pay', 'submit']},
    },
    // Nobody's turn is lost, but new reports are closed when they are submitted.
    'Add approvals': {
        // Without approvals a new report goes straight to "pay" when submitted, so the second and
        // third of the new ones end alike. One that was already waiting for Maya still waits for
        // her.
        change: (actions, isOn) => actions.setWorkspaceApprovalMode(ID, MAYA, isOn ? APPROVAL_MODE.BASIC : APPROVAL_MODE.OPTIONAL),
        read: (policy) => !isSubmitAndClose(policy),
        other: {isOn: false, before: USUAL, after: ['by itself', 'pay', 'pay', 'by itself']},
    },
    'Make or track payments': {
        // Only the approved report changes: with payments off nothing is left to do after
        // approval, so "pay" becomes "done".
        change: (actions, isOn) =>
            actions.setWorkspaceReimbursement({
                policyID: ID,
                reimbursementChoice: isOn ? REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL : REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO,
                reimburserEmail: MAYA,
            }),
        read: arePaymentsEnabled,
        other: {isOn: false, before: ['by itself', 'approve', 'done', 'by itself'], after: ['by itself', 'approve', 'done', 'by itself']},
    },
    'Members must categorize all expenses': {
        // Only the fourth report has no category, so it alone turns to "mend". This is the one row
        // besides automatic approval that starts switched off.
        change: (actions, isOn) => actions.setWorkspaceRequiresCategory(ID, isOn),
        read: ({requiresCategory}) => !!requiresCategory,
        other: {isOn: true, before: ['by itself', 'approve', 'pay', 'mend'], after: ['by itself', 'approve', 'pay', 'mend']},
    },
    // A rule of the upper plan, for reports that are submitted from then on.
    'Automatically approve compliant reports': {
        change(actions, isOn) {
            actions.enableAutoApprovalOptions(ID, isOn);
            // None of them is picked for an audit.
            actions.setPolicyAutomaticApprovalRate(ID, '0');
        },
        // On the lower plan the switch still reads as on, although reports keep the usual steps.
        // The expected value for `read` is therefore the same on both plans.
        read: ({shouldShowAutoApprovalOptions}) => !!shouldShowAutoApprovalOptions,
        other: {isOn: true, before: USUAL, after: ['by itself', 'pay', 'pay', 'by itself'], onLowerPlan: USUAL},
    },
};

/**
 * Kept outside the tests, so that it goes on counting over all calls: the first makes Shop 1 to
 * Shop 4, the next Shop 5 to Shop 8.
 */
let count = 0;

/**
 * Makes four reports in the order of `Steps` and gives their IDs in that order. The commands go
 * straight to the server, so the devices learn of the reports only as news. Call `world.settle()`
 * before reading them there.
 */
async function makeReports(priya: TestClient, maya: TestClient, currency: string): Promise<string[]> {
    const {clock, store} = world.server.services;
    const chatReportID = findExpenseChat(store, ID, priya.accountID)?.reportID;
    const reportIDs: string[] = [];
    // The index decides how far a report goes: 0 and 3 stay open, 1 is submitted, 2 is submitted
    // and, where needed, approved. The last has an empty category.
    for (const [index, category] of ['Travel', 'Travel', 'Travel', ''].entries()) {
        const reportID = createID();
        reportIDs.push(reportID);
        // No two look like the same lunch.
        count += 1;
        // The day comes from the server's clock and not from the computer's; the first ten
        // characters leave out the time.
        const expense = {
            amount: 1200,
            currency,
            created: clock.text().slice(0, 10),
            merchant: `Shop ${count}`,
            category,
        };
        // Each expense names a new `iouReportID`, which puts it in a report of its own instead of
        // adding it to an earlier one.
        await priya.send('RequestMoney', {...expense, chatReportID, iouReportID: reportID, transactionID: createID(), reportActionID: createID()});
        if (index === 1 || index === 2) {
            await priya.send('SubmitReport', {reportID, reportActionID: createID()});
        }
        // With approvals off or automatic, the report is no longer waiting here, and Maya is not
        // asked. The store is read after the submission was answered, so it shows where that has
        // led.
        if (index === 2 && store.getReport(reportID)?.statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED) {
            await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID(), full: true});
        }
    }
    return reportIDs;
}

// The dollar has cents and the yen has no smaller unit, so both kinds of currency go through each
// plan.
describe.each([
    [TEAM, 'USD'],
    [TEAM, 'JPY'],
    [CORPORATE, 'USD'],
    [CORPORATE, 'JPY'],
] as const)('on the plan "%s", in %s', (type, outputCurrency) => {
    test('each setting does what its page says, off and on again', async () => {
        const {store} = world.server.services;
        const key = memberKey(POLICY, ID);
        const begin = {
            type,
            outputCurrency,
            approvalMode: APPROVAL_MODE.BASIC,
            approver: MAYA,
            reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL,
            autoReporting: true,
            autoReportingFrequency: AUTO_REPORTING_FREQUENCIES.WEEKLY,
            harvesting: {enabled: true},
            requiresCategory: false,
            areRulesEnabled: type === CORPORATE,
            shouldShowAutoApprovalOptions: false,
        };
        const studio = store.getPolicy(ID);
        // Written straight into the store before anyone signs in, so the devices load this state
        // from the beginning.
        store.set(key, studio && {...studio, ...begin});
        const [maya, tomas, priya] = [await world.signIn('maya'), await world.signIn('tomas'), await world.signIn('priya')];
        // These clients are apart from the three devices. Even Priya's own device hears of her
        // reports from the server, as the others do.
        const clients = [new TestClient(world.server.url), new TestClient(world.server.url)] as const;
        await clients[0].signIn('priya@example.com');
        await clients[1].signIn(MAYA);
        const make = () => makeReports(...clients, outputCurrency);
        const readPolicy = ({app}: Pick<TestDevice, 'app'>): Policy => {
            const policy = app.Korund.get(key);
            if (!policy) {
                throw new Error('The device has no studio.');
            }
            return policy;
        };
        /** What everybody reads. */
        const readSteps = (reportIDs: readonly string[]) => {
            // A report without a next step gives an empty string, and a key that `WORDS` lacks is
            // shown as it is, so a failure tells which step was found.
            const ofEach = [maya, tomas, priya].map(({app}) =>
                reportIDs.map((reportID) => {
                    const {messageKey = ''} = app.Korund.get(memberKey(REPORT, reportID))?.nextStep ?? {};
                    return WORDS[messageKey] ?? messageKey;
                }),
            );
            // All three must read the same. Comparing the whole list shows in a failure whose
            // device differs.
            expect(ofEach).toEqual([ofEach[0], ofEach[0], ofEach[0]]);
            return ofEach[0];
        };

        for (const [name, {change, read, other}] of Object.entries(SETTINGS)) {
            const before = await make();
            await change(maya.actions, other.isOn, readPolicy(maya));
            await world.settle();
            const after = await make();
            await world.settle();
            // For automatic approval the lower plan expects the usual "approve" for the submitted
            // report, and the upper plan "pay".
            const expected = type === TEAM ? (other.onLowerPlan ?? other.after) : other.after;
            // Maya makes the change and Tomas reads it, so it has to pass through the server. The
            // name is there to tell which setting failed.
            expect([name, read(readPolicy(tomas)), readSteps(before), readSteps(after)]).toEqual([name, other.isOn, other.before, expected]);

            await change(maya.actions, !other.isOn, readPolicy(maya));
            await world.settle();
            const again = await make();
            await world.settle();
            // The reports from `before` have now seen both changes and must be back at the usual
            // steps. Those from `after` are not read again.
            expect([name, read(readPolicy(tomas)), readSteps(before), readSteps(again)]).toEqual([name, !other.isOn, USUAL, USUAL]);
        }

        // Without workflows nobody approves or pays. Switched on again they begin with nothing, and each of them can be chosen anew.
        const earlier = await make();
        maya.actions.enablePolicyWorkflows(ID, false);
        await world.settle();
        const without = await make();
        await world.settle();
        expect([readSteps(earlier), readSteps(without)]).toEqual([
            ['submit', 'approve', 'done', 'submit'],
            ['submit', 'done', 'done', 'submit'],
        ]);
        // The three settings are read on Maya's device before anything has settled, so the device
        // itself must already show them as off.
        maya.actions.enablePolicyWorkflows(ID, true);
        for (const name of ['Submit automatically', 'Add approvals', 'Make or track payments']) {
            const {change, read} = SETTINGS[name] ?? {};
            expect([name, read?.(readPolicy(maya))]).toEqual([name, false]);
            change?.(maya.actions, true, readPolicy(maya));
        }
        maya.actions.setWorkspaceAutoReportingFrequency(ID, AUTO_REPORTING_FREQUENCIES.WEEKLY);
        await world.settle();
        const chosen = await make();
        await world.settle();
        // The earlier reports take up their usual steps again too: the submitted one kept waiting
        // for approval, and the approved one waits for payment once more.
        expect([readSteps(earlier), readSteps(chosen)]).toEqual([USUAL, USUAL]);

        if (type === TEAM) {
            // The upper plan begins without a schedule. Whoever switches it on again has the same one.
            const [open = ''] = await make();
            maya.actions.upgradeToCorporate(ID);
            await world.settle();
            expect([isSubmissionAutomatic(readPolicy(tomas)), readSteps([open])]).toEqual([false, ['submit']]);
            maya.actions.setWorkspaceAutoHarvesting(readPolicy(maya), true);
            await world.settle();
            expect([readPolicy(tomas), readSteps([open])]).toMatchObject([{autoReportingFrequency: 'weekly'}, ['by itself']]);
        }
    });
});
