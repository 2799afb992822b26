import '../../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {enablePerDiem} from '@/libs/actions/Policy/rules';
import {setIsOffline} from '@/libs/network/connection/NetworkActions';
import * as narrowLayout from '@/libs/ui/getIsNarrowLayout';
import type {Policy} from '@/types';
import {aWorkspace} from '../../../../../tests/builders';
import {read, server, settle, setUpTestApp} from '../../../../../tests/network/testApp';
import {watchNavigation} from '../../../../../tests/network/watchNavigation';
import {
    enableCompanyCards,
    enableLedgerraCard,
    enablePolicyConnections,
    enablePolicyReceiptPartners,
    enablePolicyReportFields,
    enablePolicyRules,
    enablePolicyTaxes,
} from '.';

const {id: ID} = aWorkspace();
const KEY = memberKey(KORUNDKEYS.COLLECTION.POLICY, ID);
const {CORPORATE, TEAM} = CONST.POLICY.TYPE;

setUpTestApp();
const fill = (fields: Partial<Policy> = {}) => Korund.set(KEY, aWorkspace({role: 'admin', ...fields}));

const MENU = [`back to workspaces/${ID}`];

test.each<[name: string, act: () => void, onPhone: string[], wide: string[]]>([
    ['company cards', () => enableCompanyCards(ID, true), MENU, []],
    ['company cards, from a page that stays', () => enableCompanyCards(ID, true, false), [], []],
    ['connections off', () => enablePolicyConnections(ID, false), [], []],
    ['report fields, above their list', () => enablePolicyReportFields(ID, true), [], []],
    ['rules', () => enablePolicyRules(ID, true), MENU, []],
    ['cards of our own, with their page', () => enableLedgerraCard(ID, true, true), [`workspaces/${ID}/ledgerra-card`], [`workspaces/${ID}/ledgerra-card`]],
    ['receipt partners', () => enablePolicyReceiptPartners(ID, true), MENU, []],
])('where one is after a switch: %s', async (_name, act, onPhone, wide) => {
    await fill();
    const isNarrow = jest.spyOn(narrowLayout, 'getIsNarrowLayout');
    const seen = [true, false].map((narrow) => {
        isNarrow.mockReturnValue(narrow);
        const {steps} = watchNavigation();
        act();
        return steps;
    });
    expect(seen).toEqual([onPhone, wide]);
    await settle();
});

test.each<[fields: Partial<Policy>, enabled: boolean, expected: Partial<Policy>]>([
    [{type: CORPORATE, outputCurrency: 'USD'}, true, {areRulesEnabled: true, eReceipts: true}],
    [{type: CORPORATE, outputCurrency: 'EUR'}, true, {areRulesEnabled: true, eReceipts: undefined}],
    [{type: TEAM, outputCurrency: 'USD'}, true, {areRulesEnabled: true, eReceipts: undefined}],
    [{maxExpenseAge: 60}, false, {areRulesEnabled: false, maxExpenseAge: CONST.DISABLED_MAX_EXPENSE_VALUE, maxExpenseAmount: CONST.DISABLED_MAX_EXPENSE_VALUE}],
])('rules of %j switched to %s', async (fields, enabled, expected) => {
    await fill(fields);
    enablePolicyRules(ID, enabled);
    const {areRulesEnabled, eReceipts, maxExpenseAge, maxExpenseAmount} = (await read(KEY)) ?? {};
    expect({areRulesEnabled, eReceipts, maxExpenseAge, maxExpenseAmount}).toEqual({
        maxExpenseAge: undefined,
        maxExpenseAmount: undefined,
        eReceipts: undefined,
        ...expected,
    });
    await settle();
});

test('taxes bring their usual rates only where there are none, and offline a switch pressed twice sends nothing', async () => {
    const sent = () =>
        server.received(WRITE_COMMANDS.ENABLE_POLICY_TAXES).map(({parameters}) => ({enabled: parameters.enabled, taxFields: parameters.taxFields}));
    await fill();
    setIsOffline(true);
    enablePolicyTaxes(ID, true);
    expect((await read(KEY))?.taxRates?.taxes).toMatchObject({id_TAX_EXEMPT: {value: '0%', pendingAction: 'add'}});
    enablePolicyTaxes(ID, false);
    setIsOffline(false);
    await read(KORUNDKEYS.NETWORK);
    await settle();
    expect(sent()).toEqual([]);
    expect(await read(KEY)).toMatchObject({tax: {trackingEnabled: false}, pendingFields: {}});
    expect((await read(KEY))?.taxRates).toBeUndefined();

    enablePolicyTaxes(ID, true);
    await settle();
    enablePolicyTaxes(ID, false);
    await settle();
    enablePolicyTaxes(ID, true);
    await settle();
    expect(sent()).toEqual([
        {enabled: 'true', taxFields: expect.stringContaining('"id_TAX_RATE_1"')},
        {enabled: 'false', taxFields: undefined},
        {enabled: 'true', taxFields: undefined},
    ]);
});

test('taxes that are switched off keep their rates while a new one is on its way', async () => {
    const taxes = {id_VAT: {name: 'VAT', value: '23%'}, id_NEW: {name: 'New', value: '5%', pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}};
    await fill({taxRates: {name: 'Tax', defaultExternalID: 'id_VAT', foreignTaxDefault: 'id_VAT', taxes}});
    enablePolicyTaxes(ID, false);
    await settle();
    expect(Object.keys((await read(KEY))?.taxRates?.taxes ?? {})).toEqual(['id_VAT', 'id_NEW']);
});

test.each<[switches: boolean[], refused: number, expected: boolean]>([
    [[true, false], 0, false],
    [[true, false], 1, true],
    [[true, false, true], 1, true],
    [[false, true, false], 2, true],
])('a feature switched to %j offline, and number %i refused: it is %s', async (switches, refused, expected) => {
    await fill({arePerDiemRatesEnabled: !switches[0]});
    let count = 0;
    server.answer(({command}) => ({jsonCode: command === WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM && count++ === refused ? 403 : 200}));
    setIsOffline(true);
    for (const enabled of switches) {
        enablePerDiem(ID, enabled, 'P');
    }
    await read(KORUNDKEYS.NETWORK);
    setIsOffline(false);
    await read(KORUNDKEYS.NETWORK);
    await settle();
    expect(server.received(WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM)).toHaveLength(switches.length);
    expect(await read(KEY)).toMatchObject({arePerDiemRatesEnabled: expected, pendingFields: {}});
});
