/*
 * Draws the fields of a payment card and checks them on behalf of the form provider. The parent
 * supplies the loading state, the submit handler and the button text, while the form ID and the
 * validation are fixed here. findErrors returns an object keyed by input ID, in which a missing
 * key means that the field is fine. The flags in Asked reach both the fields and the checks. The
 * expiration date passes through a wrapper of its own, which formats the text before the form
 * receives it.
 */
import {type ReactNode, useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MessageText} from '@/components/kit/basics/MessageText';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {FormProvider, type FormProviderProps, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput, type TextInputProps} from '@/components/kit/inputs/TextInput';
import {PushRowWithModal} from '@/components/kit/pickers/PushRowWithModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {getMCardNumberString} from '@/libs/model/CardUtils';
import {
    isValidAddress,
    isValidDebitCard,
    isValidExpirationDate,
    isValidLegalName,
    isValidPaymentZipCode,
    isValidSecurityCode,
} from '@/libs/text/ValidationUtils';
import {type AddPaymentCardForm, AddPaymentCardFormInputIDs} from '@/types/form';
import {formatExpirationDate, readExpirationDate} from './expirationDate';

/**
 * The same IDs name the inputs and key the errors, so a message belongs to the field with its ID.
 * Changing one side alone would part them.
 */
const {ACCEPT_TERMS, ADDRESS_STREET, CARD_NUMBER, EXPIRATION_DATE, NAME_ON_CARD, SECURITY_CODE, ADDRESS_ZIP_CODE, CURRENCY} = AddPaymentCardFormInputIDs;
/**
 * The values are the codes on offer. The picker's list maps each code to itself, so the code is
 * also what the person reads.
 */
const CURRENCIES = CONST.PAYMENT_CARD_CURRENCY;
/**
 * Limits the characters as typed, including separators. The number itself is judged later, in
 * findErrors.
 */
const LONGEST_NUMBER = 23;
/**
 * Counts the slash as well: "12/26" has five characters.
 */
const LONGEST_DATE = 5;
const LONGEST_CODE = 4;

/**
 * Each flag turns on a field together with its check. A check without its field would leave an
 * error that nobody could clear, and the form couldn't be sent.
 */
type Asked = {asksForStreet?: boolean; asksForTerms?: boolean};

/**
 * Each failed check spreads an object with one key into the result, and a passed one spreads
 * false, which adds nothing. Fields that haven't been filled in may be undefined, so they are read
 * as empty text before they reach the validators.
 */
function findErrors(card: AddPaymentCardForm, translate: Translate, {asksForStreet, asksForTerms}: Asked) {
    const {addressStreet = '', addressZipCode = '', acceptTerms} = card;
    const {ZIP_CODE: longestZipCode} = CONST.BANK_ACCOUNT.MAX_LENGTH;
    // The order matters where two checks share a key. The ZIP code is tested for its length first
    // and for its form last, so when both fail the later message is the one that stays.
    return {
        ...(asksForStreet && !isValidAddress(addressStreet) && {[ADDRESS_STREET]: translate('bankAccount.error.addressStreet')}),
        ...(addressZipCode.length > longestZipCode && {
            [ADDRESS_ZIP_CODE]: translate('common.error.characterLimitExceedCounter', addressZipCode.length, longestZipCode),
        }),
        ...(asksForTerms && !acceptTerms && {[ACCEPT_TERMS]: translate('common.error.acceptTerms')}),
        ...((!card.nameOnCard || !isValidLegalName(card.nameOnCard)) && {[NAME_ON_CARD]: translate('addPaymentCardPage.error.nameOnCard')}),
        ...(!isValidDebitCard(getMCardNumberString(card.cardNumber ?? '')) && {[CARD_NUMBER]: translate('addPaymentCardPage.error.cardNumber')}),
        ...(!isValidExpirationDate(readExpirationDate(card.expirationDate ?? '')) && {[EXPIRATION_DATE]: translate('addPaymentCardPage.error.expirationDate')}),
        ...(!isValidSecurityCode(card.securityCode ?? '') && {[SECURITY_CODE]: translate('addPaymentCardPage.error.securityCode')}),
        ...(!isValidPaymentZipCode(card.addressZipCode ?? '') && {[ADDRESS_ZIP_CODE]: translate('addPaymentCardPage.error.addressZipCode')}),
    };
}

/**
 * Declared at module level because the checkbox takes a component, not an element: one created
 * inside the form would be a new type on each render and be mounted afresh. The message holds
 * markup, which is why the accessibility label is the same text with its tags removed.
 */
function IAcceptTheLabel() {
    const {translate} = useLocalize();
    return <MessageText isHTML message={translate('common.acceptTermsAndPrivacy')} />;
}

/**
 * Stands in for TextInput inside InputWrapper. It takes the wrapper's onInputChange out of the
 * props, so that the form stores the formatted text and not the raw keys, and passes everything
 * else on.
 */
function ExpirationDateInput({onInputChange, ...input}: TextInputProps) {
    // The text of the last change, which the formatter needs to tell typing from deleting. A ref
    // is enough, since nothing is drawn from it.
    const previous = useRef('');
    const change = (text: string) => {
        // Typing "2" after "1" gives "12/". Deleting that slash sends "12" with "12/" as the
        // previous text, and the result stays "12". Without the previous text the slash would come
        // back at once and couldn't be deleted.
        previous.current = formatExpirationDate(text, previous.current);
        onInputChange?.(previous.current);
    };
    return <TextInput {...input} onInputChange={change} />;
}

/**
 * What the parent may set on the provider. The rest is written after the spread in the form below
 * and so can't be replaced from outside.
 */
type PaymentCardFormProps = Pick<FormProviderProps<AddPaymentCardForm>, 'isLoading' | 'onSubmit' | 'submitButtonText'> &
    Asked & {
        /**
         * A code that isn't on offer falls back to USD, just like a missing one.
         */
        defaultCurrency?: string;
        /** Above the fields. */
        children?: ReactNode;
        /** What the button agrees to. */
        footerContent?: ReactNode;
    };

/** A card that pays for a subscription. Nothing that is typed here lies on the device, and it can't be sent without a connection. */
export function PaymentCardForm({
    defaultCurrency = CURRENCIES.USD,
    asksForStreet = false,
    asksForTerms = false,
    children,
    footerContent,
    ...form
}: PaymentCardFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Searching the values also narrows a plain string to one of the known codes.
    const currency = Object.values(CURRENCIES).find((code) => code === defaultCurrency) ?? CURRENCIES.USD;
    // Shared by the card number, the date and the security code. The input mode asks for a numeric
    // keyboard but doesn't reject other characters, so the checks in findErrors are still needed.
    const digits = {inputMode: CONST.INPUT_MODE.NUMERIC, containerStyles: styles.mb4} as const;
    return (
        <FormProvider<AddPaymentCardForm>
            {...form}
            formID={KORUNDKEYS.FORMS.ADD_PAYMENT_CARD_FORM}
            validate={(card, translateText) => findErrors(card, translateText, {asksForStreet, asksForTerms})}
            footerContent={footerContent}
            shouldRenderFooterAboveSubmit
            style={[styles.flexGrow1, styles.ph5]}
        >
            {children}
            <InputWrapper
                InputComponent={TextInput}
                inputID={NAME_ON_CARD}
                label={translate('addPaymentCardPage.nameOnCard')}
                autoComplete="cc-name"
                containerStyles={styles.mb4}
            />
            <InputWrapper
                {...digits}
                InputComponent={TextInput}
                inputID={CARD_NUMBER}
                label={translate('addPaymentCardPage.cardNumber')}
                autoComplete="cc-number"
                maxLength={LONGEST_NUMBER}
            />
            <InputWrapper
                {...digits}
                InputComponent={ExpirationDateInput}
                inputID={EXPIRATION_DATE}
                label={translate('addPaymentCardPage.expiration')}
                placeholder={translate('addPaymentCardPage.expirationHint')}
                autoComplete="cc-exp"
                maxLength={LONGEST_DATE}
            />
            <InputWrapper
                {...digits}
                InputComponent={TextInput}
                inputID={SECURITY_CODE}
                label={translate('addPaymentCardPage.securityCode')}
                autoComplete="cc-csc"
                maxLength={LONGEST_CODE}
            />
            {asksForStreet && (
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={ADDRESS_STREET}
                    label={translate('addPaymentCardPage.billingAddress')}
                    autoComplete="street-address"
                    containerStyles={styles.mb4}
                />
            )}
            <InputWrapper
                InputComponent={TextInput}
                inputID={ADDRESS_ZIP_CODE}
                label={translate('addPaymentCardPage.billingZipCode')}
                autoComplete="postal-code"
                containerStyles={styles.mb4}
            />
            <View style={styles.mhn5}>
                <InputWrapper
                    InputComponent={PushRowWithModal}
                    inputID={CURRENCY}
                    description={translate('addPaymentCardPage.currency')}
                    modalHeaderTitle={translate('addPaymentCardPage.currency')}
                    optionsList={Object.fromEntries(Object.values(CURRENCIES).map((code) => [code, code]))}
                    defaultValue={currency}
                />
            </View>
            {asksForTerms && (
                <InputWrapper
                    InputComponent={CheckboxWithLabel}
                    inputID={ACCEPT_TERMS}
                    valueType="boolean"
                    LabelComponent={IAcceptTheLabel}
                    accessibilityLabel={translate('common.acceptTermsAndPrivacy').replace(/<[^>]+>/g, '')}
                />
            )}
        </FormProvider>
    );
}
