/*
 * Lets cards pay while admins change them, and checks that the devices agree with the server
 * afterwards. The first test plays random sittings, in which a step is either a payment from
 * outside or one of the steps of listCardSteps. The second plays one fixed case, a payment during
 * an offline change of the limit. Payments go by the cards that are open on the server, whereas
 * the admins go by what their devices know.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {filterInactiveCards, getFeedListKey, listCards} from '@/libs/model/CardUtils';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {FESTIVAL_FUND_ID} from '../../../server/demo/year';
import {issueCard} from '../../../server/records/cards/ledgerraCards';
import {setUpTestWorld} from '../testWorld';
import {type Actions, CARD_LISTS, listCardSteps, loadCardActions} from './cardSteps';
import {type FindStep, runSitting, SITTINGS} from './runOffice';

const {BANK, LIMIT_TYPES, STATE} = CONST.LEDGERRA_CARD;
/**
 * Compared in place of the workspace records that runSitting takes by default.
 */
const KEYS = [...CARD_LISTS, KORUNDKEYS.CARD_LIST, memberKey(KORUNDKEYS.COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, FESTIVAL_FUND_ID)];

const world = setUpTestWorld(loadCardActions);

/**
 * Read from the server, so a card can still pay after an admin has deactivated it offline.
 */
const listOpenCards = () => listCards(filterInactiveCards(world.server.services.store.get(getFeedListKey(FESTIVAL_FUND_ID, BANK))));

/** One of the cards pays, whatever the admins are about. */
async function pay(cardID: number, amount: number): Promise<void> {
    const sent = {cardID, amount, merchant: 'Prop House'};
    // It may be declined.
    await world.order({do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent}).catch(() => {});
}

const findStep: FindStep<Actions> = ({actions, app: {Korund}}, dice) => {
    const card = dice.pick(listOpenCards());
    // The dice are rolled only if there is an open card. A roll of 9 for the amount means 100 * 10
    // = 1000.
    if (card && dice.roll(4) === 0) {
        return {name: 'a card pays', act: () => pay(card.cardID, 100 * (1 + dice.roll(50)))};
    }
    const [name, step] = dice.pick(Object.entries(listCardSteps(Korund))) ?? [];
    return name && step ? {name, act: () => step(dice, actions)} : undefined;
};

/** An admin who is among the cardholders gets a new card when none is left. */
function prepare(): void {
    const {accounts, clock, later, secrets} = world.server.services;
    const holderID = accounts.findByLogin('tomas@example.com')?.accountID ?? 0;
    // Only this holder's cards count. Without the check each run would issue another card.
    if (!listOpenCards().some(({accountID}) => accountID === holderID)) {
        const nameValuePairs = {cardTitle: 'New', limitType: LIMIT_TYPES.MONTHLY, unapprovedExpenseLimit: 50_000, isVirtual: true};
        const card = {policyID: FESTIVAL_ID, fundID: FESTIVAL_FUND_ID, holderID, state: STATE.OPEN, nameValuePairs};
        later(0, (recordsOf) => issueCard(recordsOf(0), secrets, card, clock.text()));
    }
}

test.each(process.env.OFFICE ? SITTINGS : SITTINGS.slice(0, 1))(
    'two admins change cards at random while these pay, and all have the same in the end (from seed %d)',
    (firstSeed) => runSitting({world, findStep, prepare, keys: KEYS}, firstSeed),
    300_000,
);

test('what a card pays while its limit changes counts on the device of the admin too', async () => {
    const device = await world.signIn('maya');
    const [card] = listOpenCards();
    const cardID = card?.cardID ?? 0;
    // The order makes the case: the limit changes offline, the server books the payment meanwhile,
    // and only then is the change sent.
    await device.goOffline();
    device.actions.updateLedgerraCardLimit(FESTIVAL_FUND_ID, card ?? {cardID, bank: BANK, state: STATE.OPEN}, 90_000);
    await pay(cardID, 5000);
    await device.goOnline();
    await world.settle();
    const known = device.app.Korund.get(getFeedListKey(FESTIVAL_FUND_ID, BANK))?.[cardID];
    // The new limit of 90_000 less the 5000 paid gives 85_000, so neither the change nor the
    // payment may get lost.
    expect(known).toMatchObject({availableSpend: 85_000, nameValuePairs: {unapprovedExpenseLimit: 90_000}});
});
