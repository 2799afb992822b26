/*
 * Covers the card pages by tables of cases, and the helpers behind them by direct calls. A row of
 * a table names a page and the steps to take on it, followed by what has to come of them, such as
 * the path that is reached. The tables start from the same few cards and override single records
 * where a case needs it. The last test mounts the card context on its own and changes the account
 * under it.
 */
import {act} from '@testing-library/react';
import {CONST} from '@/CONST';
import {LedgerraCardContextProvider, type LedgerraCardContextValue, useLedgerraCardContext} from '@/hooks/cards/useLedgerraCardContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Card, CardState, PrivatePersonalDetails} from '@/types';
import {ADA, aWorkspace} from '../../../tests/builders';
import {testPages} from '../../../tests/pages/testPages';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {
    ActivatePhysicalCardPage,
    LedgerraCardPage,
    MissingPersonalDetails,
    ReportCardLostConfirmMagicCodePage,
    ReportVirtualCardFraudVerifyAccountPage,
} from '.';
import {listShownCards} from './card/LedgerraCardPage';
import {findReplacement} from './fraud/fraudPages';
import {areAllCardsShippedSelector} from './holder/missingDetailsPages';
import {getInitialSubstep, getSubstepValues} from './holder/values';

const {BANK, STATE} = CONST.LEDGERRA_CARD;
const {CARD_LIST, FORMS, PRIVATE_PERSONAL_DETAILS} = KORUNDKEYS;

/**
 * Without nameValuePairs the result counts as plastic, so other kinds have to say what they are.
 * The shared domain makes the cards possible companions of one another.
 */
const aCard = (cardID: number, state: CardState, nameValuePairs: Card['nameValuePairs'] = {}): Card => ({
    cardID,
    state,
    accountID: ADA.accountID,
    bank: BANK,
    domainName: 'ledgerra-policy1.example.com',
    availableSpend: 3000,
    nameValuePairs,
});
/**
 * The issuer is what makes such a card stand alone. Leaving it out, as for card 10 further down,
 * gives a companion.
 */
const virtual = {isVirtual: true, issuedBy: 1};
/**
 * Has an answer to each question about a holder, so a case can open one of them by taking a single
 * field away.
 */
const details: PrivatePersonalDetails = {
    legalFirstName: 'Ada',
    legalLastName: 'Novak',
    dob: '1990-02-03',
    phoneNumber: '+12075550100',
    addresses: [{street: '1 Quay\nFlat 2\nBack door', city: 'Portland', state: 'ME', zip: '04101', country: 'US', current: true}],
};

const records = () => ({workspaces: [aWorkspace({})]});
const open = aCard(7, STATE.OPEN, virtual);
/**
 * Card 7 is virtual and open, card 8 is plastic and still to be activated. The cardID in the
 * params picks the one a table is about.
 */
const others = {[CARD_LIST]: {7: open, 8: aCard(8, STATE.NOT_ACTIVATED)}, [PRIVATE_PERSONAL_DETAILS]: details};

testPages({records, others, params: {cardID: '7'}}, [
    ['a card is reported', LedgerraCardPage, ['button Report virtual card fraud'], [], /report-virtual-fraud$/],
    [
        'a report that nobody has sent changes nothing',
        ReportVirtualCardFraudVerifyAccountPage,
        ["heading Let's make sure it's you"],
        ['ResendValidateCode'],
        '',
    ],
]);
// In the second row a step is a function: it deactivates the card while the page for the code is
// already open, and the page has to change to the not-found one.
testPages({records, others, params: {cardID: '8'}}, [
    ['a card that has come is activated', LedgerraCardPage, ['button Activate card'], [], /card\/8\/activate$/],
    [
        'nobody types a code for a card that has been taken away meanwhile',
        ReportCardLostConfirmMagicCodePage,
        [() => Korund.merge(CARD_LIST, {8: {state: STATE.STATE_DEACTIVATED}}), "heading We can't find this page"],
        ['ResendValidateCode'],
        '',
    ],
    ['a replacement that nobody has sent is none', ReportCardLostConfirmMagicCodePage, ["heading Let's make sure it's you"], ['ResendValidateCode'], ''],
]);
// Card 7 is open, so the PIN is not taken for that of another card on arrival. The button has to
// lead back to the card and also empty the key, which the read function picks up afterwards.
testPages(
    {
        records,
        others: {...others, [KORUNDKEYS.ACTIVATED_CARD_PIN]: '4321'},
        params: {cardID: '7'},
        read: () => ({pin: Korund.get(KORUNDKEYS.ACTIVATED_CARD_PIN)}),
    },
    [['a PIN is shown once', ActivatePhysicalCardPage, ['button Got it'], [], /card\/7$/, {pin: undefined}]],
);
// No PIN is in the store here, just the mark on the card. That has to be enough for the row on the
// card's page, and for the activation page to accept a card that no longer waits.
testPages({records, others: {[CARD_LIST]: {7: {...aCard(7, STATE.OPEN), hasUnseenPIN: true}}}, params: {cardID: '7'}}, [
    ['a PIN that got lost can be found', LedgerraCardPage, ['button Show your PIN'], [], /card\/7\/activate$/],
    ['and asked for once more', ActivatePhysicalCardPage, ['textbox Last 4 digits of your card = 1234'], [], ''],
]);
/**
 * Card 7 is missing from the list and card 9 is in it, just as in the next table. The errors on
 * the form are the one difference, and they have to keep the page where it is.
 */
const refused = {cardID: 7, isLoading: false, errors: {1: 'No'}};
testPages({records, others: {[CARD_LIST]: {9: aCard(9, STATE.OPEN, virtual)}, [FORMS.REPORT_VIRTUAL_CARD_FRAUD]: refused}, params: {cardID: '7'}}, [
    ['a refused report stays', ReportVirtualCardFraudVerifyAccountPage, ["heading Let's make sure it's you"], ['ResendValidateCode'], ''],
]);
// The same start without errors means that card 9 has replaced card 7. The steps are empty,
// because the page has to move on by itself from what is stored.
testPages(
    {
        records,
        others: {[CARD_LIST]: {9: aCard(9, STATE.OPEN, virtual)}, [FORMS.REPORT_VIRTUAL_CARD_FRAUD]: {cardID: 7, isLoading: false}},
        params: {cardID: '7'},
    },
    [
        [
            'a report that was carried out leads to the new card, also after a reload',
            ReportVirtualCardFraudVerifyAccountPage,
            [],
            [],
            /card\/9\/report-virtual-fraud\/confirmation$/,
        ],
    ],
);
// The empty number in the draft outweighs the stored one and so opens that question. The answer
// has to end up in the draft with its country code: 207 555 0142 becomes +12075550142.
testPages({records, others: {...others, [FORMS.PERSONAL_DETAILS_FORM_DRAFT]: {phoneNumber: ''}}, read: () => Korund.get(FORMS.PERSONAL_DETAILS_FORM_DRAFT)}, [
    [
        'the first open question comes first, and its answer is kept',
        MissingPersonalDetails,
        ['textbox Phone number = 207 555 0142', 'button Next', 'heading Is this right?'],
        [],
        '',
        {phoneNumber: '+12075550142'},
    ],
]);

test('a card is shown with the virtual ones that came with it, never with another plastic one', () => {
    const cards = {
        7: open,
        8: aCard(8, STATE.NOT_ACTIVATED),
        9: aCard(9, STATE.OPEN),
        10: aCard(10, STATE.OPEN, {isVirtual: true}),
        11: aCard(11, STATE.STATE_DEACTIVATED),
    };
    const list = (card: Card) => listShownCards(cards, card).map(({cardID}) => cardID);
    // Card 7 was issued by an administrator and stays alone. Cards 8 and 9 are plastic, so each
    // gets card 10 but not the other. Card 10 finds no companion, since 7 has an issuer and 8, 9
    // and 11 are plastic.
    expect([list(cards[7]), list(cards[8]), list(cards[9]), list(cards[10])]).toEqual([[7], [8, 10], [9, 10], [10]]);
    // Card 10 is found as the replacement of card 7, but not the other way round, although 7 is
    // virtual and open too.
    expect([findReplacement(cards, 7), findReplacement(cards, 10)]).toEqual([10, undefined]);
    // A card that waits for activation counts as shipped, one that is not issued does not. Without
    // a list there is nothing left to ship, so the answer is true.
    expect([
        areAllCardsShippedSelector(cards),
        areAllCardsShippedSelector({1: aCard(1, STATE.STATE_NOT_ISSUED)}),
        areAllCardsShippedSelector(undefined),
    ]).toEqual([true, false, true]);
});

// The number is the first question still open. An empty answer in the draft beats a stored one, so
// an emptied last name leads back to 0 although Novak is stored. A second address line may stay
// empty and changes nothing. A missing date of birth gives 1, an address with just its first line
// gives 2, and 4 comes out when everything is answered.
test.each([
    [details, {}, 4],
    [details, {legalLastName: ''}, 0],
    [details, {addressLine2: ''}, 4],
    [{...details, dob: ''}, {}, 1],
    [{...details, addresses: []}, {addressLine1: '1 Quay'}, 2],
    [undefined, undefined, 0],
])('the questions about a holder begin with the first open one (%#)', (stored, draft, step) => {
    expect(getInitialSubstep(getSubstepValues(stored, draft))).toBe(step);
});

/**
 * Keeps the value of the latest render, so that the test can call the setter and read the result
 * from outside React.
 */
let context: LedgerraCardContextValue | undefined;

function ContextReader() {
    context = useLedgerraCardContext();
    return null;
}

test('revealed details go with the account to which they were shown', async () => {
    await startTestApp();
    // The session is set before the provider is mounted, so the merge later on is a change of
    // account and not a first sign-in.
    await Korund.multiSet({[KORUNDKEYS.SESSION]: {accountID: ADA.accountID, email: ADA.login}});
    await renderInApp(
        <LedgerraCardContextProvider>
            <ContextReader />
        </LedgerraCardContextProvider>,
    );
    // Wrapped in act, so that the reader has rendered again and the variable holds the new value
    // before it is checked.
    act(() => context?.setCardsDetails((known) => ({...known, 7: {pan: '4000'}})));
    expect(context?.cardsDetails).toEqual({7: {pan: '4000'}});
    // Just the account ID changes, as a merge leaves the email alone. That must be enough to empty
    // the details.
    await act(() => Korund.merge(KORUNDKEYS.SESSION, {accountID: 99}));
    expect(context?.cardsDetails).toEqual({});
});
