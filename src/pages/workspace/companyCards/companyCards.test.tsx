/*
 * Runs the company card pages against a prepared store by means of tables. A row gives the case,
 * the page, the steps taken on it, the expected commands, the expected route and, where it
 * matters, a part of the record that read returns. The groups differ in what they read: the
 * settings of the feeds, the list of cards, or the draft of an assignment. They share one
 * workspace whose account number also forms the store keys, so the fixtures have to change
 * together.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Card} from '@/types';
import {ADA, aWorkspace, BEN, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {
    AssignCardConfirmationStepPage,
    AssigneeStepPage,
    CardNameStepPage,
    CardSelectionStepPage,
    TransactionStartDateStepPage,
    WorkspaceCompanyCardAccountSelectCardPage,
    WorkspaceCompanyCardEditCardNamePage,
    WorkspaceCompanyCardFeedSelectorPage,
    WorkspaceCompanyCardStatementCloseDatePage,
    WorkspaceCompanyCardsPage,
    WorkspaceCompanyCardsSettingsFeedNamePage,
    WorkspaceCompanyCardsSettingsPage,
} from '.';

const {COLLECTION} = KORUNDKEYS;
const {CHASE, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
/**
 * Serves as the workspace's account, the fund of the card and a part of both store keys and of the
 * route. With a different number in one of these places the pages would look up other records.
 */
const FUND = 7001;
/** Lists don't break names. */
const BEN_IN_ONE_LINE = 'Ben\u00A0Okafor';
const MEMBER = memberKey(COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, FUND);
/**
 * The store puts the fund before the feed, joined by an underscore, while the route below puts the
 * feed first and joins them with a hash sign.
 */
const LIST = memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${FUND}_${VISA}`);

const card: Card = {
    cardID: 7,
    accountID: BEN.accountID,
    bank: VISA,
    fundID: FUND,
    cardName: '411111XXXXXX4417',
    state: CONST.LEDGERRA_CARD.STATE.OPEN,
    nameValuePairs: {cardTitle: 'Fuel'},
};
/**
 * The export case presses the name, Operating, but expects the id, operating, in the command.
 */
const xero = {config: {}, data: {bankAccounts: [{id: 'operating', name: 'Operating'}]}};

/**
 * The account number of the workspace has to be FUND, since the feeds and cards below are stored
 * under that number.
 */
const records = () => ({workspaces: [aWorkspace({areCompanyCardsEnabled: true, workspaceAccountID: FUND, connections: {xero}})]});
/**
 * The Visa list holds two card numbers but one assigned card: 4417 belongs to card 7, and 7788 has
 * no card yet. That is why the cases that assign something press 7788 and expect its value, b.
 */
const others = {
    [MEMBER]: {isLoading: false, settings: {companyCards: {[VISA]: {}, [CHASE]: {}}}},
    [LIST]: {7: card, cardList: {'411111XXXXXX4417': 'a', '411111XXXXXX7788': 'b'}},
};
/**
 * In an address the hash sign becomes %23, so the key's end, #7001, shows up as %237001 in the
 * patterns further down.
 */
const params = {feed: `${VISA}#${FUND}`, cardID: '7'};

// Reads the settings that the feeds of the account share. A removed feed is expected to stay there
// with a pending deletion rather than to vanish at once. In the last case the Visa feed is taken
// away under the open page while Chase remains, and the page must then say that it finds nothing
// instead of showing the settings of Chase.
testPages({records, others, params, read: () => Korund.get(MEMBER)?.settings}, [
    ['another feed', WorkspaceCompanyCardFeedSelectorPage, ['option Chase cards'], [], /company-cards$/],
    [
        'a name',
        WorkspaceCompanyCardsSettingsFeedNamePage,
        ['textbox Card feed name = Field', 'button Save'],
        [['SetCompanyCardFeedName', {userDefinedName: 'Field'}]],
        /settings$/,
        {companyCardNicknames: {[VISA]: 'Field'}},
    ],
    ['no name', WorkspaceCompanyCardsSettingsFeedNamePage, ['textbox Card feed name = ', 'button Save'], [], ''],
    [
        'a day of the month',
        WorkspaceCompanyCardStatementCloseDatePage,
        ['option Another day of the month', 'button Next', 'option Day 9 of the month', 'button Save'],
        [['SetFeedStatementPeriodEndDay', {statementPeriodEndDay: 9}]],
        /settings$/,
        {companyCards: {[VISA]: {statementPeriodEndDay: 9}}},
    ],
    [
        'who answers for the expenses',
        WorkspaceCompanyCardsSettingsPage,
        ['switch Members may delete these expenses'],
        ['SetCompanyCardTransactionLiability'],
        '',
        {companyCards: {[VISA]: {liabilityType: 'corporate'}}},
    ],
    [
        'a feed removed',
        WorkspaceCompanyCardsSettingsPage,
        ['button Remove card feed', 'button Remove card feed'],
        ['DeleteCompanyCardFeed'],
        /company-cards$/,
        {companyCards: {[VISA]: {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE}}},
    ],
    [
        'the settings of a feed that somebody else removes are not those of the next one',
        WorkspaceCompanyCardsSettingsPage,
        [() => Korund.merge(MEMBER, {settings: {companyCards: {[VISA]: null}}}), "heading We can't find this page"],
        [],
        '',
    ],
]);

// Reads the list of cards, where the new title has to appear under card 7. The page hands over the
// ID as text, but the command is expected to carry the number 7. The export details are compared
// as one JSON text, so the order of their two keys counts.
testPages({records, others, params, read: () => Korund.get(LIST)}, [
    [
        "a card's name",
        WorkspaceCompanyCardEditCardNamePage,
        ['textbox Card name = Travel', 'button Save'],
        [['UpdateCompanyCardName', {cardID: 7, cardName: 'Travel'}]],
        /visaFile%237001\/7$/,
        {7: {nameValuePairs: {cardTitle: 'Travel'}}},
    ],
    [
        'the account that it is exported to',
        WorkspaceCompanyCardAccountSelectCardPage,
        ['option Operating'],
        [
            [
                'SetCardExportAccount',
                {exportAccountDetails: JSON.stringify({xero_export_bank_account: 'operating', xero_export_bank_account_policy_id: WORKSPACE_ID})},
            ],
        ],
        /visaFile%237001\/7$/,
    ],
    [
        'and how all expenses are exported',
        WorkspaceCompanyCardAccountSelectCardPage,
        ['link Export settings for Xero'],
        [],
        /accounting\/xero\/export\?backTo=.*company-cards.*7%2Fedit%2Fexport$/,
    ],
    ['a press without a connection says why nothing happens', WorkspaceCompanyCardsPage, ['button Assign 4111 11•• •••• 7788', 'button Got it'], [], ''],
]);

const startDate = '2026-01-05';
/**
 * Adds a draft to the usual records. The bank is set first, so a case can replace it with a value
 * of its own.
 */
const assignment = (cardToAssign: object) => ({...others, [KORUNDKEYS.ASSIGN_CARD]: {cardToAssign: {bankName: VISA, ...cardToAssign}}});
const readCard = () => Korund.get(KORUNDKEYS.ASSIGN_CARD)?.cardToAssign;

// Starts with a draft that knows nothing but the bank. Choosing Ben adds his login and a card name
// made from his first name; choosing 7788 adds both the number and its encrypted value. Where
// something is missing, no command is expected.
testPages({records, others: assignment({}), params, read: readCard}, [
    [
        'a member without a card goes on to the cards',
        AssigneeStepPage,
        [`option ${BEN_IN_ONE_LINE}`],
        [],
        /card-selection$/,
        {email: BEN.login, cardName: "Ben's card"},
    ],
    ['no card', CardSelectionStepPage, ['button Next'], [], ''],
    [
        'a card',
        CardSelectionStepPage,
        ['option 4111 11•• •••• 7788', 'button Next'],
        [],
        /transaction-start-date$/,
        {encryptedCardNumber: 'b', cardNumber: '411111XXXXXX7788'},
    ],
    ['everything', TransactionStartDateStepPage, ['option From the beginning', 'button Save'], [], /^back/, {dateOption: 'fromBeginning'}],
    ['no name for a card', CardNameStepPage, ['button Save'], [], ''],
    ['no day, as for the only member', AssignCardConfirmationStepPage, ['button Start of the import From now on'], [], /transaction-start-date$/],
]);

/**
 * A draft with every answer given, to show what a later change leaves alone.
 */
const chosen = {cardNumber: '411111XXXXXX7788', encryptedCardNumber: 'b', email: ADA.login, cardName: 'Fuel', dateOption: 'custom', startDate};
// Only the email may differ afterwards: the card name stays Fuel although Ben is chosen, and the
// route is the summary instead of the card selection.
testPages({records, others: assignment(chosen), params, read: readCard}, [
    ['another member keeps the rest', AssigneeStepPage, [`option ${BEN_IN_ONE_LINE}`], [], /confirmation$/, {...chosen, email: BEN.login}],
]);
// Here the store gets the draft without the feeds and cards of the other groups. Going back while
// editing must leave the draft as it was.
testPages({records, others: {[KORUNDKEYS.ASSIGN_CARD]: {isEditing: true, cardToAssign: chosen}}, params, read: readCard}, [
    ['whoever keeps the member is led back to the summary', AssigneeStepPage, ['button Back'], [], /confirmation$/, chosen],
]);
