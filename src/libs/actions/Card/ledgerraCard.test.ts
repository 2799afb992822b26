/*
 * Checks what the card actions leave in the store and send to the server, with a test server that
 * gives prepared answers. A table run by `testWriters` covers the plain writers, and the tests
 * after it cover requests on which a page waits. Most of these go through `answer`, which prepares
 * the reply, fills the store, acts and lets everything settle. The store keys and cards declared
 * at the top are shared, so changing one affects many expectations.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import type {Card} from '@/types';
import {ADA, BEN} from '../../../../tests/builders/people';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testWriters, type Writer} from '../../../../tests/network/refusals/testWriters';
import {server, settle} from '../../../../tests/network/testApp';
import {updatePersonalDetailsAndShipLedgerraCards} from './cardHolder';
import {resolveFraudAlert} from './fraudAlert';
import {issueLedgerraCard, setIssueNewCardStepAndData} from './issuing';
import {
    configureLedgerraCardsForPolicy,
    deactivateCard,
    updateLedgerraCardLimit,
    updateLedgerraCardLimitType,
    updateLedgerraCardTitle,
    updateSettlementFrequency,
} from './ledgerraCards';
import {activatePhysicalLedgerraCard, reportVirtualLedgerraCardFraud, requestReplacementLedgerraCard, revealVirtualCardDetails} from './ownCards';
import {toggleContinuousReconciliation, updateSettlementAccount} from './reconciliation';

const {ACCOUNT, ACTIVATED_CARD_PIN, CARD_LIST, COLLECTION, FORMS} = KORUNDKEYS;
const {BANK, CARD_TYPE, FREQUENCY_SETTING, LIMIT_TYPES, STATE} = CONST.LEDGERRA_CARD;
const FUND = 7001;
const LIST = memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${FUND}_${BANK}`);
const FLOW = memberKey(COLLECTION.ISSUE_NEW_LEDGERRA_CARD, ID);

const aCard = (cardID: number, accountID: number): Card => ({
    cardID,
    accountID,
    bank: BANK,
    fundID: FUND,
    state: STATE.OPEN,
    availableSpend: 5000,
    nameValuePairs: {cardTitle: 'Props', limitType: LIMIT_TYPES.SMART, unapprovedExpenseLimit: 8000, isVirtual: true},
});
/**
 * Both cards are in the fund's list, but only Ada's is also in the user's own `CARD_LIST`. The
 * pair therefore tells apart changes that must reach one place from those that must reach two.
 */
const [bens, own] = [aCard(7, BEN.accountID), aCard(8, ADA.accountID)];

/**
 * Returns the promise of the update, so callers can wait until the store is filled. It doesn't
 * touch `FLOW` or the form records, which keep what an earlier step left.
 */
const fill = () =>
    Korund.update([
        setUpdate(memberKey(COLLECTION.POLICY, ID), aWorkspace({workspaceAccountID: FUND, ownerAccountID: ADA.accountID})),
        setUpdate(memberKey(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, FUND), {paymentBankAccountID: 1, preferredPolicy: ID}),
        setUpdate(LIST, {7: bens, 8: own}),
        setUpdate(CARD_LIST, {8: own}),
        setUpdate(memberKey(COLLECTION.REPORT_ACTIONS, '5'), {}),
    ]);

/**
 * The fund's number is written out here and in the paths below, so they must be changed together
 * with `FUND`.
 */
const LISTED = `cards_7001_${BANK}`;
const row = (command: Writer[0], act: () => unknown, ...errors: string[]): Writer => [command, act, ...errors];

// The texts after each action are paths to errors, beginning with the stored key. Deactivating
// Ada's own card names two of them, since that card is in both lists.
testWriters(fill, [
    row(C.CARD_DEACTIVATE, () => deactivateCard(FUND, bens), `${LISTED}.7.errors`),
    row(C.CARD_DEACTIVATE, () => deactivateCard(FUND, own), 'cardList.8.errors', `${LISTED}.8.errors`),
    row(C.UPDATE_LEDGERRA_CARD_LIMIT, () => updateLedgerraCardLimit(FUND, bens, 9000), `${LISTED}.7.errors`),
    row(C.UPDATE_LEDGERRA_CARD_LIMIT_TYPE, () => updateLedgerraCardLimitType(FUND, 7, LIMIT_TYPES.FIXED), `${LISTED}.7.errors`),
    row(C.UPDATE_LEDGERRA_CARD_TITLE, () => updateLedgerraCardTitle(FUND, 7, 'Fuel'), `${LISTED}.7.errors`),
    row(C.UPDATE_CARD_SETTLEMENT_FREQUENCY, () => updateSettlementFrequency(FUND, FREQUENCY_SETTING.MONTHLY), 'private_ledgerraCardSettings_7001.errors'),
    row(C.UPDATE_CARD_SETTLEMENT_ACCOUNT, () => updateSettlementAccount('studio.example', FUND, 2), 'private_ledgerraCardSettings_7001.errors'),
    row(
        C.TOGGLE_CARD_CONTINUOUS_RECONCILIATION,
        () => toggleContinuousReconciliation(FUND, true, CONST.POLICY.CONNECTIONS.NAME.XERO),
        'ledgerraCardUseContinuousReconciliation_7001.errors',
    ),
    row(C.RESOLVE_FRAUD_ALERT, () => resolveFraudAlert(8, true, '5', '6'), 'reportActions_5.6.errors'),
]);

/** Has the server answer a request on which a page waits. */
async function answer(jsonCode: number, act: () => unknown): Promise<void> {
    // The reply has to be set before the action runs, as the request may leave at once. Settling
    // at the end lets the final updates arrive before anything is read.
    server.answer(() => ({jsonCode}));
    await fill();
    act();
    await settle();
}

const data = {assigneeEmail: BEN.login, limit: 40_000, limitType: LIMIT_TYPES.FIXED, cardTitle: 'Props', cardType: CARD_TYPE.VIRTUAL, currency: 'USD'};
const holder = {legalFirstName: 'Ada', legalLastName: 'Hall', dob: '1990-01-02', phoneNumber: '2075550100'};
const home = {addressLine1: '1 Quay', addressLine2: '', city: 'Portland', state: 'ME', zipPostCode: '04101', country: 'US'};

/** What each page reads: it may say "done" only without errors, once nothing is on its way. */
test.each([
    ['a new card', FLOW, () => issueLedgerraCard(FUND, ID, 'US', '123456', {...data, invitingMemberEmail: '', invitingMemberAccountID: 0})],
    ['a fraud report', FORMS.REPORT_VIRTUAL_CARD_FRAUD, () => reportVirtualLedgerraCardFraud(own, '123456')],
    ['a replacement', FORMS.REPORT_PHYSICAL_CARD_FORM, () => requestReplacementLedgerraCard(8, 'stolen', '123456')],
    ['the holder of cards', FORMS.PERSONAL_DETAILS_FORM, () => updatePersonalDetailsAndShipLedgerraCards({...holder, ...home}, '123456', 1)],
] as const)('%s is told apart from a refused one', async (_name, key, act) => {
    // The cast is for the compiler only: the four records have different types, but just the
    // loading flag, the errors and the success flag are read.
    const read = () => Korund.get(key as typeof FLOW);
    await answer(403, act);
    // Refused with 403, the record must have stopped loading, hold exactly one error and not claim
    // success. The `!!` lets a missing or `null` flag count as false.
    expect([read()?.isLoading, Object.values(read()?.errors ?? {}).length, !!read()?.isSuccessful]).toEqual([false, 1, false]);
    // Runs on the record that the refusal left, which `fill` doesn't reset, so this also proves
    // that a new attempt clears the old error.
    await answer(200, act);
    expect([read()?.isLoading, read()?.errors]).toEqual([false, undefined]);
    expect(!!Korund.get(ACCOUNT)?.isLoading).toBe(false);
});

test('a new card is ordered as what it is, and an answer that was changed keeps the others', async () => {
    setIssueNewCardStepAndData({policyID: ID, step: CONST.LEDGERRA_CARD.STEP.LIMIT, data});
    // Sends only the limit and no step. The step from the first call must stay, and of the answers
    // only the limit may change, from 40,000 to 5.
    setIssueNewCardStepAndData({policyID: ID, data: {limit: 5}, isEditing: true});
    await settle();
    expect(Korund.get(FLOW)).toMatchObject({currentStep: 'limit', isEditing: true, data: {...data, limit: 5}});
    const complete = {...data, invitingMemberEmail: '', invitingMemberAccountID: 0};
    // The card is ordered from the argument, not from the stored answers, so the limit of 5 above
    // plays no part and the server receives 40,000. Parameters arrive as text, hence `'40000'`.
    await answer(200, () => issueLedgerraCard(FUND, ID, 'US', '1', {...complete, cardType: CARD_TYPE.PHYSICAL}));
    await answer(200, () => issueLedgerraCard(FUND, ID, 'US', '1', complete));
    expect(server.received(C.CREATE_LEDGERRA_CARD)[0]?.parameters).toMatchObject({feedCountry: 'US', domainAccountID: String(FUND)});
    const {parameters} = server.received(C.CREATE_ADMIN_ISSUED_VIRTUAL_CARD)[0] ?? {};
    expect(parameters).toMatchObject({policyID: ID, limit: '40000'});
    // Needed on its own, because `toMatchObject` ignores extra properties and would not notice a
    // country sent with a virtual card.
    expect(parameters).not.toHaveProperty('feedCountry');
});

test('the account that settles cards is checked, and a refusal says why', async () => {
    const read = () => Korund.get(memberKey(COLLECTION.LEDGERRA_CARD_BANK_ACCOUNT_METADATA, FUND));
    await answer(403, () => configureLedgerraCardsForPolicy(ID, 5));
    // A refusal shows in two records: the metadata says that the check has ended without success,
    // while the error lies with the fund's card settings.
    expect([read(), !!Korund.get(memberKey(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, FUND))?.errors]).toEqual([{isLoading: false, isSuccess: false}, true]);
    await answer(200, () => configureLedgerraCardsForPolicy(ID, 5));
    expect(read()).toEqual({isLoading: false, isSuccess: true});
});

test.each([
    [401, 'validateCodeForm.error.incorrectMagicCode'],
    [404, 'cardPage.missingPrivateDetails'],
    [500, 'cardPage.unexpectedError'],
    [403, 'cardPage.cardDetailsLoadingFailure'],
])('details that are refused with %s', async (jsonCode, failure) => {
    server.answer(() => ({jsonCode}));
    // The promise rejects with the translation key itself, not with an `Error`, so `toBe` can
    // compare it directly.
    await expect(revealVirtualCardDetails(8, '123456')).rejects.toBe(failure);
});

test('numbers, codes and PINs of cards reach no stored record, and a lost answer ends the wait', async () => {
    await fill();
    const secrets = {pan: '4000129876543210', cvv: '987', pin: '4321'};
    // Every request in this part gets all three values, including those it has no use for, so a
    // value that is stored by mistake can be found.
    server.answer(() => ({jsonCode: 200, ...secrets}));
    expect(await revealVirtualCardDetails(8, '123456')).toMatchObject({pan: secrets.pan});
    await activatePhysicalLedgerraCard('1234', 8);
    expect(Korund.get(ACTIVATED_CARD_PIN)).toBe('4321');
    // Turning the records into one text finds a value at any depth. The PIN's own key isn't among
    // them, as the line above expects the PIN there.
    const stored = JSON.stringify([Korund.get(CARD_LIST), Korund.get(ACCOUNT), Korund.getAll(COLLECTION.QUEUED_WRITE)]);
    expect(Object.values(secrets).filter((secret) => stored.includes(secret))).toEqual([]);

    // Throws as `fetch` does when the connection fails, so no JSON code ever arrives.
    server.answer(() => {
        throw new TypeError('Failed to fetch');
    });
    await activatePhysicalLedgerraCard('1234', 8);
    await expect(revealVirtualCardDetails(8, '123456')).rejects.toBe('cardPage.cardDetailsLoadingFailure');
    // Activation doesn't reject when the answer is lost. The failure shows as an error on card 8,
    // and neither the card nor the account may go on loading.
    expect([Korund.get(CARD_LIST)?.[8]?.isLoading, !!Korund.get(CARD_LIST)?.[8]?.errors, !!Korund.get(ACCOUNT)?.isLoading]).toEqual([false, true, false]);
});

test('the answer to an alert is taken back when it is refused', async () => {
    const read = () => Korund.get(memberKey(COLLECTION.REPORT_ACTIONS, '5'))?.['6'];
    await answer(403, () => resolveFraudAlert(8, true, '5', '6'));
    // `fill` leaves report 5 without actions, so action 6 exists only through these updates. Once
    // the resolution is taken back, its message is an empty object.
    expect([read()?.originalMessage, !!read()?.errors]).toEqual([{}, true]);
    await answer(200, () => resolveFraudAlert(8, false, '5', '6'));
    expect(read()?.originalMessage).toEqual({resolution: 'recognized'});
    // Without a report action the function returns before it writes, so the count stays at the two
    // requests above.
    resolveFraudAlert(8, true, '5', undefined);
    expect(server.received(C.RESOLVE_FRAUD_ALERT)).toHaveLength(2);
});
