/*
 * Lets the billing currency of the add-card form be changed on a page of its own. The currency
 * held in that form's stored values seeds the inner form, and a submit hands the store action to
 * the leave helper.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setPaymentMethodCurrency} from '@/libs/actions/PaymentMethods';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {PaymentCardChangeCurrencyForm} from './PaymentCardChangeCurrencyForm';

/** In which currency a card will be charged that is about to be added. */
export function ChangeCurrency() {
    const {translate} = useLocalize();
    const [card] = useKorundWithSnapshot(KORUNDKEYS.FORMS.ADD_PAYMENT_CARD_FORM);
    // A submit without a currency goes through this helper too, but with an action that sets
    // nothing.
    const leaveAfter = useLeaveAfter({});
    return (
        <PanelPage testID="ChangeCurrency" title={translate('billingCurrency.changePaymentCurrency')}>
            <PaymentCardChangeCurrencyForm
                initialCurrency={card?.currency}
                changeBillingCurrency={(currency) => leaveAfter(() => (currency ? setPaymentMethodCurrency(currency) : undefined))}
            />
        </PanelPage>
    );
}
