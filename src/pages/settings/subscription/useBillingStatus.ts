import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getCardForSubscriptionBilling} from '@/libs/model/CardUtils';
import {getAmountOwed, getBillingStatus, getNextBillingDate, getSubscriptionStatus, readBillingRecords} from '@/libs/model/SubscriptionUtils';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';

/** What the banner above the payment shows, if anything. */
export function useBillingStatus() {
    const {translate} = useLocalize();
    return useComputed(() => {
        const found = getSubscriptionStatus(...readBillingRecords());
        if (!found) {
            return undefined;
        }
        const graceEnd = Korund.get(KORUNDKEYS.NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END);
        const details = {
            amount: convertToDisplayString(getAmountOwed(), getCardForSubscriptionBilling(Korund.get(KORUNDKEYS.FUND_LIST))?.accountData?.currency),
            dueDate: graceEnd ? formatWithUTCTimeZone(new Date(graceEnd * 1000).toISOString(), CONST.DATE.MONTH_DAY_YEAR_FORMAT) : '',
            nextPaymentDate: getNextBillingDate(),
        };
        return {isError: !!found.isError, ...getBillingStatus(translate, found.status, details)};
    }, [translate]);
}
