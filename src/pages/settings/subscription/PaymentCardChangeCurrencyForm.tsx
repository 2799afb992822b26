/*
 * Renders a form that asks for a card currency and confirms it with the card's security code. The
 * currency field is a pressable row that opens a modal with the list of currencies. The choice
 * travels back through the form's input callback, so the form holds the value and the row itself
 * only remembers whether the modal is open. On submit the form's currency is matched against the
 * known ones and passed with the code to the parent, which decides what to save.
 */
import {type Ref, useState} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {PlaceRow} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {CARD_CURRENCIES, type CardCurrency} from '@/libs/model/SubscriptionUtils';
import {isValidSecurityCode} from '@/libs/text/ValidationUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {type ChangeBillingCurrencyForm, ChangeBillingCurrencyFormInputIDs} from '@/types/form';
import {PaymentCardCurrencyModal} from './PaymentCardCurrencyModal';

const {CURRENCY, SECURITY_CODE} = ChangeBillingCurrencyFormInputIDs;
/**
 * Card security codes have three or four digits, so the field takes no more than four characters.
 */
const LONGEST_CODE = 4;

/**
 * With isSectionList the note gets side and bottom margins of its own; the form below leaves it
 * off and spaces its children with a gap.
 */
function PaymentCardCurrencyHeader({isSectionList = false}: {isSectionList?: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flexRow, styles.mt1, isSectionList && [styles.mh5, styles.mb5]]}>
            <RenderHTML html={translate('billingCurrency.note')} />
        </View>
    );
}

/**
 * The form below passes only an input ID and a default value to InputWrapper, so these props have
 * to come from the wrapper.
 */
type CurrencyRowProps = {value?: CardCurrency; errorText?: string; onInputChange?: (currency: CardCurrency) => void; ref?: Ref<PressableInstance>};

/**
 * Without a value the row shows USD, and the modal falls back to the same currency, so the two
 * agree while nothing is chosen.
 */
function CurrencyRow({value, errorText = '', onInputChange, ref}: CurrencyRowProps) {
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    return (
        <>
            <PlaceRow
                ref={ref}
                title={value ?? CONST.PAYMENT_CARD_CURRENCY.USD}
                description={translate('common.currency')}
                errorText={errorText}
                onPress={() => setIsVisible(true)}
            />
            <PaymentCardCurrencyModal
                isVisible={isVisible}
                currencies={CARD_CURRENCIES}
                currentCurrency={value}
                onCurrencyChange={(currency) => {
                    // Only a choice reaches the form; closing the modal in another way leaves the
                    // value as it was.
                    onInputChange?.(currency);
                    setIsVisible(false);
                }}
                onClose={() => setIsVisible(false)}
            />
        </>
    );
}

type PaymentCardChangeCurrencyFormProps = {
    initialCurrency?: string;
    /**
     * The currency is undefined when the form's value is not one of CARD_CURRENCIES, so a caller
     * has to handle that case.
     */
    changeBillingCurrency: (currency: CardCurrency | undefined, securityCode: string) => void;
};

/** Another currency for a card, which its owner confirms with the code on its back. The code stays in the field. */
export function PaymentCardChangeCurrencyForm({initialCurrency, changeBillingCurrency}: PaymentCardChangeCurrencyFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // A missing security code is validated as an empty string. The error is keyed by the input ID
    // of the code, which ties it to that field.
    return (
        <EditForm<ChangeBillingCurrencyForm>
            formID={KORUNDKEYS.FORMS.CHANGE_BILLING_CURRENCY_FORM}
            validate={({securityCode = ''}) => (isValidSecurityCode(securityCode) ? {} : {[SECURITY_CODE]: translate('addPaymentCardPage.error.securityCode')})}
            onSubmit={({currency, securityCode = ''}) =>
                changeBillingCurrency(
                    CARD_CURRENCIES.find((code) => code === currency),
                    securityCode,
                )
            }
        >
            <View style={styles.gap4}>
                <PaymentCardCurrencyHeader />
                <View style={styles.mhn5}>
                    <InputWrapper InputComponent={CurrencyRow} inputID={CURRENCY} defaultValue={initialCurrency} />
                </View>
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={SECURITY_CODE}
                    label={translate('addPaymentCardPage.securityCode')}
                    inputMode={CONST.INPUT_MODE.NUMERIC}
                    autoComplete="cc-csc"
                    maxLength={LONGEST_CODE}
                />
            </View>
        </EditForm>
    );
}
