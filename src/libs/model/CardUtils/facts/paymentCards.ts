import type {Fund, FundList, Maybe} from '@/types';

/** A typed card number as it is sent: nothing but digits. */
export const getMCardNumberString = (cardNumber: string): string => cardNumber.replace(/\D/g, '');

/** The month of "MM/YY" or "MMYY". */
export const getMonthFromExpirationDateString = (expirationDate: string): string => getMCardNumberString(expirationDate).slice(0, 2);

/** The whole year of "MM/YY" or "MMYY". */
export const getYearFromExpirationDateString = (expirationDate: string): string => `20${getMCardNumberString(expirationDate).slice(2, 4)}`;

/** The card that pays the subscription. */
export function getCardForSubscriptionBilling(fundList: Maybe<FundList>): Fund | undefined {
    return Object.values(fundList ?? {}).find((card) => card.accountData?.additionalData?.isBillingCard);
}
