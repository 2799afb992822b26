import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type CardCurrency = ValueOf<typeof CONST.PAYMENT_CARD_CURRENCY>;

export const CARD_CURRENCIES: readonly CardCurrency[] = Object.values(CONST.PAYMENT_CARD_CURRENCY);

/** The currency itself when a subscription can be paid in it, else dollars. */
export const findCurrencyOfCard = (currency: string | undefined): CardCurrency =>
    CARD_CURRENCIES.find((code) => code === currency) ?? CONST.PAYMENT_CARD_CURRENCY.USD;
