/*
 * Runs the plan pages through testPages and checks the helpers for feature names directly. A row
 * gives its name, the page, the presses, the requests expected, the address reached and, in some
 * rows, fields that the policy has to end with. The starting records come from on(), which builds
 * one workspace from the given fields, except for the billing test, which sets up its own.
 */
import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy} from '@/types';
import {ADA, anExpenseReport, aWorkspace, STATE, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {PayAndDowngradePage, WorkspaceDowngradePage, WorkspaceOverviewPlanTypePage, WorkspaceUpgradePage} from '.';
import {findUpgradeFeature, getFeatureNameAlias} from './upgradeFeatures';

const {CORPORATE, TEAM} = CONST.POLICY.TYPE;
const {REPORT_FIELDS_FEATURE, UPGRADE_FEATURE_INTRO_MAPPING: FEATURES} = CONST;

/**
 * The records and the reading are functions, so the workspace is built and looked up when a row
 * runs, not when the suites are declared. The lookup uses WORKSPACE_ID, so the fields must not
 * bring another ID.
 */
const on = (fields: Partial<Policy>, params?: object, others?: Parameters<typeof Korund.multiSet>[0]) => ({
    records: () => ({workspaces: [aWorkspace(fields)]}),
    read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID)),
    params,
    others,
});

/**
 * The first press accepts the offer. The second one closes the confirmation, and with it the
 * feature gets switched on.
 */
const UPGRADED = ['button Unlock this feature', 'button Got it, thanks'];

describe('the upper plan', () => {
    // The order of the requests matters: the rules are enabled only after the upgrade. The first
    // one is also checked for the alias that it carries.
    testPages(on({}, {featureName: FEATURES.rules.alias, backTo: 'more-features'}), [
        [
            'brings what was asked for, and leads there',
            WorkspaceUpgradePage,
            UPGRADED,
            [['UpgradeToCorporate', {featureName: 'rules'}], 'SetPolicyRulesEnabled'],
            /^back to more-features$/,
            {type: CORPORATE, areRulesEnabled: true},
        ],
    ]);
    // Classes start as tags. Report fields have to be enabled before the setting is moved to them,
    // so that request comes between the upgrade and the update. The cast allows a connection that
    // holds nothing but this one setting.
    testPages(
        on({connections: {quickbooksOnline: {config: {syncClasses: 'TAG'}}}} as Partial<Policy>, {
            featureName: REPORT_FIELDS_FEATURE.qbo.classes,
            backTo: 'classes',
        }),
        [
            [
                'lets an accounting system fill report fields',
                WorkspaceUpgradePage,
                UPGRADED,
                ['UpgradeToCorporate', 'EnablePolicyReportFields', 'UpdateQuickbooksOnlineSyncClasses'],
                /^back to classes$/,
                {areReportFieldsEnabled: true, connections: {quickbooksOnline: {config: {syncClasses: 'REPORT_FIELD'}}}},
            ],
        ],
    );
    // The workspace has the plan and nobody pressed anything, so the stage is none: the page goes
    // back by itself and sends no request.
    testPages(on({type: CORPORATE}, {featureName: FEATURES.taxCodes.alias, backTo: 'code'}), [
        ['is not offered to who has it', WorkspaceUpgradePage, [], [], /^back to code$/],
    ]);
});

describe('the lower plan', () => {
    // The button is pressed twice, once on the page and once in the dialog. There is no backTo, so
    // the panel is dismissed at the end. Cancelling must leave the type as it was, and saving an
    // unchanged choice only goes back.
    testPages(on({type: CORPORATE}), [
        [
            'comes after a question',
            WorkspaceDowngradePage,
            ['button Downgrade', 'button Downgrade', 'button Got it, thanks'],
            ['DowngradeToTeam'],
            /^dismiss$/,
            {type: TEAM},
        ],
        ['and not without the answer', WorkspaceDowngradePage, ['button Downgrade', 'button Cancel'], [], '', {type: CORPORATE}],
        ['is chosen on the page of plans', WorkspaceOverviewPlanTypePage, ['option Tavrin', 'button Save'], [], /\/downgrade$/],
        ['the present one leads back', WorkspaceOverviewPlanTypePage, ['button Save'], [], /^back$/],
    ]);
    // Without fields the workspace starts on the team plan, so choosing the other one leads to the
    // upgrade page, with no request yet.
    testPages(on({}), [['the upper one leads to its offer', WorkspaceOverviewPlanTypePage, ['option Vorrant', 'button Save'], [], /\/upgrade$/]]);
    // The annual subscription is all that differs from the corporate workspace above, and it is
    // enough to replace the choices with the note and its link.
    testPages(
        on({type: CORPORATE}, undefined, {[KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION]: {type: CONST.SUBSCRIPTION.TYPE.ANNUAL, userCount: 3, endDate: '2027-08-01'}}),
        [['waits for the end of a year', WorkspaceOverviewPlanTypePage, ['link Subscriptions'], [], /settings\/subscription/]],
    );
});

// The total of -6000 is in cents and has to be read as $60.00, without the sign. The step is a
// function: getByText throws if the sentence isn't there, so finding it is the whole check.
testPages(
    {
        records: () => ({
            workspaces: [
                aWorkspace({id: 'A0', ownerAccountID: ADA.accountID, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}),
                aWorkspace({ownerAccountID: ADA.accountID}),
            ],
            reports: [anExpenseReport({...STATE.submitted, total: -6000})],
        }),
        others: {
            [KORUNDKEYS.NETWORK]: {isOffline: false},
            [KORUNDKEYS.SHOULD_BILL_WHEN_DOWNGRADING]: true,
            [KORUNDKEYS.BILLING_RECEIPT_DETAILS]: {receipts: [{description: 'Tavrin plan', formattedAmount: '$15.00'}]},
        },
    },
    [['the last bill names the money that is still open', PayAndDowngradePage, [() => screen.getByText(/One report with \$60\.00 hasn't been/)], [], '']],
);

test('features that become report fields are introduced as such, and approvals as more of them', () => {
    // Approvals keep their own name here, although the page introduces them as several levels of
    // approval.
    expect([getFeatureNameAlias(REPORT_FIELDS_FEATURE.xero.mapping), getFeatureNameAlias(FEATURES.approvals.alias)]).toEqual(['report-fields', 'approvals']);
    // Neither categories nor a missing name matches a feature of the corporate plan. The result is
    // undefined, and the page then introduces the plan as a whole.
    expect([findUpgradeFeature('approvals'), findUpgradeFeature('categories'), findUpgradeFeature(undefined)]).toEqual([
        FEATURES.multiApprovalLevels,
        undefined,
        undefined,
    ]);
});
