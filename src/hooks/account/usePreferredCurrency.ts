import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getCurrentUserPersonalDetails} from '@/libs/records/currentUser';

/** The currency in which prices are shown: that of the billing card, else the user's own if the subscription can be paid in it. */
export function usePreferredCurrency(): string {
    return useComputed(() => {
        const billingCard = Object.values(Korund.get(KORUNDKEYS.FUND_LIST) ?? {}).find((card) => card.accountData?.additionalData?.isBillingCard);
        const local = Object.values(CONST.PAYMENT_CARD_CURRENCY).find((code) => code === getCurrentUserPersonalDetails()?.localCurrencyCode);
        return billingCard?.accountData?.currency || local || CONST.PAYMENT_CARD_CURRENCY.USD;
    }, []);
}
