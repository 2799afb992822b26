import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Fund} from '@/types';
import {addPaymentCard, changeBillingCard, findBillingCard} from '../../records/banks/paymentCards';
import {noteSetupIntent} from '../../records/banks/setupIntents';
import {createID} from '../../records/builders';
import type {Records} from '../../records/Records';
import {command} from '../command';
import {currency, flag, number, text, withExample} from '../parameters';
import {Refusal} from '../Refusal';

/** Without the code on its back, which only the bank would need. */
export const cardParameters = {
    cardNumber: withExample(text, '4111111111111111'),
    cardMonth: withExample(text, '12'),
    cardYear: withExample(text, '2030'),
    addressName: text,
    addressZip: text,
    currency,
};

export function getOwnCard({accountID, store}: Records, fundID: number): Fund {
    const cards = store.getOwn(accountID, KORUNDKEYS.FUND_LIST) ?? {};
    const card = Object.hasOwn(cards, fundID) ? cards[fundID] : undefined;
    if (!card) {
        throw Refusal.notFound('payment card', fundID);
    }
    return card;
}

export const paymentCardCommands = [
    command({
        name: WRITE_COMMANDS.ADD_PAYMENT_CARD,
        movesMoney: true,
        parameters: {...cardParameters, isP2PDebitCard: flag},
        run: ({records}, {isP2PDebitCard, ...card}) => {
            addPaymentCard(records, card, {isP2PDebitCard, isBillingCard: !isP2PDebitCard});
        },
    }),

    /** Pays nothing before its owner has confirmed it on a page of their bank. */
    command({
        name: WRITE_COMMANDS.ADD_PAYMENT_CARD_SCA,
        movesMoney: true,
        parameters: {...cardParameters, isP2PDebitCard: flag},
        run: ({records}, {isP2PDebitCard, ...card}) => {
            const setupIntentID = createID();
            const fundID = addPaymentCard(records, card, {isP2PDebitCard, isBillingCard: false, setupIntentID});
            noteSetupIntent(records, setupIntentID, fundID);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_PAYMENT_CARD,
        isForOwnerOnly: true,
        parameters: {fundID: number},
        run: ({records}, {fundID}) => {
            if (getOwnCard(records, fundID).accountData?.additionalData?.isBillingCard) {
                throw Refusal.notAllowed('The subscription is paid with this card.');
            }
            records.mergeOwn(KORUNDKEYS.FUND_LIST, {[fundID]: null});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_BILLING_CARD_CURRENCY,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {currency, cardCVV: withExample(text, '123')},
        run: ({records}, {currency: chosen, cardCVV}) => {
            const fundID = findBillingCard(records)?.methodID;
            if (!fundID || !/^\d{3,4}$/.test(cardCVV)) {
                throw new Refusal('No card with such a code pays the subscription.');
            }
            changeBillingCard(records, () => records.mergeOwn(KORUNDKEYS.FUND_LIST, {[fundID]: {accountData: {currency: chosen}}}));
        },
    }),
];
