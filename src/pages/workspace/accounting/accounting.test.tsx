/*
 * Tests the accounting page, the resuming of a set-up from the address, and card reconciliation,
 * all on one workspace connected to QuickBooks Online. testPages gets the records, a reader for
 * the record to compare, and rows that name a page, the controls to press, the expected requests
 * and the address reached. A last test checks the system's rows against the configuration
 * constants without rendering.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {CardReconciliationPage, PolicyAccountingPageWrapper} from '.';
import {findSystem} from './systems';

const lastSync = {isSuccessful: false, isConnected: true, errorDate: '2026-01-31T12:00:00.000Z', errorMessage: 'No answer'};
/**
 * The empty data object matters: SystemRows draws no rows without data, and then there would be no
 * Export button to press.
 */
const quickbooksOnline = {config: {companyName: 'Harbour Ltd', autoSync: {enabled: true}}, data: {}, lastSync};
/**
 * A function, so each call builds a new workspace and changes to one don't reach the next.
 */
const records = () => ({
    workspaces: [
        aWorkspace({
            type: CONST.POLICY.TYPE.CORPORATE,
            areConnectionsEnabled: true,
            areLedgerraCardsEnabled: true,
            workspaceAccountID: 5,
            connections: {quickbooksOnline},
        }),
    ],
});
const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID));

describe('the accounting page', () => {
    testPages({records, read}, [
        ['leads to the settings', PolicyAccountingPageWrapper, ['button Export'], [], /quickbooks-online\/export$/],
        [
            'disconnects after a question, also offline',
            PolicyAccountingPageWrapper,
            ['button More', 'menuitem Disconnect', 'button Disconnect'],
            [['RemovePolicyConnection', {connectionName: 'quickbooksOnline'}]],
            '',
            {connections: {}},
        ],
        ['keeps the connection for whoever thinks better of it', PolicyAccountingPageWrapper, ['button More', 'menuitem Disconnect', 'button Cancel'], [], ''],
    ]);
});

describe('a set-up that had to wait, such as for the upper plan, goes on by the address', () => {
    // The flag is the text 'true', as an address would carry it; the page turns it into a boolean.
    const params = {newConnectionName: 'quickbooksDesktop', integrationToDisconnect: 'quickbooksOnline', shouldDisconnectIntegrationBeforeConnecting: 'true'};
    testPages({records, read, params}, [
        [
            'after the present system has gone',
            PolicyAccountingPageWrapper,
            ['button Connect'],
            [['RemovePolicyConnection', {connectionName: 'quickbooksOnline'}]],
            /quickbooks-desktop\/setup-required-device/,
            {connections: {}},
        ],
        ['or not at all', PolicyAccountingPageWrapper, ['button Cancel'], [], '', {connections: {quickbooksOnline: {}}}],
    ]);
    // No system has this name, so no flow starts and the page's own rows still work.
    testPages({records, read, params: {newConnectionName: 'nobody'}}, [
        ['an unknown system is ignored', PolicyAccountingPageWrapper, ['button Export'], [], /export$/],
    ]);
});

describe('card reconciliation', () => {
    // The 5 is the workspaceAccountID from the records above, by which this setting is stored.
    const readSetting = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, 5));
    // The route spells the connection 'quickbooks-online', while the request must name it
    // 'quickbooksOnline'.
    testPages({records, read: readSetting, params: {connection: 'quickbooks-online'}}, [
        [
            'on, and its account',
            CardReconciliationPage,
            ['switch Continuous reconciliation', 'button Reconciliation account Not configured'],
            [['ToggleCardContinuousReconciliation', {ledgerraCardContinuousReconciliationConnection: 'quickbooksOnline'}]],
            /card-reconciliation\/account$/,
            {value: true},
        ],
    ]);
});

test('every setting of QuickBooks Online stands behind one row of the accounting page, so that its refusal shows', () => {
    // EXPORTER is taken out of the expected list; the other values must each appear in a row.
    const {EXPORTER: _partOfExport, ...settings} = CONST.QUICKBOOKS_CONFIG;
    // Rows whose settings are a function count as none here. Sorting makes the order irrelevant,
    // but a setting that stands in two rows still fails the test, because the lists then differ in
    // length.
    const shown = findSystem(CONST.POLICY.CONNECTIONS.NAME.QBO)?.rows.flatMap(({settings: own}) => (typeof own === 'function' ? [] : own));
    expect([...(shown ?? [])].sort()).toEqual(Object.values(settings).sort());
});
