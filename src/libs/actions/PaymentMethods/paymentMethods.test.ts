/*
 * Checks the payment method actions against a test server: what they send, what they leave in the
 * store and what a refusal shows. The first import is there for its effect alone and runs before
 * the modules below it. `fill` stores a workspace, a bank account, a card and a wallet, both for
 * the table of writers and for the deletion test. The card tests watch the form's `isLoading` to
 * learn that an answer has come, while the other requests are awaited with `settle`.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {calculateWalletTransferBalanceFee} from '@/libs/model/PaymentUtils';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {readRecords} from '../../../../tests/network/compareRecords';
import {testWriters} from '../../../../tests/network/refusals/testWriters';
import {server, settle} from '../../../../tests/network/testApp';
import {waitUntil} from '../../../../tests/network/waitUntil';
import {
    addPaymentCard,
    addSubscriptionPaymentCard,
    clearDeletePaymentMethodError,
    deletePaymentCard,
    makeDefaultPaymentMethod,
    setInvoicingTransferBankAccount,
    transferWalletBalance,
} from '.';

const {BANK_ACCOUNT_LIST, FUND_LIST, USER_WALLET, WALLET_TRANSFER} = KORUNDKEYS;
const {ADD_PAYMENT_CARD_FORM} = KORUNDKEYS.FORMS;
const {DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

// One number for both: they are counted apart.
const account = {methodID: 12, accountType: PERSONAL_BANK_ACCOUNT, isDefault: true, bankCurrency: 'USD', bankCountry: 'US'};
const card = {methodID: 12, accountType: DEBIT_CARD, isDefault: false};

const fill = () =>
    Korund.update([
        setUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID), aWorkspace()),
        setUpdate(BANK_ACCOUNT_LIST, {12: account}),
        setUpdate(FUND_LIST, {12: card}),
        setUpdate(USER_WALLET, {walletLinkedAccountID: 12, walletLinkedAccountType: PERSONAL_BANK_ACCOUNT}),
    ]);

// A row holds the command, the call that sends it and the path where a refusal leaves its error.
// `fundList.12` also shows that the card was meant and not the bank account of the same number.
testWriters(fill, [
    [WRITE_COMMANDS.MAKE_DEFAULT_PAYMENT_METHOD, () => makeDefaultPaymentMethod(0, 12, account, card), 'userWallet.errors'],
    [WRITE_COMMANDS.DELETE_PAYMENT_CARD, () => deletePaymentCard(12), 'fundList.12.errors'],
    [WRITE_COMMANDS.SET_INVOICING_TRANSFER_BANK_ACCOUNT, () => setInvoicingTransferBankAccount(12, ID), 'policy_#.errorFields.invoice'],
]);

/**
 * As a person types it: the test below expects the spaces gone from the number, and `12/30` sent
 * as month `12` and year `2030`.
 */
const typed = {nameOnCard: 'Ada Hall', cardNumber: '4111 1111 1111 1111', expirationDate: '12/30', securityCode: '987', addressZipCode: '02110'};

/** Cards go past the queue, so nobody waits for them but their form. */
const waitForForm = () => waitUntil('the form waits no longer', () => Korund.get(ADD_PAYMENT_CARD_FORM)?.isLoading === false);
const listErrors = () => Object.values(Korund.get(ADD_PAYMENT_CARD_FORM)?.errors ?? {});

// A request that gets no answer must end like a refused one, with a message in the form and no
// more waiting.
test.each([
    ['accepted', {jsonCode: 200}, []],
    ['refused', {jsonCode: 403}, ['common.genericErrorMessage']],
    ['lost', 'DROP', ['common.genericErrorMessage']],
] as const)('a card that is %s lies neither in the queue nor in the store', async (_name, answer, errors) => {
    server.answer(() => answer);
    addPaymentCard(1, typed);
    expect(Korund.get(ADD_PAYMENT_CARD_FORM)?.isLoading).toBe(true);
    // Read while the request is under way, when a queued one would lie in the store. The quotes
    // around `987` keep a longer number with these digits from matching.
    expect(JSON.stringify(await readRecords(Korund))).not.toMatch(/4111|"987"/);
    await waitForForm();
    expect(server.received(WRITE_COMMANDS.ADD_PAYMENT_CARD)[0]?.parameters).toMatchObject({
        cardNumber: '4111111111111111',
        cardMonth: '12',
        cardYear: '2030',
        cardCVV: '987',
        isP2PDebitCard: 'true',
    });
    expect(listErrors()).toEqual(errors);
    // Read again, because the updates that follow an answer could have stored the card too.
    expect(JSON.stringify(await readRecords(Korund))).not.toMatch(/4111|"987"/);
});

test('a card in euros asks its owner for a second proof', async () => {
    const {nameOnCard: addressName, addressZipCode: addressZip} = typed;
    addSubscriptionPaymentCard(1, {
        addressName,
        addressZip,
        currency: 'EUR',
        cardNumber: '4111111111111111',
        cardMonth: '12',
        cardYear: '2030',
        cardCVV: '987',
    });
    await waitForForm();
    // Both counts matter: the euro card goes out by the second command, and not by the plain one
    // as well.
    expect([server.received(WRITE_COMMANDS.ADD_PAYMENT_CARD), server.received(WRITE_COMMANDS.ADD_PAYMENT_CARD_SCA)].map(({length}) => length)).toEqual([0, 1]);
});

test('a balance that could not be moved says so, and one that has been moved tells where', async () => {
    server.answer(() => ({jsonCode: 403}));
    transferWalletBalance(card);
    await settle();
    expect(Korund.get(WALLET_TRANSFER)).toMatchObject({loading: false, shouldShowSuccess: false, errors: expect.anything()});
    server.answer(() => ({jsonCode: 200}));
    transferWalletBalance(account);
    await settle();
    // `toEqual` fails on any further field with a value, so this also shows that the errors of the
    // refused transfer are gone.
    expect(Korund.get(WALLET_TRANSFER)).toEqual({loading: false, shouldShowSuccess: true, paymentMethodType: PERSONAL_BANK_ACCOUNT});
    // Both IDs are 12, so only the parameter's name tells card from bank account. The refused
    // request comes first.
    expect(server.received(WRITE_COMMANDS.TRANSFER_WALLET_BALANCE).map(({parameters}) => [parameters.fundID, parameters.bankAccountID])).toEqual([
        ['12', undefined],
        [undefined, '12'],
    ]);
});

test('a deletion that was refused is withdrawn with its error', async () => {
    await fill();
    server.answer(() => ({jsonCode: 403}));
    deletePaymentCard(12);
    await settle();
    clearDeletePaymentMethodError(FUND_LIST, 12);
    // The whole list is compared, so a pending mark left on the card would fail here as well as an
    // error.
    expect(Korund.get(FUND_LIST)).toEqual({12: card});
});

test('a fee is rounded up to a whole cent, and never below the least', () => {
    const {ACH, INSTANT} = CONST.WALLET.TRANSFER_METHOD_TYPE;
    // The numbers fit a rate of 1.5 %: 40,000 gives exactly 600, 40,001 gives 600.015 and so 601,
    // and 0 is raised to 25.
    expect([
        calculateWalletTransferBalanceFee(0, INSTANT),
        calculateWalletTransferBalanceFee(40_000, INSTANT),
        calculateWalletTransferBalanceFee(40_001, INSTANT),
    ]).toEqual([25, 600, 601]);
    expect(calculateWalletTransferBalanceFee(40_001, ACH)).toBe(0);
});
