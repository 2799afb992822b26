import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {PaymentCardForm} from '@/components/payments/PaymentCardForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {addBillingCardAndRequestPolicyOwnerChange} from '@/libs/actions/Policy/plan';
import {getMCardNumberString, getMonthFromExpirationDateString, getYearFromExpirationDateString} from '@/libs/model/CardUtils';
import type {Policy} from '@/types';

/** Whoever takes a workspace over pays for it. Somebody without a card gives one here. */
export function WorkspaceOwnerPaymentCardForm({policy: {id, outputCurrency}}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <PaymentCardForm
            submitButtonText={translate('workspace.changeOwner.addPaymentCardButtonText')}
            defaultCurrency={outputCurrency}
            footerContent={<MessageText isHTML message={translate('workspace.changeOwner.addPaymentCardReadAndAcceptText')} />}
            onSubmit={({cardNumber, expirationDate, securityCode, nameOnCard, addressZipCode, currency}) => {
                addBillingCardAndRequestPolicyOwnerChange(id, {
                    cardNumber: getMCardNumberString(cardNumber),
                    cardMonth: getMonthFromExpirationDateString(expirationDate),
                    cardYear: getYearFromExpirationDateString(expirationDate),
                    cardCVV: securityCode,
                    addressName: nameOnCard,
                    addressZip: addressZipCode,
                    currency,
                });
            }}
        >
            <Text role="heading" aria-level={2} style={[styles.textHeadlineH1, styles.mb5]}>
                {translate('workspace.changeOwner.addPaymentCardTitle')}
            </Text>
        </PaymentCardForm>
    );
}
