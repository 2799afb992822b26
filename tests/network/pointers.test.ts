/*
 * Checks that whatever points at a thing follows when it is renamed and lets go when it is
 * deleted, on the devices of three members of one workspace. Each test first creates the pointers
 * by calling actions, lets the world settle, and hands a table of things to play. That lists the
 * places where a thing is named before, after the rename and after the removal, and compares them
 * with the table. The places are paths with the IDs masked, so they don't depend on generated IDs.
 * Things in a table share the same devices and go one after another, so their order matters.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {CustomUnit} from '@/types';
import {FESTIVAL_ID as ID} from '../../server/demo/festival';
import {FESTIVAL_FUND_ID as FUND_ID, TOMAS_CARD_ID} from '../../server/demo/year';
import {fieldsOf, readRecords} from './compareRecords';
import {LUNCH, spend} from './money/expenseActions';
import {loadWorkflowActions} from './money/workflowActions';
import {loadCardActions} from './office/cardSteps';
import {loadOfficeActions} from './office/steps';
import {loadRoomActions} from './roomActions';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';

// What points at what: for each kind of thing the fields that name it, and which of them still do when it has gone.

const {POLICY, POLICY_TAGS, REPORT} = KORUNDKEYS.COLLECTION;
const [MAYA, TOMAS] = ['maya@example.com', 'tomas@example.com'] as const;
/**
 * The first name holds a colon itself, and the last two are IDs of rates, which findPlaces masks
 * as # unless it is looking for them.
 */
const [FLIGHTS, EUROPE, VAN, PORTUGAL] = ['Travel: Flights', 'Europe', 'F0E1D2C3B4A50012', 'F0E1D2C3B4A50021'] as const;

const {NAME_DISTANCE, NAME_PER_DIEM_INTERNATIONAL} = CONST.CUSTOM_UNITS;

/**
 * Of the report model only getReportName is taken, for the check at the end of the second test.
 * The rest is spread whole, so of two equal names the later one wins.
 */
const loadActions = () => ({
    ...loadWorkflowActions(),
    ...loadOfficeActions(),
    ...loadRoomActions(),
    ...loadCardActions(),
    ...(require('@/libs/actions/PaymentMethods') as typeof import('@/libs/actions/PaymentMethods')),
    ...(require('@/libs/actions/connections/connection') as typeof import('@/libs/actions/connections/connection')),
    ...(require('@/libs/actions/User/profile') as typeof import('@/libs/actions/User/profile')),
    getReportName: (require('@/libs/model/ReportUtils') as typeof import('@/libs/model/ReportUtils')).getReportName,
    ...(require('@/libs/actions/BankAccounts') as typeof import('@/libs/actions/BankAccounts')),
});
/**
 * The loader is handed over uncalled, which leaves the moment of loading to the test world.
 */
const world = setUpTestWorld(loadActions);
type Device = TestDevice<ReturnType<typeof loadActions>>;
/**
 * One admin, one member who spends and one who approves. The records of all three are searched.
 */
type People = Record<'maya' | 'priya' | 'tomas', Device>;

/** What an accounting system brings, and tags that depend on each other, can't be changed here. */
function makeOwnCoding(): void {
    // Writes to the server's store directly, without an action. The first test therefore calls it
    // before anyone signs in, so that the devices start from the changed records.
    const {store} = world.server.services;
    const policy = store.getPolicy(ID);
    store.set(memberKey(POLICY, ID), policy && {...policy, connections: undefined});
    const lists = Object.entries(store.get(memberKey(POLICY_TAGS, ID)) ?? {}).map(([name, list]) => {
        // Each tag is rebuilt from its key with a name and a switch only, which drops whatever
        // tied it to another tag. The fields of the list itself, such as its order weight, stay.
        return [name, {...list, tags: Object.fromEntries(Object.keys(list.tags).map((tag) => [tag, {name: tag, enabled: true}]))}];
    });
    store.set(memberKey(POLICY_TAGS, ID), Object.fromEntries(lists));
}

/**
 * The awaits in the literal run in the order written, so the devices sign in one after another.
 */
const signInAll = async (): Promise<People> => ({maya: await world.signIn('maya'), tomas: await world.signIn('tomas'), priya: await world.signIn('priya')});

/** Fields that tell what has been, or are only offered while what they name is there. */
const IGNORED =
    /^(report(Actions|Metadata|NameValuePairs|Violations)_|policyRecentlyUsed|personalDetailsList|loginList|account|session|queuedWrite|reportNextStep_)|\.(code|previous\w+)$/;

/** Where a name or an ID stands, in a value or as the name of a field, without the IDs of the records around it. */
function findPlaces(value: unknown, name: string, path = ''): string[] {
    if (typeof value !== 'object' || value === null) {
        // Comparing as strings lets a numeric ID match a name given as text. Splitting finds one
        // level of a tag: 'Europe:Lisbon' gives 'Europe' and 'Lisbon', so it names Europe. The
        // whole value is compared first, because a name such as 'Travel: Flights' holds the
        // separator itself and would never equal one of its parts.
        return String(value) === name || String(value).split(CONST.COLON).includes(name) ? [path] : [];
    }
    return Object.entries(value).flatMap(([field, entry]) => {
        // A key counts when it is the name or ends in it after an underscore, as the key of a
        // record in a collection does.
        const isNamed = field === name || field.endsWith(`_${name}`);
        // The name becomes * and any other ID at the end becomes #. Looking for a workspace, its
        // own key turns into policy_*; looking for a category, the same key turns into policy_#.
        // Indexes of arrays are masked too, so the third rule reads rules.approvalRules.#. A key
        // such as cards_7001_visaFile keeps its number, since its last part is no ID.
        const shown = isNamed ? field.replace(name, '*') : field.replace(/(^|_)[\dA-F]+$/, '$1#');
        const place = path ? `${path}.${shown}` : shown;
        // The search goes on below a key that matched, so one entry can give two places, such as
        // policyCategories_#.* and policyCategories_#.*.name.
        return [...(isNamed ? [place] : []), ...findPlaces(entry, name, place)];
    });
}

async function listPlaces(people: People, name: string): Promise<string[]> {
    // All devices are read, so a pointer that stays behind on just one of them still shows.
    const records = await Promise.all(Object.values(people).map(({app}) => readRecords(app.Korund)));
    // Who is in another workspace is nothing to this one.
    const ofFestival = records.map((all) =>
        Object.entries(all).filter(([key, value]) => !key.startsWith(POLICY) || key === memberKey(POLICY, ID) || !fieldsOf(value).id),
    );
    const places = ofFestival.flatMap((entries) => findPlaces(Object.fromEntries(entries), name));
    // The set merges a place found on several devices or in several records. The sort is by
    // character code, and toEqual minds the order, so the lists in the tables must be sorted the
    // same way: capitals come before the underscore (policyTags_ before policy_), and # before *.
    return [...new Set(places)].filter((place) => !IGNORED.test(place)).sort();
}

const getPolicy = ({app}: Device) => {
    // Read afresh at each call, so a step gets the policy as earlier steps left it. A missing one
    // throws here instead of reaching an action as undefined.
    const policy = app.Korund.get(memberKey(POLICY, ID));
    if (!policy) {
        throw new Error('The device has no festival.');
    }
    return policy;
};
const getUnit = (device: Device, name: string): CustomUnit => {
    const unit = Object.values(getPolicy(device).customUnits ?? {}).find((one) => one.name === name);
    if (!unit) {
        throw new Error(`The festival has no unit "${name}".`);
    }
    return unit;
};
type Step = (people: People) => unknown;

/** A thing that is renamed, where that is possible, and deleted. */
type Thing = {
    /** As it stands in what names it. */
    name: string;
    /**
     * Left out for things that can't be renamed; play then looks for the same name throughout.
     */
    rename?: [newName: string, act: Step];
    /**
     * Runs after the rename, so a thing that has one must be removed under its new name.
     */
    remove: Step;
    /**
     * Every place expected before anything happens, and again under the new name after a rename.
     */
    fields: string[];
    /** Pointers of the past, which say what was so then. */
    left: string[];
};

const TOUR = 'field_id_TOUR';
/**
 * The actions take it as a number, while play is given its text.
 */
const RESERVE_ID = 74_833;
const byName = (one: string, other: string) => one.localeCompare(other);

/** In the order in which they go. */
const CODING: Record<string, Thing> = {
    category: {
        name: FLIGHTS,
        rename: ['Wings', ({maya}) => maya.actions.renamePolicyCategory(ID, {oldName: FLIGHTS, newName: 'Wings'})],
        remove: ({maya}) => maya.actions.deleteWorkspaceCategories(ID, ['Wings']),
        fields: [
            ...['policyCategories_#.*', 'policyCategories_#.*.name'],
            ...['policy_#.customUnits.#.defaultCategory', 'policy_#.mccGroup.airlines.category'],
            ...['policy_#.rules.approvalRules.#.applyWhen.#.value', 'policy_#.rules.expenseRules.#.applyWhen.#.value'],
            'transactions_#.category',
        ],
        // Pages and new expenses take a default only while it is offered.
        left: ['policy_#.customUnits.#.defaultCategory', 'policy_#.mccGroup.airlines.category', 'transactions_#.category'],
    },
    tag: {
        name: EUROPE,
        rename: ['Old World', ({maya}) => maya.actions.renamePolicyTag(ID, {oldName: EUROPE, newName: 'Old World'}, 0)],
        remove: ({maya}) => maya.actions.deletePolicyTags(ID, ['Old World']),
        fields: ['policyTags_#.Region.tags.*', 'policyTags_#.Region.tags.*.name', 'policy_#.rules.approvalRules.#.applyWhen.#.value', 'transactions_#.tag'],
        left: ['transactions_#.tag'],
    },
    'list of tags': {
        name: 'Region',
        rename: ['Area', ({maya}) => maya.actions.renamePolicyTagList(ID, {oldName: 'Region', newName: 'Area'}, 0)],
        // Takes no name of a list and leaves none behind. The tag above has to go before this,
        // because its places run through Region, which is renamed here.
        remove: ({maya}) => maya.actions.cleanPolicyTags(ID),
        fields: ['policyTags_#.*', 'policyTags_#.*.name', 'transactionViolations_#.#.data.tagName'],
        left: [],
    },
    tax: {
        name: 'id_REDUCED',
        rename: ['id_SMALL', ({maya}) => maya.actions.setPolicyTaxCode(ID, 'id_REDUCED', 'id_SMALL')],
        // The policy is read when the step runs, after the rename, so it already holds the new
        // code.
        remove: ({maya}) => maya.actions.deletePolicyTaxes(getPolicy(maya), ['id_SMALL'], byName),
        fields: ['policy_#.customUnits.#.rates.#.attributes.taxRateExternalID', 'policy_#.taxRates.taxes.*', 'transactions_#.taxCode'],
        left: ['transactions_#.taxCode'],
    },
    'distance rate': {
        name: VAN,
        // Goes after the tax, because the first test gives the reduced tax to this very rate and
        // the places of the tax include that attribute.
        remove: ({maya}) => maya.actions.deletePolicyDistanceRates(ID, getUnit(maya, NAME_DISTANCE), [VAN]),
        fields: ['policy_#.customUnits.#.rates.*', 'policy_#.customUnits.#.rates.*.customUnitRateID', 'transactions_#.comment.customUnit.customUnitRateID'],
        left: ['transactions_#.comment.customUnit.customUnitRateID'],
    },
    'destination of a per diem': {
        name: PORTUGAL,
        remove: ({maya}) => {
            const unit = getUnit(maya, NAME_PER_DIEM_INTERNATIONAL);
            // The destination is deleted by naming each of its sub-rates. The expected places say
            // that the rate itself goes along with them, while expenses keep its ID.
            const lines = unit.rates[PORTUGAL]?.subRates ?? [];
            maya.actions.deleteWorkspacePerDiemRates(
                ID,
                unit,
                lines.map((line) => ({rateID: PORTUGAL, subRateID: line.id})),
            );
        },
        fields: ['policy_#.customUnits.#.rates.*', 'policy_#.customUnits.#.rates.*.customUnitRateID', 'transactions_#.comment.customUnit.customUnitRateID'],
        left: ['transactions_#.comment.customUnit.customUnitRateID'],
    },
    'report field': {
        name: TOUR,
        remove: ({maya}) => maya.actions.deleteReportFields({policy: getPolicy(maya), reportFieldsToUpdate: [TOUR]}),
        fields: ['policy_#.fieldList.*', 'policy_#.fieldList.*.fieldID', 'report_#.fieldList.*', 'report_#.fieldList.*.fieldID'],
        left: ['report_#.fieldList.*', 'report_#.fieldList.*.fieldID'],
    },
};

async function play(people: People, things: Record<string, Thing>): Promise<void> {
    // Collected over all things and compared once at the end, so one failure shows every kind that
    // differs and not just the first.
    const found: Record<string, object> = {};
    const expected: Record<string, object> = {};
    for (const [kind, {name, rename, remove, fields, left}] of Object.entries(things)) {
        const before = await listPlaces(people, name);
        // Without a rename the new name falls back to the old one and renameIt is undefined, so
        // the optional call does nothing. For the tag, name is 'Europe' and newName 'Old World'.
        const [newName = name, renameIt] = rename ?? [];
        await renameIt?.(people);
        // The devices and the server must have caught up before the places are read, or a pointer
        // still on its way would look like one left behind.
        await world.settle();
        // After a rename the old name must be nowhere and the new one in every place the old one
        // had.
        const renamed = rename ? {old: await listPlaces(people, name), new: await listPlaces(people, newName)} : {};
        await remove(people);
        await world.settle();
        found[kind] = {before, ...renamed, left: await listPlaces(people, newName)};
        // Spreading an undefined rename adds nothing, so the expected object has the same keys as
        // the found one.
        expected[kind] = {before: fields, ...(rename && {old: [], new: fields}), left};
    }
    expect(found).toEqual(expected);
}

// First lays one pointer for each place that CODING lists, then renames and deletes. A new place
// in the table needs a call here that fills it.
test('what names the categories, tags, taxes, rates and fields of a company follows them', async () => {
    makeOwnCoding();
    const people = await signInAll();
    const {maya, priya} = people;
    const {actions} = maya;
    // Both units are read before the edits below and passed on as they were then.
    const [distance, days] = [getUnit(maya, NAME_DISTANCE), getUnit(maya, NAME_PER_DIEM_INTERNATIONAL)];
    // The approver and the tax of a category are kept as rules that apply when the category
    // matches, which is why its name turns up under approvalRules and expenseRules.
    actions.setPolicyCategoryApprover(ID, FLIGHTS, TOMAS);
    actions.setPolicyCategoryTax(ID, FLIGHTS, 'id_VAT');
    actions.setWorkspaceDefaultSpendCategory(ID, 'airlines', FLIGHTS);
    actions.setPolicyCustomUnitDefaultCategory(ID, distance.customUnitID, FLIGHTS);
    actions.setPolicyTagApprover(ID, EUROPE, TOMAS);
    actions.createReportField({
        name: 'Tour',
        type: CONST.REPORT_FIELD_TYPES.TEXT,
        initialValue: '',
        listValues: [],
        disabledListValues: [],
        policy: getPolicy(maya),
    });
    const van = distance.rates[VAN];
    // The old attributes are spread first, so only the tax of the rate changes.
    actions.updateDistanceTaxRate(ID, distance, [{...van, customUnitRateID: VAN, attributes: {...van?.attributes, taxRateExternalID: 'id_REDUCED'}}]);
    const chat = world.findExpenseChat(priya, ID);
    const [participant = {}] = priya.actions.getMoneyRequestParticipantsFromReport(chat, priya.accountID);
    // The tag has two levels, so Europe is only a part of the stored value and must be renamed
    // within it.
    spend(priya, chat, {category: FLIGHTS, tag: 'Europe:Lisbon', taxCode: 'id_REDUCED', taxAmount: 60});
    priya.actions.createDistanceRequest({
        participants: [participant],
        transactionParams: {...LUNCH, amount: 0, merchant: 'Pending...', distance: 10, customUnitRateID: VAN},
    });
    // A destination without sub-rates would leave the expense with none. Only the first is used,
    // with a quantity of 1.
    const {subRates = []} = days.rates[PORTUGAL] ?? {};
    priya.actions.submitPerDiemExpense({
        participantParams: {participant},
        policyParams: {policy: getPolicy(priya)},
        transactionParams: {
            currency: 'USD',
            created: '2026-01-07',
            customUnit: {
                customUnitID: days.customUnitID,
                customUnitRateID: PORTUGAL,
                subRates: subRates.slice(0, 1).map((line) => ({...line, quantity: 1})),
                attributes: {dates: {start: '2026-01-05 08:00:00', end: '2026-01-07 18:00:00'}},
            },
        },
    });
    await world.settle();
    // The field was created on another device, so it can be found here only after the world has
    // settled.
    const tour = Object.values(getPolicy(priya).fieldList ?? {}).find(({fieldID}) => fieldID === TOUR);
    const report = world.findReport(priya, ({policyID, statusNum, type}) => type === 'expense' && policyID === ID && statusNum === 0);
    if (tour) {
        priya.actions.updateReportField(report.reportID, tour, 'Spring');
    }
    // Play reads the places at once, without settling first, so everything laid above has to have
    // arrived by now.
    await world.settle();
    await play(people, CODING);
});

test('nothing leads to an expense, a report, a card, an account, a person or a workspace that has gone', async () => {
    const people = await signInAll();
    const {maya, priya, tomas} = people;
    maya.actions.setPolicyCategoryApprover(ID, FLIGHTS, TOMAS);
    // This call and the next make the workspace point at the reserve account, for invoices and for
    // reimbursement. Those are the places the bank account must later vanish from.
    maya.actions.setInvoicingTransferBankAccount(RESERVE_ID, ID);
    maya.actions.setWorkspaceReimbursement({
        policyID: ID,
        reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
        bankAccountID: RESERVE_ID,
        reimburserEmail: MAYA,
        shouldUpdateLastPaymentMethod: true,
    });
    maya.actions.setDefaultWorkspace(ID);
    // Awaited by itself, because this request doesn't go through the queue of writes.
    await maya.actions.setVacationDelegate(MAYA, TOMAS, true);
    const chat = world.findExpenseChat(priya, ID);
    // Two expenses, so that one can be deleted as an expense and the other still leads to a report
    // to delete.
    const [lunch, taxi] = [spend(priya, chat), spend(priya, chat, {merchant: 'Taxi'})];
    await world.settle();
    // Taken from the policy, so the test doesn't depend on which system the festival is connected
    // to.
    const [connection = ''] = Object.keys(getPolicy(maya).connections ?? {});
    await play(people, {
        expense: {
            name: taxi.transactionID,
            remove: () => priya.actions.deleteMoneyRequest({transactionID: taxi.transactionID, reportAction: taxi.action}),
            fields: ['transactions_*', 'transactions_*.transactionID'],
            left: [],
        },
        report: {
            name: lunch.reportID,
            remove: () => priya.actions.deleteAppReport(lunch.reportID),
            fields: ['report_#.chatReportID', 'report_#.iouReportID', 'report_#.parentReportID', 'report_*', 'report_*.reportID', 'transactions_#.reportID'],
            left: [],
        },
        'card of a bank': {
            name: String(TOMAS_CARD_ID),
            remove: () => maya.actions.unassignWorkspaceCompanyCard(FUND_ID, CONST.COMPANY_CARD.FEED_BANK_NAME.VISA, {cardID: TOMAS_CARD_ID}),
            fields: ['cardList.*', 'cardList.*.cardID', 'cards_7001_visaFile.*', 'cards_7001_visaFile.*.cardID', 'transactions_#.cardID'],
            left: ['transactions_#.cardID'],
        },
        'bank account': {
            name: String(RESERVE_ID),
            remove: () => maya.actions.deletePaymentBankAccount(RESERVE_ID),
            fields: [
                ...['bankAccountList.*', 'bankAccountList.*.accountData.bankAccountID', 'bankAccountList.*.methodID'],
                ...['nvp_private_lastPaymentMethod.#.expense.bankAccountID', 'nvp_private_lastPaymentMethod.#.lastUsed.bankAccountID'],
                ...['policy_#.achAccount.bankAccountID', 'policy_#.invoice.bankAccount.transferBankAccountID'],
            ],
            left: [],
        },
        'accounting system': {
            name: connection,
            // Object.keys gives plain strings, so the cast is needed to meet the narrower type of
            // the parameter.
            remove: () => maya.actions.removePolicyConnection(getPolicy(maya), connection as never),
            fields: ['policy_#.connections.*'],
            left: [],
        },
        approver: {
            name: TOMAS,
            remove: () => maya.actions.removeMembers(ID, [TOMAS]),
            fields: [
                'nvp_private_vacationDelegate.delegate',
                ...['policy_#.employeeList.*', 'policy_#.employeeList.*.email', 'policy_#.employeeList.priya@example.com.submitsTo'],
                ...['policy_#.rules.approvalRules.#.approver', 'report_#.approvals.*'],
            ],
            left: ['nvp_private_vacationDelegate.delegate', 'report_#.approvals.*'],
        },
        person: {
            name: TOMAS,
            // The same login as the approver above, now closing its own account. The places
            // expected beforehand are exactly those the approver left, so the two must stay in
            // this order. Afterwards the delegate is gone too, and only past approvals keep the
            // name.
            remove: () => tomas.actions.closeAccount(''),
            fields: ['nvp_private_vacationDelegate.delegate', 'report_#.approvals.*'],
            left: ['report_#.approvals.*'],
        },
        workspace: {
            name: ID,
            // Has to come last: the steps above work on this policy, and getPolicy throws once a
            // device no longer has it.
            remove: () => maya.actions.deleteWorkspace(ID),
            fields: [
                ...['nvp_activePolicyID', 'nvp_private_lastPaymentMethod.*'],
                ...['policyCategories_*', 'policyTags_*', 'policy_*', 'policy_*.id'],
                ...['private_ledgerraCardSettings_#.preferredPolicy', 'report_#.policyID'],
                ...['chaseDirect', 'visaFile'].map((feed) => `sharedNVP_private_domainMember_#.settings.companyCards.${feed}.preferredPolicy`),
            ],
            // How something was paid there last is looked up by the workspace only.
            left: ['nvp_private_lastPaymentMethod.*', 'report_#.policyID'],
        },
    });
    // What stays can be opened and has a name.
    const nameless = Object.values(people).flatMap(({actions, app}) =>
        Object.values(app.Korund.getAll(REPORT)).filter((report) => report && !/\w/.test(actions.getReportName(report))),
    );
    // A name needs at least one letter, digit or underscore, so an empty one or mere dots would
    // count as nameless. Comparing the reports themselves shows which they are when this fails.
    expect(nameless).toEqual([]);
});
