/*
 * Switches features of a workspace on, off and on again, and compares the state of the workspace
 * and the rows of its expenses with a table. `FEATURES` holds one row per feature; the first test
 * takes them in turn, on two plans and in two currencies, and makes another expense after each
 * switch. `spend` makes an expense and `describeRows` turns it into one line of text. The last two
 * tests follow a required report field, and the distance rates after a change of the currency,
 * including changes that the server refuses.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import type {CustomUnit, Policy, Transaction} from '@/types';
import {WORKSPACE_ID as ID} from '../../server/demo/studio';
import {loadEditActions} from './money/editWays';
import {changeWorkspace, findNewExpense, type MadeExpense} from './money/expenseActions';
import {loadOfficeActions} from './office/steps';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';

// What the switch of a feature does to an expense that was there before, to one that is made without the feature, and to one after that: the same for
// its owner and the admin.

const {POLICY, POLICY_TAGS, REPORT} = KORUNDKEYS.COLLECTION;
const {CORPORATE, TEAM} = CONST.POLICY.TYPE;
const {ACTION, OPTIMISTIC_TRANSACTION_ID: DRAFT, REQUEST_TYPE, TYPE} = CONST.IOU;
const VAN_ID = 'A0A0A0A0A0A00001';

const loadActions = () => ({
    ...loadEditActions(),
    ...loadOfficeActions(),
    ...(require('@/components/expenses/view/expenseRows') as typeof import('@/components/expenses/view/expenseRows')),
    ...(require('@/components/expenses/view/listReportFields') as typeof import('@/components/expenses/view/listReportFields')),
    ...(require('@/components/expenses/view/shownExpense') as typeof import('@/components/expenses/view/shownExpense')),
    ...(require('@/libs/actions/ExpenseReport/reportFields') as typeof import('@/libs/actions/ExpenseReport/reportFields')),
    ...(require('@/libs/model/ConfirmationUtils') as typeof import('@/libs/model/ConfirmationUtils')),
    ...(require('@/libs/records/transactions') as typeof import('@/libs/records/transactions')),
    ...(require('@/pages/workspace/reportFields/disableReportFields') as typeof import('@/pages/workspace/reportFields/disableReportFields')),
});
const world = setUpTestWorld(loadActions);
type Actions = ReturnType<typeof loadActions>;
type Device = TestDevice<Actions>;

/** What the page of the feature says, and what an expense from before, one without the feature and one after that say of it. */
type Look = [page: string, before: string, without?: string, after?: string];

/**
 * One feature of the table. `on`, `off` and `again` are the expected looks after the three
 * switches, and each has one more expense than the one before, because earlier expenses are looked
 * at again.
 */
type Row = {
    /** What an admin sets up on the feature's own pages. */
    prepare: (actions: Actions, policy: Policy) => unknown;
    change: (actions: Actions, isOn: boolean, policy: Policy) => unknown;
    /** What its page shows. */
    read: (device: Device, policy: Policy) => string;
    /** What somebody chooses while it is offered. */
    spent?: Partial<Transaction>;
    /** What they choose from then on. */
    without?: Partial<Transaction>;
    /** The rows of an expense that are about it. */
    rows: readonly string[];
    on: Look;
    off: Look;
    again: Look;
    /** Switched on only on the upper plan. After a step down it is still there, but its limits hold no longer. */
    isUpper?: boolean;
    /**
     * On the lower plan the test expects a plain `$120` for each expense of such a row, in place
     * of the texts given in the table.
     */
    isLimit?: boolean;
};

function requireUnit(policy: Policy): CustomUnit {
    const unit = getDistanceRateCustomUnit(policy);
    if (!unit) {
        throw new Error('The studio has no distance rates.');
    }
    return unit;
}

/**
 * A trip of 10 miles. Its zero amount and empty merchant replace the defaults of `spend`, so the
 * amount has to come from distance and rate: 10 miles at a rate of 200, which is $2, show as $20.
 */
const drive = (customUnitRateID?: string): Partial<Transaction> => ({
    iouRequestType: REQUEST_TYPE.DISTANCE_MANUAL,
    amount: 0,
    merchant: '',
    comment: {customUnit: {quantity: 10, customUnitRateID}},
});
const isOver = (text: string) => `$120 (${text}) to mend`;

const FEATURES: Readonly<Record<string, Row>> = {
    Taxes: {
        // The 20% are part of the price: of $120, $100 is the net amount and $20 the tax, which is
        // the $20 expected below.
        prepare(actions) {
            actions.createPolicyTax(ID, {code: 'id_VAT', name: 'VAT', value: '20%'});
            actions.setWorkspaceCurrencyDefault(ID, 'id_VAT');
        },
        change: (actions, isOn) => actions.enablePolicyTaxes(ID, isOn),
        read: (_, {tax, taxRates}) => (tax?.trackingEnabled ? (taxRates?.defaultExternalID ?? '') : 'off'),
        rows: ['taxRate', 'taxAmount'],
        on: ['id_VAT', 'VAT (20%) • Default $20'],
        off: ['off', 'VAT (20%) • Default $20', ''],
        again: ['id_VAT', 'VAT (20%) • Default $20', '', 'VAT (20%) • Default $20'],
    },
    // Switched off, they lose their tags, which are enabled one by one afterwards.
    Tags: {
        prepare(actions) {
            actions.createPolicyTag(ID, 'Berlin');
            actions.setPolicyRequiresTag(ID, true);
        },
        change: (actions, isOn) => actions.enablePolicyTags(ID, isOn),
        // `none` stands for a tag that is missing or disabled. When tags come back, neither Berlin
        // nor the requirement is in force, so the page reads `none` and new expenses without a tag
        // have nothing to mend.
        read({app}, {areTagsEnabled, requiresTag}) {
            const {Berlin} = Object.values(app.Korund.get(memberKey(POLICY_TAGS, ID)) ?? {})[0]?.tags ?? {};
            return areTagsEnabled ? `${Berlin?.enabled ? 'Berlin' : 'none'}${requiresTag ? ', required' : ''}` : 'off';
        },
        spent: {tag: 'Berlin'},
        rows: ['tag'],
        on: ['Berlin, required', 'Berlin'],
        off: ['off', 'Berlin', ''],
        again: ['none', 'Berlin (Tag no longer valid.) to mend', '', ''],
    },
    'Report fields': {
        // The field starts out empty, so it is missing on each new report until somebody chooses a
        // value. The expected text is then the error alone, as an empty value is dropped.
        prepare: (actions, policy) =>
            actions.createReportField({
                name: 'Stage',
                type: CONST.REPORT_FIELD_TYPES.LIST,
                initialValue: '',
                listValues: ['Main stage'],
                disabledListValues: [false],
                policy,
            }),
        change: (actions, isOn, policy) => (isOn ? actions.enablePolicyReportFields(ID, true) : actions.disableReportFields(policy)),
        read: (_, {areReportFieldsEnabled, fieldList}) =>
            (areReportFieldsEnabled ? Object.values(fieldList ?? {}).map(({name}) => name) : []).includes('Stage') ? 'Stage' : 'off',
        rows: ['Stage'],
        on: ['Stage', '(This field is required.) to mend'],
        off: ['off', '', ''],
        again: ['Stage', '(This field is required.) to mend', '(This field is required.) to mend', '(This field is required.) to mend'],
        isUpper: true,
    },
    // One rate stays without them.
    'Distance rates': {
        // The van's rate is twice the other one, so the amount tells which rate a trip uses: 10
        // miles are $20 by van and $10 otherwise. Switching off leaves one enabled rate; the van's
        // trip keeps its $20 but says that its rate isn't valid.
        prepare(actions, policy) {
            const {customUnitID} = requireUnit(policy);
            const {outputCurrency: currency} = policy;
            actions.createPolicyDistanceRate(ID, customUnitID, {customUnitRateID: VAN_ID, name: 'Van', rate: 200, currency, enabled: true});
        },
        change: (actions, isOn, policy) => actions.enablePolicyDistanceRates(ID, isOn, requireUnit(policy)),
        read: (_, policy) =>
            `${policy.areDistanceRatesEnabled ? 'on' : 'off'}, ${Object.values(requireUnit(policy).rates).filter(({enabled}) => enabled).length}`,
        spent: drive(VAN_ID),
        without: drive(),
        rows: ['amount', 'distanceRate'],
        on: ['on, 2', '$20 $2 / mile'],
        off: ['off, 1', '$20 (Rate not valid for this workspace.) to mend', '$10 $1 / mile'],
        again: ['on, 1', '$20 (Rate not valid for this workspace.) to mend', '$10 $1 / mile', '$10 $1 / mile'],
    },
    // The workspace's own limits go with the rules, those of a category only rest.
    'A limit of the workspace': {
        prepare: (actions) => actions.setPolicyMaxExpenseAmount(ID, '100'),
        change: (actions, isOn) => actions.enablePolicyRules(ID, isOn, false),
        // Limits are kept in hundredths, so the `100` entered above reads as 10000. Switching the
        // rules off leaves a number of at least 20,000, which reads as `never`, and it stays so
        // when they come back.
        read: (_, {areRulesEnabled, maxExpenseAmount = 0}) => `${areRulesEnabled ? 'on' : 'off'}, ${maxExpenseAmount < 20_000 ? maxExpenseAmount : 'never'}`,
        rows: ['amount'],
        on: ['on, 10000', isOver('Amount over $100/person limit.')],
        off: ['off, never', '$120', '$120'],
        again: ['on, never', '$120', '$120', '$120'],
        isUpper: true,
        isLimit: true,
    },
    "A category's limit": {
        // `spend` puts expenses under Travel unless told otherwise, so each $120 is over these
        // $80, also the one made while the rules were off.
        prepare: (actions) => actions.setPolicyCategoryMaxAmount(ID, 'Travel', '80', 'expense'),
        change: (actions, isOn) => actions.enablePolicyRules(ID, isOn, false),
        read: (_, {areRulesEnabled}) => (areRulesEnabled ? 'on' : 'off'),
        rows: ['amount'],
        on: ['on', isOver('Amount over $80/person category limit.')],
        off: ['off', '$120', '$120'],
        again: ['on', ...Array.from({length: 3}, () => isOver('Amount over $80/person category limit.'))] as Look,
        isUpper: true,
        isLimit: true,
    },
};

const policyOf = ({app}: Device): Policy => {
    const policy = app.Korund.get(memberKey(POLICY, ID));
    if (!policy) {
        throw new Error('The device has no studio.');
    }
    return policy;
};

/**
 * Goes on from test to test, so each default merchant, `Shop 1`, `Shop 2` and so on, is used once
 * in the whole file.
 */
let count = 0;

/** Goes through the steps of a new expense on a report of its own, and confirms it. */
async function spend(device: Device, chosen: Partial<Transaction> = {}): Promise<MadeExpense> {
    const {actions, app} = device;
    const chat = world.findExpenseChat(device);
    const policy = policyOf(device);
    // The report is made first, and its ID goes into the draft, while the chat stays the place
    // where the steps start and are confirmed.
    const {reportID} = actions.createNewReport({accountID: device.accountID}, policy);
    count += 1;
    actions.initMoneyRequest({reportID: chat.reportID, newIouRequestType: chosen.iouRequestType ?? REQUEST_TYPE.MANUAL});
    // Stands for what somebody enters on the way. `chosen` may replace the defaults, but not the
    // report or the draft's ID, which come after it.
    app.Korund.set(actions.draftKey(DRAFT), {
        amount: 12_000,
        currency: policy.outputCurrency ?? '',
        created: new Date().toISOString().slice(0, 10),
        merchant: `Shop ${count}`,
        category: 'Travel',
        iouRequestType: REQUEST_TYPE.MANUAL,
        participants: [{isPolicyExpenseChat: true, reportID: chat.reportID}],
        ...chosen,
        reportID,
        transactionID: DRAFT,
    });
    return findNewExpense(device, () =>
        actions.confirmExpense({action: ACTION.CREATE, iouType: TYPE.SUBMIT, transactionID: DRAFT, reportID: chat.reportID, receiptFiles: {}}),
    );
}

/** What its page says in some of the rows, and whether that has to be mended first. */
function describeRows({actions, app}: Device, {reportID, threadID, transactionID}: MadeExpense, rows: readonly string[]): string {
    const report = app.Korund.get(memberKey(REPORT, reportID));
    const shown = actions.findShownExpense({reportID: threadID});
    const ofExpense = actions.listExpenseRows({...shown, violations: actions.getStoredViolations(transactionID) ?? []});
    const ofReport = report ? actions.listReportFields(report, shown.policy, false) : [];
    const all = [
        ...ofExpense.map(({error, field, value}) => ({name: field, value, error})),
        ...ofReport.map(({fieldValue, name, violationTranslation}) => ({name, value: fieldValue, error: violationTranslation})),
    ];
    // An error stands in parentheses after the value of its row. A row with neither adds nothing,
    // so an expense without a tag gives an empty text.
    const texts = all.filter(({name}) => rows.includes(name)).flatMap(({error, value}) => [value, error && `(${error})`]);
    // Makes yen and dollars read the same, so that one table serves both: `¥120` and `$120.00`
    // both become `$120`. `to mend` comes from the report's next step, not from the rows.
    return [...texts, report?.nextStep?.messageKey === 'waitingToFixIssues' && 'to mend'].filter(Boolean).join(' ').replaceAll('¥', '$').replaceAll('.00', '');
}

test.each([
    [TEAM, 'USD'],
    [TEAM, 'JPY'],
    [CORPORATE, 'USD'],
    [CORPORATE, 'JPY'],
] as const)('on the plan "%s", in %s', async (type, currency) => {
    const devices = [await world.signIn('maya'), await world.signIn('tomas'), await world.signIn('priya')] as const;
    const [maya, tomas, priya] = devices;
    const act = async (step: (actions: Actions, policy: Policy) => unknown) => {
        step(maya.actions, policyOf(maya));
        await world.settle();
    };
    const spendAndLook = async (expenses: MadeExpense[], {read, rows}: Row, chosen?: Partial<Transaction>): Promise<string[]> => {
        // The list grows with each look: one expense, then two, then three, in the order of the
        // texts in a `Look`.
        expenses.push(await spend(priya, chosen));
        await world.settle();
        // The owner's device made these expenses; the admin's opens both the report and the thread
        // of each before it is read.
        for (const {reportID, threadID} of expenses) {
            await maya.openReport(reportID);
            await maya.openReport(threadID);
        }
        const [ofOwner = [], ofAdmin] = [priya, maya].map((device) => expenses.map((expense) => describeRows(device, expense, rows)));
        expect(ofAdmin).toEqual(ofOwner);
        // The page is read on the third device, which neither switches nor spends here, so what it
        // shows has come through the server.
        return [read(tomas, policyOf(tomas)), ...ofOwner];
    };

    await changeWorkspace(world, [...devices], {autoReporting: true, autoReportingFrequency: 'weekly', harvesting: {enabled: true}}, ID);
    await act((actions) => actions.updateGeneralSettings(ID, 'Studio', currency));
    // Comes after the currency, because a change of the currency can replace the rates, as the
    // last test shows. With 100 for each rate, a mile or a kilometer costs 1 in either currency.
    await act((actions, policy) => {
        const unit = requireUnit(policy);
        actions.updatePolicyDistanceRateValue(
            ID,
            unit,
            Object.values(unit.rates).map((rate) => ({...rate, rate: 100})),
        );
    });
    // The table is written in miles, while the workspace in yen counts kilometers.
    const inOwnUnit = (text = '') => (currency === 'JPY' ? text.replace('mile', 'kilometer') : text);
    for (const [name, row] of Object.entries(FEATURES)) {
        const {prepare, change, spent, on, off, again, isUpper, isLimit} = row;
        const expected = ([page, ...texts]: Look) => [name, page, ...(isLimit && type === TEAM ? texts.map(() => '$120') : texts.map(inOwnUnit))];
        // The upper plan comes first, as some features can be switched on only there. Once the
        // feature is set up, the workspace moves to the plan under test.
        await changeWorkspace(world, [...devices], {type: CORPORATE}, ID);
        await act((actions, policy) => change(actions, true, policy));
        await act(prepare);
        await changeWorkspace(world, [...devices], {type}, ID);
        const expenses: MadeExpense[] = [];
        expect([name, ...(await spendAndLook(expenses, row, spent))]).toEqual(expected(on));
        await act((actions, policy) => change(actions, false, policy));
        expect([name, ...(await spendAndLook(expenses, row, row.without))]).toEqual(expected(off));
        // A feature of the upper plan can't come back on the lower one, so there its row ends
        // switched off. The others are switched off again below, so that the next row starts
        // without them.
        if (!isUpper || type === CORPORATE) {
            await act((actions, policy) => change(actions, true, policy));
            expect([name, ...(await spendAndLook(expenses, row, row.without))]).toEqual(expected(again));
            await act((actions, policy) => change(actions, false, policy));
        }
    }
});

test('a report goes on by itself as soon as its last field is filled in, unless that is refused', async () => {
    const devices = [await world.signIn('maya'), await world.signIn('priya')] as const;
    const [maya, priya] = devices;
    await changeWorkspace(world, [...devices], {type: CORPORATE, autoReporting: true, autoReportingFrequency: 'weekly', harvesting: {enabled: true}}, ID);
    maya.actions.enablePolicyReportFields(ID, true);
    FEATURES['Report fields']?.prepare(maya.actions, policyOf(maya));
    await world.settle();
    const {reportID} = await spend(priya);
    await world.settle();
    const readStep = () => priya.app.Korund.get(memberKey(REPORT, reportID))?.nextStep;
    const field = Object.values(policyOf(priya).fieldList ?? {}).find(({name}) => name === 'Stage');
    const fillIn = () => field && priya.actions.updateReportField(reportID, field, 'Main stage');
    const before = readStep();
    expect(before).toMatchObject({messageKey: 'waitingToFixIssues'});

    await world.refuse('SetReportField');
    fillIn();
    // Read before `settle`, so this is the device's own guess; after the refusal the step has to
    // be exactly what it was.
    expect(readStep()).toMatchObject({messageKey: 'waitingForAutomaticSubmit', eta: {etaKey: 'endOfWeek'}});
    await world.settle();
    expect(readStep()).toEqual(before);
    fillIn();
    await world.settle();
    expect(readStep()).toMatchObject({messageKey: 'waitingForAutomaticSubmit'});
});

/**
 * Without `isOnMeanwhile` nobody touches the switch, which is different from `false`, where
 * somebody switches the rates off.
 */
type Trouble = {isOnMeanwhile?: boolean; isRefused?: boolean};

// Rates start as 50 in USD. What counts is whether the feature is on when the server gets the
// change: on keeps the 50 and the unit, off gives the usual rate, such as 6800 for a kilometer in
// yen. Going to JPY and back to USD therefore ends at 72.5 and not at 50, unless the server
// refused.
test.each<[name: string, isOn: boolean, currencies: string[], trouble: Trouble, expected: string]>([
    ['rates that nobody sees become what is usual there', false, ['JPY'], {}, 'JPY 6800 km'],
    ['and here again', false, ['JPY', 'USD'], {}, 'USD 72.5 mi'],
    ['those that an admin sees keep their numbers', true, ['JPY'], {}, 'JPY 50 mi'],
    ['also where they have been switched on meanwhile', false, ['JPY'], {isOnMeanwhile: true}, 'JPY 50 mi'],
    ['but not where they have been switched off', true, ['JPY'], {isOnMeanwhile: false}, 'JPY 6800 km'],
    ['a refusal brings them back', false, ['JPY'], {isRefused: true}, 'USD 50 mi'],
    ['for good, where the way back needs no change any more', false, ['JPY', 'USD'], {isRefused: true}, 'USD 50 mi'],
])('after a change of the currency without a connection: %s', async (_name, isOn, currencies, {isOnMeanwhile, isRefused}, expected) => {
    const devices = [await world.signIn('maya'), await world.signIn('tomas'), await world.signIn('priya')] as const;
    const [maya, tomas, priya] = devices;
    const unit = requireUnit(policyOf(maya));
    const rates = Object.fromEntries(Object.keys(unit.rates).map((rateID) => [rateID, {rate: 50}]));
    await changeWorkspace(world, [...devices], {areDistanceRatesEnabled: isOn, customUnits: {[unit.customUnitID]: {rates}}}, ID);
    // Made before the currency changes: 10 miles at $0.50 are $5, and the last line expects the
    // trip to say the same afterwards.
    const trip = await spend(priya, drive());
    await world.settle();
    const readTrip = () => describeRows(priya, trip, ['amount', 'distance', 'distanceRate']);
    const before = readTrip();

    // From here on this device's changes wait until it is online again, so the switch on the other
    // device reaches the server first.
    await maya.goOffline();
    if (isRefused) {
        await world.refuse('UpdateWorkspaceGeneralSettings');
    }
    for (const currency of currencies) {
        maya.actions.updateGeneralSettings(ID, 'Studio', currency);
    }
    if (isOnMeanwhile !== undefined) {
        tomas.actions.enablePolicyDistanceRates(ID, isOnMeanwhile, unit);
        await world.settle();
    }
    await maya.goOnline();
    await world.settle();
    const policies = [...devices.map(policyOf), world.server.services.store.getPolicy(ID)];
    // Three devices and the server have to agree, each with exactly one rate, written like `JPY
    // 6800 km`.
    const seen = policies.map((policy) => {
        const {attributes, rates: present = {}} = getDistanceRateCustomUnit(policy) ?? {};
        return Object.values(present).map(({currency, rate}) => `${currency} ${rate} ${attributes?.unit}`);
    });
    expect(seen).toEqual(seen.map(() => [expected]));
    expect([before, readTrip()]).toEqual(['$5 10 miles $0.50 / mile', before]);
});
