import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Fund} from '@/types';
import type {Records} from '../Records';

export type SentCard = {
    cardNumber: string;
    cardMonth: string;
    cardYear: string;
    addressName: string;
    addressZip: string;
    currency: string;
};

export function findBillingCard({store, accountID}: Records): Fund | undefined {
    return Object.values(store.getOwn(accountID, KORUNDKEYS.FUND_LIST) ?? {}).find((card) => card.accountData?.additionalData?.isBillingCard);
}

/** Keeps a card as its owner sees it: the last four digits, and never the code on its back. */
export function addPaymentCard(records: Records, card: SentCard, kind: {isBillingCard?: boolean; isP2PDebitCard?: boolean; setupIntentID?: string}): number {
    const {cardNumber, cardMonth, cardYear, ...shown} = card;
    const fundID = 1 + Math.max(5000, ...Object.keys(records.store.getOwn(records.accountID, KORUNDKEYS.FUND_LIST) ?? {}).map(Number));
    const lastFour = cardNumber.replace(/\D/g, '').slice(-4);
    records.mergeOwn(KORUNDKEYS.FUND_LIST, {
        [fundID]: {
            methodID: fundID,
            accountType: CONST.PAYMENT_METHODS.DEBIT_CARD,
            title: 'Payment card',
            accountData: {
                fundID,
                cardNumber: `XXXXXXXXXXXX${lastFour}`,
                cardMonth: Number(cardMonth),
                cardYear: Number(cardYear),
                ...shown,
                additionalData: kind,
            },
        },
    });
    return fundID;
}
