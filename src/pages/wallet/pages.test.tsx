/*
 * Exercises the wallet pages from the outside: each table row names a page, the controls to press,
 * the requests expected, the route reached and, where it matters, what is left in the store. A
 * shared builder provides the stored data, and single cases replace parts of it. Further down, the
 * rules that need no page are called directly: the order of enabling steps, the completing of
 * identity answers, choosing admins and following links from a statement.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {BankAccountListItem, UserWallet} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../tests/builders';
import {watchNavigation} from '../../../tests/network/watchNavigation';
import {testPages} from '../../../tests/pages/testPages';
import {ChooseTransferAccountPage, EnablePaymentsPage, TransferBalancePage, WalletPage, WorkspaceWorkflowsConnectExistingBankAccountPage} from '.';
import {getAdminList, toggleAll} from './bankAccounts/ShareBankAccount';
import {getEnablementStep} from './enablePayments/getEnablementStep';
import {completeAnswers, SKIP_QUESTION_TEXT} from './personalInfo/answerQuestion';
import {handleWalletStatementNavigation} from './statement/handleWalletStatementNavigation';

const {BUSINESS_BANK_ACCOUNT, DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;
const {ERROR, STEP, TIER_NAME} = CONST.WALLET;
const {STATE, TYPE} = CONST.BANK_ACCOUNT;

/**
 * The number is used for methodID, bankAccountID and the ending of the account number alike, so 13
 * shows up as 'XX13' in the labels. Extra fields come last and override the rest.
 */
const anAccount = (methodID: number, title: string, fields: Partial<BankAccountListItem> = {}, isBusiness = false): BankAccountListItem => ({
    methodID,
    title,
    accountType: isBusiness ? BUSINESS_BANK_ACCOUNT : PERSONAL_BANK_ACCOUNT,
    bankCurrency: 'USD',
    bankCountry: 'US',
    accountData: {bankAccountID: methodID, accountNumber: `XXXX${methodID}`, state: STATE.OPEN, type: isBusiness ? TYPE.BUSINESS : TYPE.PERSONAL},
    ...fields,
});
/**
 * Shares the number 12 with an account on purpose, so that a mix-up of kinds would be noticed. The
 * P2P flag is needed for the page to list the card at all.
 */
const aCard = {
    methodID: 12,
    accountType: DEBIT_CARD,
    title: 'Debit',
    accountData: {fundID: 12, cardNumber: 'XXXX4417', additionalData: {isP2PDebitCard: true}},
};

/**
 * Account 12 starts as the default and 14 is the only business account; cases below depend on
 * both.
 */
const accounts = {12: anAccount(12, 'Checking', {isDefault: true}), 13: anAccount(13, 'Savings'), 14: anAccount(14, 'Festival', {}, true)};

/** What the device holds before a page opens. */
const give = (wallet: UserWallet, others: object = {}) => ({
    // The workspace uses USD like the accounts. The extra records are spread last, so a case
    // replaces a whole key and does not merge into it.
    records: () => ({workspaces: [aWorkspace({outputCurrency: 'USD'})]}),
    others: {
        [KORUNDKEYS.ACCOUNT]: {validated: true},
        [KORUNDKEYS.BANK_ACCOUNT_LIST]: accounts,
        [KORUNDKEYS.FUND_LIST]: {12: aCard},
        [KORUNDKEYS.USER_WALLET]: wallet,
        ...others,
    },
});

describe('the wallet page', () => {
    // This tier together with a balance makes the page offer a transfer instead of enabling.
    const gold = {tierName: TIER_NAME.GOLD, currentBalance: 2500};
    // Both lists are read back, so a case can show that the right 12 changed and the other one
    // gave way.
    const read = () => ({accounts: Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST), cards: Korund.get(KORUNDKEYS.FUND_LIST)});
    // In the first case the request carries 0 for the account and 12 for the card, and the stored
    // default moves from the account to the card. In the second, nothing is sent until the
    // confirmation's own Delete button is pressed, and the account stays in the list marked as
    // pending deletion.
    testPages({...give(gold), read}, [
        [
            'a card becomes the default, and not the account of the same number',
            WalletPage,
            ['button Debit Card ending in 4417', 'menuitem Make default'],
            [['MakeDefaultPaymentMethod', {bankAccountID: 0, fundID: 12}]],
            '',
            {accounts: {12: {isDefault: false}}, cards: {12: {isDefault: true}}},
        ],
        [
            'an account is deleted once that was confirmed',
            WalletPage,
            ['button Savings USD • Ending in XX13', 'menuitem Delete', 'button Delete'],
            [['DeletePaymentBankAccount', {bankAccountID: 13}]],
            '',
            {accounts: {13: {pendingAction: 'delete'}}},
        ],
        ['the balance leads to its transfer', WalletPage, ['button Transfer balance'], [], /transfer-balance$/],
        ['adding an account begins with the country', WalletPage, ['button Add bank account'], [], /add-bank-account/],
    ]);
    // A silver wallet without a balance counts as not activated, so the only row offered is the
    // one that enables it.
    testPages(give({tierName: TIER_NAME.SILVER}), [['a wallet is enabled', WalletPage, ['button Enable wallet'], [], /enable-payments$/]]);
    // Only the account record differs from the case before. Both ways in are tried, since the
    // wallet row picks its route itself while adding an account goes through other code.
    testPages(give({tierName: TIER_NAME.SILVER}, {[KORUNDKEYS.ACCOUNT]: {validated: false}}), [
        ['but first the address is confirmed', WalletPage, ['button Enable wallet'], [], /wallet\/verify-account$/],
        ['also for an account', WalletPage, ['button Add bank account'], [], /add-bank-account\/verify-account/],
    ]);
});

describe('a transfer of the balance', () => {
    const gold = {tierName: TIER_NAME.GOLD, currentBalance: 2500, walletLinkedAccountID: 12, walletLinkedAccountType: PERSONAL_BANK_ACCOUNT};
    const {WALLET_TRANSFER} = KORUNDKEYS;
    // A cleared record reads as undefined, and the fallback turns it into null so that the
    // expectation can state it outright.
    const giveTransfer = (transfer: object) => ({...give(gold, {[WALLET_TRANSFER]: transfer}), read: () => ({left: Korund.get(WALLET_TRANSFER) ?? null})});
    // The stored balance of 2500 appears as $25.00; finding this button also proves that the page
    // has rendered.
    const look = ['button Transfer $25.00'];
    // Opening the page is enough to drop a finished transfer, with no request sent.
    testPages(giveTransfer({shouldShowSuccess: true}), [['begins anew, however the last one has ended', TransferBalancePage, look, [], '', {left: null}]]);
    // The counterpart to the case above: clearing without looking at the loading flag would lose a
    // transfer still under way.
    testPages(giveTransfer({loading: true}), [['that is on its way is not forgotten', TransferBalancePage, look, [], '', {left: {loading: true}}]]);
});

describe('an account is chosen', () => {
    // The stored filter limits the choice to personal accounts. The chosen ID is kept as the
    // string '13', although the account's own methodID is a number.
    testPages(
        {...give({}, {[KORUNDKEYS.WALLET_TRANSFER]: {filterPaymentMethodType: PERSONAL_BANK_ACCOUNT}}), read: () => Korund.get(KORUNDKEYS.WALLET_TRANSFER)},
        [
            [
                'for a transfer',
                ChooseTransferAccountPage,
                ['option Savings'],
                [],
                /transfer-balance$/,
                {selectedAccountID: '13', selectedAccountType: PERSONAL_BANK_ACCOUNT},
            ],
        ],
    );
    // Here the wallet is empty and plays no part. The business account is the one pressed, and its
    // number goes to the workspace together with the policy's ID.
    testPages(give({}), [
        [
            'for a workspace',
            WorkspaceWorkflowsConnectExistingBankAccountPage,
            ['button Festival Ending in XX14'],
            [['SetWorkspaceReimbursement', {policyID: WORKSPACE_ID, bankAccountID: 14}]],
            /back/,
        ],
    ]);
});

describe('enabling the wallet', () => {
    const method = {12: accounts[12]};
    // The columns hold bank accounts before funds, while the function takes funds first, so the
    // callback swaps them. In the first row a wallet already at the terms is sent back for want of
    // an account; in the last, a valid account does not help, because the failure is tested before
    // anything else.
    test.each([
        ['an account comes first, whatever was reached', {currentStep: STEP.TERMS}, {}, {}, STEP.ADD_BANK_ACCOUNT],
        ['then the person', {}, method, {}, STEP.ADDITIONAL_DETAILS],
        ['a card fills no wallet that is not enabled', {currentStep: STEP.ONFIDO}, {}, {12: aCard}, STEP.ADD_BANK_ACCOUNT],
        ['but one that is', {currentStep: STEP.ONFIDO, tierName: TIER_NAME.GOLD}, {}, {12: aCard}, STEP.ONFIDO],
        ['nothing leads on from a failure', {currentStep: STEP.TERMS, errorCode: ERROR.KYC}, method, {}, 'failed'],
    ])('%s', (_, wallet, bankAccounts, funds, step) => expect(getEnablementStep(wallet, funds, bankAccounts)).toBe(step));

    // The terms supply the chat's ID, which the request must carry as reportID '77'. The draft
    // holds a number that has to be gone at the end.
    const atTerms = give(
        {currentStep: STEP.TERMS},
        {[KORUNDKEYS.WALLET_TERMS]: {chatReportID: '77'}, [KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS_DRAFT]: {ssn: '1234'}},
    );
    // Ticks only the first of two checkboxes. The first case stops there and expects no request
    // and an untouched draft; the second adds the other tick and expects the draft to be cleared.
    const agree = ['button Next', 'checkbox I have read and agree to receive electronic disclosures.'];
    testPages({...atTerms, read: () => ({draft: Korund.get(KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS_DRAFT) ?? null})}, [
        ['both terms have to be accepted', EnablePaymentsPage, [...agree, 'button Enable wallet'], [], '', {draft: {ssn: '1234'}}],
        [
            'the last step forgets the numbers',
            EnablePaymentsPage,
            [...agree, 'checkbox I agree to the privacy policy and wallet agreement.', 'button Enable wallet'],
            [['AcceptWalletTerms', {hasAcceptedTerms: true, reportID: '77'}]],
            /settings\/wallet$/,
            {draft: null},
        ],
    ]);

    const questions = ['street', 'car', 'work'].map((type) => ({type, prompt: type, answer: ['a']}));
    // Undefined means that more answers are needed. One real answer is not enough; after two, the
    // third question is filled in as skipped. A skip followed by one answer still waits, and with
    // a third answer the list is sent as given.
    test.each([
        [['a'], undefined],
        [
            ['a', 'a'],
            ['a', 'a', SKIP_QUESTION_TEXT],
        ],
        [[SKIP_QUESTION_TEXT, 'a'], undefined],
        [
            [SKIP_QUESTION_TEXT, 'a', 'a'],
            [SKIP_QUESTION_TEXT, 'a', 'a'],
        ],
    ])('after the answers %j it sends %j', (given, sent) => {
        // Answers are matched to questions by position, so two answers belong to 'street' and
        // 'car'.
        const answers = given.map((answer, index) => ({question: questions[index]?.type ?? '', answer}));
        // Comparing the answers alone keeps the table short, and the optional call lets an
        // unfinished result through as undefined.
        expect(completeAnswers(questions, answers)?.map(({answer}) => answer)).toEqual(sent);
    });
});

test('only those who are shown are chosen and left out together', () => {
    // The IDs are the positions in the list, so maya has 0, a value that a careless truth test
    // would take for missing.
    const admins = ['maya', 'priya', 'leo'].map((name, accountID) => ({accountID, displayName: name, login: `${name}@example.com`}));
    const find = (term: string) => getAdminList(admins, [], term).map(({login}) => login);
    // The search ignores case, as 'PRI' finds priya.
    expect(find('PRI')).toEqual(['priya@example.com']);
    // The one shown is not chosen yet, so it is added, and maya stays chosen although the search
    // hides her.
    expect(toggleAll(find('pri'), ['maya@example.com'])).toEqual(['maya@example.com', 'priya@example.com']);
    // Now everybody shown is chosen already, so the same call takes them out again and leaves maya
    // alone.
    expect(toggleAll(find('pri'), ['priya@example.com', 'maya@example.com'])).toEqual(['maya@example.com']);
});

// In the first row the path names one action and the query another, and the expected route follows
// the query. No link, an unknown path and a message of another type must each lead nowhere.
test.each([
    ['STATEMENT_NAVIGATE', 'https://x.test/split/expense?then=submit/expense', [/^create\/submit\/start/]],
    ['STATEMENT_NAVIGATE', '/pay/someone', [/^create\/pay\/start\/\w+\/0$/]],
    ['STATEMENT_NAVIGATE', undefined, []],
    ['STATEMENT_NAVIGATE', '/elsewhere', []],
    ['OTHER', '/pay/someone', []],
])('the statement says %s with %s', (type, url, routes) => {
    // The watch has to start before the handler runs, or its navigation would go unrecorded.
    const {steps} = watchNavigation();
    handleWalletStatementNavigation(type, url);
    // The whole list is compared, so an extra step fails as well, and an empty list demands that
    // nothing was opened.
    expect(steps).toEqual(routes.map((route) => expect.stringMatching(route)));
});
