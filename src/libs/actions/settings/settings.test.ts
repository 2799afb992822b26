/*
 * Checks where a change of a setting leaves its marks in the store, and what stands there once the
 * server has answered. The places decide the paths, the builders make the update lists, and send
 * hands them to write. The table for testWriters pairs writers with the paths where their refusals
 * show; the tests after it follow single cases up to the closed error. Those tests don't call fill
 * themselves but count on its records, such as samlEnabled being false. They set the server's
 * answer before sending and wait with settle before reading the outcome.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import type {UpdateLists} from '@/libs/records/updateLists';
import {ADA, BEN} from '../../../../tests/builders/people';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testWriters, type Writer} from '../../../../tests/network/refusals/testWriters';
import {server, settle} from '../../../../tests/network/testApp';
import {inAccounting, inNetSuiteConnection} from './accountingPlaces';
import {inContactMethod, inDomain, inPersonalDetails, inPrivatePersonalDetails, inSubscription} from './accountPlaces';
import {
    buildAdditionUpdates,
    buildFieldUpdates,
    buildRemovalUpdates,
    closeFieldErrors,
    closeRowErrors,
    type FieldChange,
    type Place,
} from './buildFieldUpdates';
import {inCardFeed, inCompanyCard, inContinuousReconciliation, inLedgerraCard, inLedgerraCardSettings} from './cardPlaces';
import {
    inCategory,
    inCustomUnit,
    inCustomUnitRate,
    inMember,
    inReportField,
    inTag,
    inTagList,
    inTaxRate,
    inTaxSettings,
    inUber,
    inWorkspace,
    inWorkspacePart,
} from './workspacePlaces';

const {COLLECTION} = KORUNDKEYS;
/**
 * Each send goes out under this one command with the same parameters, so the cases differ only in
 * their update lists.
 */
const {SET_NAME_VALUE_PAIR: COMMAND} = WRITE_COMMANDS;
const TITLE = 'text_title';

/**
 * The tests don't await the result: optimistic values are read straight after the call, the
 * outcome only after settle.
 */
const send = (lists: UpdateLists) => write(COMMAND, {name: 'setting', value: ''}, lists);

/** A change of fields, and where its refusal shows. */
const change = <Fields>(place: Place<Fields>, fields: FieldChange<Fields>, ...errors: string[]): Writer => [
    COMMAND,
    () => send(buildFieldUpdates(place, fields)),
    ...errors,
];

/**
 * The rows below set other values than these, such as maxExpenseAge from 30 to 60 or rate from 70
 * to 72. NetSuite needs both config and options.config, because its rows write to either: autoSync
 * to the first, syncTax to the second.
 */
const workspace = aWorkspace({
    maxExpenseAge: 30,
    autoApproval: {limit: 100, auditRate: 5},
    taxRates: {name: 'Tax', defaultExternalID: 'T1', foreignTaxDefault: 'T1', taxes: {T1: {name: 'Standard', value: '20%'}}},
    customUnits: {U1: {customUnitID: 'U1', name: 'Distance', rates: {R1: {customUnitRateID: 'R1', rate: 70}}}},
    fieldList: {[TITLE]: {fieldID: TITLE, name: 'title', type: 'formula', defaultValue: '{report:type}'}},
    connections: {
        xero: {config: {tenantID: 'T1', export: {billDate: 'LAST_EXPENSE'}}},
        netsuite: {config: {autoSync: {enabled: true}}, options: {config: {subsidiary: 'Paper', syncOptions: {syncTax: true}}}},
    },
});

/**
 * The same card goes into two feeds, because errors land differently: in
 * nameValuePairs.errorFields for a bank's card, in errors on the card itself for the app's own.
 */
const card = {cardID: 7, bank: 'stripe', state: CONST.LEDGERRA_CARD.STATE.OPEN, nameValuePairs: {cardTitle: 'Travel'}};

/**
 * The 5 serves as workspace account and as domain. A feed's key joins it with the feed's name, so
 * 5 and vcf give 5_vcf, which must match getFeedKey. Subscription, login list and private details
 * get no record here, so their rows write to keys that this function leaves unfilled.
 */
function fill() {
    return Korund.update([
        setUpdate(memberKey(COLLECTION.POLICY, ID), workspace),
        setUpdate(memberKey(COLLECTION.POLICY_CATEGORIES, ID), {Travel: {name: 'Travel', enabled: true}}),
        setUpdate(memberKey(COLLECTION.POLICY_TAGS, ID), {Tag: {name: 'Tag', orderWeight: 0, required: false, tags: {Blue: {name: 'Blue', enabled: true}}}}),
        setUpdate(memberKey(COLLECTION.WORKSPACE_CARDS_LIST, '5_vcf'), {7: card}),
        setUpdate(memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `5_${CONST.LEDGERRA_CARD.BANK}`), {7: card}),
        setUpdate(memberKey(COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, 5), {settings: {samlEnabled: false, companyCards: {vcf: {pending: false}}}}),
        setUpdate(memberKey(COLLECTION.DOMAIN, 5), {accountID: 5, email: 'studio@example.com'}),
        setUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[ADA.accountID]: ADA}),
    ]);
}

// The end of a path follows from the place. Where withRowErrors is used, the first field error
// becomes the errors of the row, so a member's new role shows under errors, not errorFields.role.
// inWorkspacePart files a refused limit under errorFields.autoApproval of the workspace, and
// inReportField moves its error there under the field's key. A field set to undefined counts as
// changed too: the second row expects an error for maxExpenseAge as well as for description.
testWriters(fill, [
    change(inWorkspace(ID), {maxExpenseAge: 60}, 'policy_#.errorFields.maxExpenseAge'),
    change(inWorkspace(ID), {maxExpenseAge: undefined, description: 'New'}, 'policy_#.errorFields.description', 'policy_#.errorFields.maxExpenseAge'),
    change(inWorkspacePart(ID, 'autoApproval'), {limit: 200}, 'policy_#.errorFields.autoApproval'),
    change(inMember(ID, BEN.login), {role: 'admin'}, `policy_#.employeeList.${BEN.login}.errors`),
    change(inCategory(ID, 'Travel'), {enabled: false}, 'policyCategories_#.Travel.errors'),
    change(inTagList(ID, 'Tag'), {required: true}, 'policyTags_#.Tag.errorFields.required'),
    change(inTag(ID, 'Tag', 'Blue'), {enabled: false}, 'policyTags_#.Tag.tags.Blue.errors'),
    change(inTaxSettings(ID), {name: 'VAT'}, 'policy_#.taxRates.errorFields.name'),
    change(inTaxRate(ID, 'T1'), {isDisabled: true}, 'policy_#.taxRates.taxes.T1.errorFields.isDisabled'),
    change(inCustomUnit(ID, 'U1'), {defaultCategory: 'Travel'}, 'policy_#.customUnits.U1.errorFields.defaultCategory'),
    change(inCustomUnitRate(ID, 'U1', 'R1'), {rate: 72}, 'policy_#.customUnits.U1.rates.R1.errorFields.rate'),
    change(inReportField(ID, TITLE), {defaultValue: 'Trip'}, `policy_#.errorFields.${TITLE}`),
    change(inUber(ID), {autoInvite: true}, 'policy_#.receiptPartners.uber.errorFields.autoInvite'),
    change(inAccounting(ID, 'xero'), {tenantID: 'T2'}, 'policy_#.connections.xero.config.errorFields.tenantID'),
    change(inAccounting(ID, 'xero', 'export'), {billDate: 'REPORT_SUBMITTED'}, 'policy_#.connections.xero.config.errorFields.billDate'),
    change(inAccounting(ID, 'netsuite', 'syncOptions'), {syncTax: false}, 'policy_#.connections.netsuite.options.config.errorFields.syncTax'),
    change(inNetSuiteConnection(ID), {autoSync: {enabled: false}}, 'policy_#.connections.netsuite.config.errorFields.autoSync'),
    change(inCompanyCard(5, 'vcf', 7), {cardTitle: 'Trips'}, 'cards_5_vcf.7.nameValuePairs.errorFields.cardTitle'),
    change(inLedgerraCard(5, 7), {cardTitle: 'Trips'}, `cards_5_${CONST.LEDGERRA_CARD.BANK}.7.errors`),
    change(inCardFeed(5, 'vcf'), {statementPeriodEndDay: 5}, 'sharedNVP_private_domainMember_5.settings.companyCards.vcf.errorFields.statementPeriodEndDay'),
    change(inLedgerraCardSettings(5), {paymentBankAccountID: 9}, 'private_ledgerraCardSettings_5.errors'),
    change(inContinuousReconciliation(5), {value: true}, 'ledgerraCardUseContinuousReconciliation_5.errors'),
    change(inPersonalDetails(ADA.accountID), {pronouns: 'she'}, `personalDetailsList.${ADA.accountID}.errorFields.pronouns`),
    change(inPrivatePersonalDetails(), {dob: '1990-01-01'}, 'privatePersonalDetails.errorFields.dob'),
    change(inContactMethod(ADA.login), {enabledSecurity: true}, `loginList.${ADA.login}.errorFields.enabledSecurity`),
    change(inSubscription(), {userCount: 5}, 'nvp_private_subscription.errorFields.userCount'),
    [
        COMMAND,
        () => send(buildFieldUpdates(inAccounting(ID, 'intacct', 'export'), {exporter: BEN.login}, {alsoShownBy: inWorkspace(ID)({exporter: BEN.login})})),
        'policy_#.connections.intacct.config.errorFields.exporter',
    ],
    [COMMAND, () => send(buildAdditionUpdates(inTag(ID, 'Tag', 'Red'), {name: 'Red', enabled: true})), 'policyTags_#.Tag.tags.Red.errors'],
    [COMMAND, () => send(buildRemovalUpdates(inTag(ID, 'Tag', 'Blue'), {change: {enabled: false}})), 'policyTags_#.Tag.tags.Blue.errors'],
]);

test('a setting that was changed again keeps the accepted value, when only the first change was refused', async () => {
    // Taken in the order of the requests: 403 answers the change to 60, 200 the one to 90. The
    // refusal must neither bring back the 30 nor leave an error on a field that has been changed
    // again.
    const codes = [403, 200];
    server.answer(() => ({jsonCode: codes.shift()}));
    send(buildFieldUpdates(inWorkspace(ID), {maxExpenseAge: 60}));
    send(buildFieldUpdates(inWorkspace(ID), {maxExpenseAge: 90}));
    await settle();
    const {maxExpenseAge, errorFields, pendingFields} = Korund.get(memberKey(COLLECTION.POLICY, ID)) ?? {};
    expect({maxExpenseAge, errorFields, pendingFields}).toEqual({maxExpenseAge: 90, errorFields: {}, pendingFields: {}});
});

test('an account that is chosen keeps nothing of the one before, which comes back whole when the server refuses', async () => {
    const key = memberKey(COLLECTION.POLICY, ID);
    // Each account has a field that the other lacks. Merged over the first, the second would read
    // id 2, Savings, EUR and glCode 7, and the comparison would fail on the currency.
    const accounts = [
        {id: '1', name: 'Checking', currency: 'EUR'},
        {id: '2', name: 'Savings', glCode: '7'},
    ] as const;
    const getAccount = () => Korund.get(key)?.connections?.quickbooksOnline?.config.receivableAccount;
    // Awaited, so that the first account is in the store before the second is chosen: it is what
    // the refusal must bring back.
    await Korund.merge(key, {connections: {quickbooksOnline: {config: {receivableAccount: accounts[0]}}}});
    server.answer(() => ({jsonCode: 403}));
    send(buildFieldUpdates(inAccounting(ID, 'quickbooksOnline'), {receivableAccount: accounts[1]}, {replacesRecords: true}));
    expect(getAccount()).toEqual(accounts[1]);
    await settle();
    expect(getAccount()).toEqual(accounts[0]);
});

test('the marks of a domain stand where its pages look', async () => {
    const {DOMAIN, DOMAIN_ERRORS, DOMAIN_PENDING_ACTIONS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = COLLECTION;
    // A domain's state is spread over four records with the same number: the values in the shared
    // settings, the wait and error of samlEnabled on the domain, and the contact's errors and
    // pending action in one record each. The array lists both values, then both waits, then the
    // errors.
    const readDomain = () => {
        const {settings} = Korund.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, 5)) ?? {};
        const {isSamlEnabledLoading, samlEnabledError} = Korund.get(memberKey(DOMAIN, 5)) ?? {};
        const {technicalContactEmailErrors} = Korund.get(memberKey(DOMAIN_ERRORS, 5)) ?? {};
        const {technicalContactEmail} = Korund.get(memberKey(DOMAIN_PENDING_ACTIONS, 5)) ?? {};
        // Object.values drops the keys of the errors, so the expectation compares messages alone.
        const errors = [samlEnabledError, technicalContactEmailErrors].flatMap((error) => Object.values(error ?? {}));
        return [settings?.samlEnabled, settings?.technicalContactEmail, isSamlEnabledLoading, technicalContactEmail, errors];
    };
    server.answer(() => ({jsonCode: 403}));
    send(buildFieldUpdates(inDomain(5), {samlEnabled: true, technicalContactEmail: BEN.login}, {error: 'domain.admins.setPrimaryContactError'}));
    expect(readDomain()).toEqual([true, BEN.login, true, 'update', []]);
    await settle();
    // samlEnabled falls back to the false from fill, while the contact had no value there and is
    // undefined again. The one error text appears twice, once for each field.
    expect(readDomain()).toEqual([false, undefined, undefined, undefined, Array(2).fill('domain.admins.setPrimaryContactError')]);
});

test('a closed error goes, and takes along what the server never had', async () => {
    // Reads the store at each call, so closeRowErrors gets the rows as the refusals have left
    // them.
    const getTags = () => Korund.get(memberKey(COLLECTION.POLICY_TAGS, ID))?.Tag?.tags ?? {};
    server.answer(() => ({jsonCode: 403}));
    send(buildFieldUpdates(inWorkspace(ID), {maxExpenseAge: 60}));
    send(buildAdditionUpdates(inTag(ID, 'Tag', 'Red'), {name: 'Red', enabled: true}));
    send(buildRemovalUpdates(inTag(ID, 'Tag', 'Blue')));
    await settle();

    closeFieldErrors(inWorkspace(ID), 'maxExpenseAge');
    // Red exists only through the refused addition, so closing its error removes the row. Blue was
    // there before the refused removal, so it stays, with its own two fields and no marks.
    closeRowErrors(inTag(ID, 'Tag', 'Red'), getTags().Red);
    closeRowErrors(inTag(ID, 'Tag', 'Blue'), getTags().Blue);
    expect(Korund.get(memberKey(COLLECTION.POLICY, ID))?.errorFields).toEqual({});
    expect(getTags()).toEqual({Blue: {name: 'Blue', enabled: true}});
});
