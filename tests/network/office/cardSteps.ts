/*
 * Offers what an admin can do with the cards of the festival fund, as named steps for random play.
 * listCardSteps reads both card lists from the device's own store, so each call reflects what that
 * device has changed so far, also offline. withCard turns an action on one card into a step that
 * draws the card itself. Only assigning a card and setting the liability go without it, as they
 * don't start from a card in use.
 */
import {CONST} from '@/CONST';
import type {KorundStore} from '@/korund';
import {getFeedListKey, isCardActive, listCards} from '@/libs/model/CardUtils';
import type {Card} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {FESTIVAL_FUND_ID} from '../../../server/demo/year';
import type {Dice} from '../chains/runChains';

const {ALLOW, RESTRICT} = CONST.TRANSACTION.LIABILITY_TYPE;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {BANK, LIMIT_TYPES} = CONST.LEDGERRA_CARD;
const {VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
/**
 * The first of them has no device in runSitting, so a card may also go to somebody who takes no
 * part.
 */
const PEOPLE = ['priya@example.com', 'maya@example.com', 'tomas@example.com'];

/**
 * The order counts: listCardSteps takes the first list for its own cards and the second for those
 * of the bank.
 */
export const CARD_LISTS = [getFeedListKey(FESTIVAL_FUND_ID, BANK), getFeedListKey(FESTIVAL_FUND_ID, VISA)] as const;

export const loadCardActions = () => ({
    ...(require('@/libs/actions/Card') as typeof import('@/libs/actions/Card')),
    ...(require('@/libs/actions/Card/ledgerraCards') as typeof import('@/libs/actions/Card/ledgerraCards')),
    ...(require('@/libs/text/Localize') as typeof import('@/libs/text/Localize')),
});

export type Actions = ReturnType<typeof loadCardActions>;

type Step = (dice: Dice, actions: Actions) => unknown;

/** What an admin can do with the cards that they have before them. */
export function listCardSteps(korund: Pick<KorundStore, 'get'>): Record<string, Step> {
    // Cards that wait for their deletion are left out, so that no further step changes a card
    // which this device is already removing.
    const [own, ofBank] = CARD_LISTS.map((key) => listCards(korund.get(key)).filter((card) => isCardActive(card) && card.pendingAction !== DELETE));
    const withCard = (cards: Card[] | undefined, act: (card: Card, dice: Dice, actions: Actions) => unknown): Step => {
        // The card is drawn when the step is played. From an empty list nothing is drawn, and the
        // action isn't called.
        return (dice, actions) => {
            const card = dice.pick(cards ?? []);
            return card && act(card, dice, actions);
        };
    };
    // The names in the bank's list that no active card bears. With A and B in the list and a card
    // named A, only B is free. A card dropped above makes its name free at once.
    const free = Object.entries(korund.get(CARD_LISTS[1])?.cardList ?? {}).filter(([name]) => !ofBank?.some(({cardName}) => cardName === name));
    // Adding 1 to the roll keeps limits above 0: a roll of 4 gives 10_000 * 5 = 50_000.
    return {
        'change a limit': withCard(own, (card, dice, {updateLedgerraCardLimit}) =>
            updateLedgerraCardLimit(FESTIVAL_FUND_ID, card, 10_000 * (1 + dice.roll(9))),
        ),
        'change the kind of a limit': withCard(own, ({cardID}, dice, {updateLedgerraCardLimitType}) =>
            updateLedgerraCardLimitType(FESTIVAL_FUND_ID, cardID, dice.pick(Object.values(LIMIT_TYPES)) ?? LIMIT_TYPES.FIXED),
        ),
        'rename a card': withCard(own, ({cardID}, dice, {updateLedgerraCardTitle}) =>
            updateLedgerraCardTitle(FESTIVAL_FUND_ID, cardID, `Card ${dice.roll(9)}`),
        ),
        'deactivate a card': withCard(own, (card, _dice, {deactivateCard}) => deactivateCard(FESTIVAL_FUND_ID, card)),
        'rename a company card': withCard(ofBank, ({cardID}, dice, {updateCompanyCardName}) =>
            updateCompanyCardName(FESTIVAL_FUND_ID, String(cardID), `Card ${dice.roll(9)}`, VISA),
        ),
        'unassign a company card': withCard(ofBank, (card, _dice, {unassignWorkspaceCompanyCard}) =>
            unassignWorkspaceCompanyCard(FESTIVAL_FUND_ID, VISA, card),
        ),
        'assign a company card'(dice, {assignWorkspaceCompanyCard, translateLocal}) {
            // With nothing free the number is undefined and the step ends without a request,
            // though a person has been drawn from the dice by then.
            const [cardNumber, encryptedCardNumber] = dice.pick(free) ?? [];
            const card = {cardNumber, encryptedCardNumber, bankName: VISA, cardName: 'New', email: dice.pick(PEOPLE), startDate: ''};
            return cardNumber && assignWorkspaceCompanyCard({id: FESTIVAL_ID}, FESTIVAL_FUND_ID, translateLocal, VISA, card);
        },
        'say who answers for expenses': (dice, {setWorkspaceCompanyCardTransactionLiability}) =>
            setWorkspaceCompanyCardTransactionLiability(FESTIVAL_FUND_ID, FESTIVAL_ID, VISA, dice.roll(2) ? ALLOW : RESTRICT),
    };
}
