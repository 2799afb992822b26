import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Fund} from '@/types';
import type {Records} from '../Records';
import {convert} from '../reports/exchangeRates';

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

const getBillingCurrency = (records: Records): string => findBillingCard(records)?.accountData?.currency ?? CONST.CURRENCY.USD;

/** What somebody owes stands in the currency of the card that pays. With another currency it has to stay worth as much. */
export function changeBillingCard(records: Records, change: () => void): void {
    const before = getBillingCurrency(records);
    change();
    const owed = records.store.getOwn(records.accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED);
    if (owed) {
        records.setOwn(KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED, convert(owed, before, getBillingCurrency(records)));
    }
}

/** Keeps a card as its owner sees it: the last four digits, and never the code on its back. */
export function addPaymentCard(records: Records, card: SentCard, kind: {isBillingCard?: boolean; isP2PDebitCard?: boolean; setupIntentID?: string}): number {
    const {cardNumber, cardMonth, cardYear, ...shown} = card;
    const fundID = 1 + Math.max(5000, ...Object.keys(records.store.getOwn(records.accountID, KORUNDKEYS.FUND_LIST) ?? {}).map(Number));
    const lastFour = cardNumber.replace(/\D/g, '').slice(-4);
    const accountData = {
        fundID,
        cardNumber: `XXXXXXXXXXXX${lastFour}`,
        cardMonth: Number(cardMonth),
        cardYear: Number(cardYear),
        ...shown,
        additionalData: kind,
    };
    const fund: Fund = {methodID: fundID, accountType: CONST.PAYMENT_METHODS.DEBIT_CARD, title: 'Payment card', accountData};
    changeBillingCard(records, () => records.mergeOwn(KORUNDKEYS.FUND_LIST, {[fundID]: fund}));
    return fundID;
}
