import {type ReactNode, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import type {NumberWithSymbolFormHandle} from '@/components/kit/inputs/NumberWithSymbolForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useFollowedState} from '@/hooks/react/useFollowedState';
import {convertToBackendAmount, convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {PaymentType} from '@/types';
import {MoneyRequestAmountInput} from './MoneyRequestAmountInput';
import {useFocusWithScreen} from './useFocusWithScreen';

export type EnteredAmount = {
    /** Decimal text, with a minus for a refund: "-12.5". */
    amount: string;
    currency: string;
    paymentMethod?: PaymentType;
};

export type MoneyRequestAmountFormProps = {
    /** What the form starts with, in hundredths. */
    amount?: number;
    currency?: string;
    /** Whoever has chosen a currency goes on with the amount, also when it is the same one. */
    timesChosen?: number;
    onSubmitButtonPress: (entered: EnteredAmount) => void;
    /** What was typed stays when somebody else changes the amount meanwhile. */
    shouldKeepUserInput?: boolean;
    /** The button says "Save" instead of "Next". */
    isEditing?: boolean;
    submitButtonText?: string;
    /** Draws a control of its own in place of the button, such as one that offers ways to pay. */
    renderSubmitControl?: (submit: (paymentMethod?: PaymentType) => void) => ReactNode;
    isCurrencyPressable?: boolean;
    onCurrencyButtonPress?: () => void;
    allowFlippingAmount?: boolean;
    /** A tax may be zero, and no more than `taxAmount`. */
    isTaxAmountForm?: boolean;
    taxAmount?: number;
};

/** An amount in large figures, its currency and the button that takes it. */
export function MoneyRequestAmountForm({
    amount = 0,
    currency = CONST.CURRENCY.USD,
    timesChosen = 0,
    onSubmitButtonPress,
    shouldKeepUserInput,
    isEditing = false,
    submitButtonText,
    renderSubmitControl,
    isCurrencyPressable = true,
    onCurrencyButtonPress,
    allowFlippingAmount = false,
    isTaxAmountForm = false,
    taxAmount = 0,
}: MoneyRequestAmountFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const entry = useRef<NumberWithSymbolFormHandle>(null);
    const {inputRef, focusInput} = useFocusWithScreen(`${currency}${timesChosen}`);
    const [isFlipped, setIsFlipped] = useFollowedState(amount < 0);
    const [errorText, setErrorText] = useState('');
    const isNegative = allowFlippingAmount && isFlipped;
    const flip = () => setIsFlipped(!isFlipped);

    /** Whoever goes on typing after the press means the amount. */
    const refuse = (reason: string) => {
        setErrorText(reason);
        focusInput();
    };

    const submit = (paymentMethod?: PaymentType) => {
        if (entry.current?.findFault()) {
            return;
        }
        const text = entry.current?.getNumber() ?? '';
        const size = convertToBackendAmount(Number(text));
        if (text === '' || (size === 0 && !isTaxAmountForm)) {
            refuse(translate('iou.error.invalidAmount'));
        } else if (isTaxAmountForm && size > Math.abs(taxAmount)) {
            refuse(translate('iou.error.invalidTaxAmount', {amount: convertToDisplayString(Math.abs(taxAmount), currency)}));
        } else {
            onSubmitButtonPress({amount: isNegative ? `-${text}` : text, currency, ...(paymentMethod && {paymentMethod})});
        }
    };

    const flipButton = allowFlippingAmount && (
        <Button
            small
            text="+/−"
            accessibilityLabel={translate('expenseEntry.flipSign')}
            style={styles.mt3}
            onPress={() => {
                flip();
                focusInput();
            }}
        />
    );
    const buttonText = submitButtonText ?? translate(isEditing ? 'common.save' : 'common.next');

    return (
        <FormScrollView>
            <MoneyRequestAmountInput
                ref={inputRef}
                moneyRequestAmountInputRef={entry}
                testID="moneyRequestAmountInput"
                accessibilityLabel={translate(isTaxAmountForm ? 'expenseChoices.taxAmount' : 'iou.amount')}
                amount={amount}
                currency={currency}
                isCurrencyPressable={isCurrencyPressable}
                onCurrencyButtonPress={onCurrencyButtonPress}
                onAmountChange={() => setErrorText('')}
                shouldKeepUserInput={shouldKeepUserInput}
                errorText={errorText}
                isNegative={isNegative}
                allowFlippingAmount={allowFlippingAmount}
                toggleNegative={flip}
                clearNegative={() => setIsFlipped(false)}
                submitBehavior="submit"
                onSubmitEditing={renderSubmitControl ? undefined : () => submit()}
                belowInput={flipButton}
                footer={renderSubmitControl?.(submit) ?? <Button success large text={buttonText} onPress={() => submit()} testID="next-button" />}
            />
        </FormScrollView>
    );
}
