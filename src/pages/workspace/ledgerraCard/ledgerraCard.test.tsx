import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {translateLocal} from '@/libs/text/Localize';
import type {Card, IssueNewCard, Policy} from '@/types';
import {ADA, aWorkspace, BEN, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {
    IssueNewCardConfirmMagicCodePage,
    IssueNewCardPage,
    WorkspaceEditCardLimitPage,
    WorkspaceEditCardLimitTypePage,
    WorkspaceEditCardNamePage,
    WorkspaceLedgerraCardBankAccounts,
    WorkspaceLedgerraCardDetailsPage,
    WorkspaceLedgerraCardPage,
    WorkspaceSettlementAccountPage,
    WorkspaceSettlementFrequencyPage,
} from '.';
import {getStartStepIndex} from './issue/stepOrder';
import {findLimitError, needsLimitTypeConfirmation} from './limits';
import {getVerificationState} from './settings/WorkspaceLedgerraCardBankAccounts';

const {COLLECTION} = KORUNDKEYS;
const {BANK, LIMIT_TYPES, STATE, STEP} = CONST.LEDGERRA_CARD;
const {FIXED, MONTHLY, SMART} = LIMIT_TYPES;
const FUND = 7001;
const LIST = memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${FUND}_${BANK}`);
const SETTINGS = memberKey(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, FUND);
const FLOW = memberKey(COLLECTION.ISSUE_NEW_LEDGERRA_CARD, WORKSPACE_ID);

/** Of 80 dollars 30 are left. */
const card: Card = {
    cardID: 7,
    accountID: BEN.accountID,
    bank: BANK,
    fundID: FUND,
    state: STATE.OPEN,
    availableSpend: 3000,
    unapprovedSpend: 5000,
    nameValuePairs: {cardTitle: 'Props', limitType: SMART, unapprovedExpenseLimit: 8000, isVirtual: true},
};
const account = (bankAccountID: number, addressName: string) => ({
    methodID: bankAccountID,
    accountType: CONST.PAYMENT_METHODS.BUSINESS_BANK_ACCOUNT,
    title: addressName,
    bankCurrency: 'USD',
    bankCountry: 'US',
    accountData: {bankAccountID, addressName, accountNumber: 'XXXXXX4821', type: CONST.BANK_ACCOUNT.TYPE.BUSINESS, state: CONST.BANK_ACCOUNT.STATE.OPEN},
});

const records = (more: Partial<Policy> = {}) => ({
    workspaces: [aWorkspace({areLedgerraCardsEnabled: true, workspaceAccountID: FUND, outputCurrency: 'USD', ...more})],
});
const others = {
    [SETTINGS]: {paymentBankAccountID: 1, preferredPolicy: WORKSPACE_ID, isLoading: false},
    [LIST]: {7: card},
    [KORUNDKEYS.BANK_ACCOUNT_LIST]: {1: account(1, 'Harbour Bank'), 2: account(2, 'Quay Bank')},
};
const params = {cardID: '7'};

testPages({records, others, params, read: () => Korund.get(LIST)?.[7]}, [
    [
        'a limit, in hundredths',
        WorkspaceEditCardLimitPage,
        ['textbox Limit = 250', 'button Save'],
        [['UpdateLedgerraCardLimit', {cardID: 7, limit: 25_000}]],
        /ledgerra-card\/7$/,
        {availableSpend: 20_000, nameValuePairs: {unapprovedExpenseLimit: 25_000}},
    ],
    ['no limit', WorkspaceEditCardLimitPage, ['textbox Limit = 0', 'button Save'], [], ''],
    [
        'a limit that leaves nothing asks first',
        WorkspaceEditCardLimitPage,
        ['textbox Limit = 50', 'button Save', 'button Cancel'],
        [],
        '',
        {availableSpend: 3000},
    ],
    [
        'a name',
        WorkspaceEditCardNamePage,
        ['textbox Card name = Fuel', 'button Save'],
        [['UpdateLedgerraCardTitle', {cardTitle: 'Fuel'}]],
        /ledgerra-card\/7$/,
        {nameValuePairs: {cardTitle: 'Fuel'}},
    ],
    ['a card is stopped', WorkspaceLedgerraCardDetailsPage, ['button Deactivate card', 'button Deactivate'], ['CardDeactivate'], /ledgerra-card$/],
    ['the limit type needs a connection', WorkspaceEditCardLimitTypePage, ['heading You appear to be offline.'], [], ''],
]);

testPages({records, others, params, read: () => Korund.get(SETTINGS)}, [
    [
        'another settlement account',
        WorkspaceSettlementAccountPage,
        ['option Quay Bank'],
        ['UpdateCardSettlementAccount'],
        /settings$/,
        {paymentBankAccountID: 2},
    ],
    [
        'settled monthly',
        WorkspaceSettlementFrequencyPage,
        ['option Monthly'],
        [['UpdateCardSettlementFrequency', {settlementFrequency: 'monthly'}]],
        /settings$/,
        {monthlySettlementDate: expect.any(String)},
    ],
    ['settled daily already', WorkspaceSettlementFrequencyPage, ['option Daily'], [], /settings$/],
    ['banks need a connection', WorkspaceLedgerraCardBankAccounts, ['heading You appear to be offline.'], [], ''],
    ['a new card begins with nothing of the last one', WorkspaceLedgerraCardPage, ['button Issue card'], [], /issue-new/],
]);

const DOMAIN = 9;
const withDomain = {
    ...others,
    [memberKey(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, DOMAIN)]: {paymentBankAccountID: 2, preferredPolicy: WORKSPACE_ID, isLoading: false},
    [memberKey(COLLECTION.DOMAIN, DOMAIN)]: {accountID: DOMAIN, email: '+@harbour.test', validated: true},
    [memberKey(COLLECTION.LAST_SELECTED_LEDGERRA_CARD_FEED, WORKSPACE_ID)]: DOMAIN,
};
testPages({records, others: withDomain, read: () => ({fund: Korund.get(memberKey(COLLECTION.LAST_SELECTED_LEDGERRA_CARD_FEED, WORKSPACE_ID))})}, [
    ['of several funds another one is shown', WorkspaceLedgerraCardPage, ['button Cards of harbour.test', 'option Studio'], [], '', {fund: FUND}],
    [
        "a domain's cards are settled under its own name",
        WorkspaceSettlementAccountPage,
        ['option Harbour Bank'],
        [['UpdateCardSettlementAccount', {domainName: 'harbour.test', settlementBankAccountID: 1}]],
        /settings$/,
    ],
]);

const withoutAccount = {
    ...withDomain,
    [SETTINGS]: {preferredPolicy: WORKSPACE_ID, isLoading: false},
    [memberKey(COLLECTION.LAST_SELECTED_LEDGERRA_CARD_FEED, WORKSPACE_ID)]: null,
};
testPages({records, others: withoutAccount}, [
    [
        'cards whose account has gone stay, beside those of a domain, and get another one before there are more',
        WorkspaceLedgerraCardPage,
        ['button Cards of harbour.test', 'option Studio', 'button Issue card'],
        [],
        /choose-bank-account$/,
    ],
]);

const domainWithoutAccount = {
    ...withDomain,
    [memberKey(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, DOMAIN)]: {preferredPolicy: WORKSPACE_ID, isLoading: false},
    [memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${DOMAIN}_${BANK}`)]: {8: {...card, cardID: 8, fundID: DOMAIN}},
};
testPages({records, others: domainWithoutAccount}, [
    ["a domain's cards get another account too, whose choice leads back to them", WorkspaceLedgerraCardPage, ['button Issue card'], [], /account\?backTo=/],
]);

const data = {assigneeEmail: BEN.login, cardTitle: "Ben's card", currency: 'USD', limit: 5000, limitType: FIXED, cardType: 'virtual'} as const;
const at = (currentStep: IssueNewCard['currentStep'], more: IssueNewCard = {}) => ({...others, [FLOW]: {currentStep, data, ...more}});
const readFlow = () => Korund.get(FLOW);

testPages({records, others: at(STEP.ASSIGNEE, {isEditing: true}), read: readFlow}, [
    [
        'another holder renames a card that has its first name',
        IssueNewCardPage,
        ['option Ada\u00A0Novak'],
        [],
        '',
        {currentStep: STEP.CONFIRMATION, isEditing: false, data: {...data, assigneeEmail: ADA.login, cardTitle: "Ada's card"}},
    ],
]);
testPages({records, others: at(STEP.LIMIT), read: readFlow}, [
    ['a limit leads to the name', IssueNewCardPage, ['textbox Limit = 90', 'button Next'], [], '', {currentStep: STEP.CARD_NAME, data: {limit: 9000}}],
    ['back leads to the question before', IssueNewCardPage, ['button Back'], [], '', {currentStep: STEP.LIMIT_TYPE, data}],
]);
testPages({records: () => records({approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL}), others: at(STEP.LIMIT_TYPE), read: readFlow}, [
    [
        'without approvals the smart limit says where to get them',
        IssueNewCardPage,
        ['option Smart Limit, Please enable approvals in Workflows > Add approvals before setting up smart limits', 'button Next'],
        [],
        '',
        {currentStep: STEP.LIMIT, data: {limitType: FIXED}},
    ],
]);
testPages({records, others: at(STEP.CARD_TYPE, {isChangeAssigneeDisabled: true}), read: () => ({flow: Korund.get(FLOW)})}, [
    ['back from the first question ends the flow', IssueNewCardPage, ['button Back'], [], /ledgerra-card$/, {flow: undefined}],
]);

testPages({records, others: at(STEP.CONFIRMATION, {errors: {1: 'refusals.cardholderLeft'}})}, [
    [
        'a refusal names the person who has left',
        IssueNewCardConfirmMagicCodePage,
        [() => screen.getByText('Ben Okafor is no longer a member of this workspace. Please choose another cardholder.')],
        ['ResendValidateCode'],
        '',
    ],
]);

test('how far a flow has come', () => {
    const steps: IssueNewCard[] = [
        {currentStep: STEP.INVITE_NEW_MEMBER},
        {currentStep: STEP.CONFIRMATION},
        {currentStep: STEP.CONFIRMATION, isChangeAssigneeDisabled: true},
        {},
    ];
    expect([undefined, ...steps].map(getStartStepIndex)).toEqual([0, 0, 5, 4, undefined]);
});

test.each([
    ['', 'iou.error.invalidAmount'],
    ['0', 'iou.error.invalidAmount'],
    ['x', 'iou.error.invalidAmount'],
    ['12.5', 'iou.error.invalidIntegerAmount'],
    ['21474836.5', 'workspace.card.issueNewCard.cardLimitError'],
    ['21474836', undefined],
] as const)('a limit of "%s"', (typed, error) => expect(findLimitError(typed, translateLocal)).toBe(error && translateLocal(error)));

test.each([
    [SMART, MONTHLY, 8000, true],
    [MONTHLY, FIXED, -9000, true],
    [SMART, FIXED, 7999, false],
    [FIXED, SMART, 8000, false],
    [SMART, SMART, 8000, false],
    [SMART, MONTHLY, 0, false],
])('from %s to %s with %i spent asks first: %s', (limitType, chosen, unapprovedSpend, isAsking) => {
    expect(needsLimitTypeConfirmation({...card, unapprovedSpend, nameValuePairs: {limitType, unapprovedExpenseLimit: 8000}}, chosen)).toBe(isAsking);
});

test.each([
    [undefined, undefined, ''],
    [{isLoading: false, isSuccess: false}, undefined, ''],
    [{isLoading: true, isSuccess: false}, undefined, 'loading'],
    [{isSuccess: true}, 1, 'verified'],
    // Its owner has removed it, or has left.
    [{isSuccess: true}, undefined, ''],
    [{isSuccess: true, isOnWaitlist: true}, undefined, 'onWaitlist'],
])('the check of an account that is %j, with %s', (setUp, paymentBankAccountID, state) =>
    expect(getVerificationState(setUp, paymentBankAccountID)).toBe(state),
);
