import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {normalizeFieldText} from '@/components/kit/inputs/NumberWithSymbolForm/normalizeNumber';
import {TextInput, type TextInputProps} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getCurrencyDecimals, getCurrencySymbol} from '@/libs/text/CurrencyUtils';
import {replaceAllDigits} from '@/libs/text/MoneyRequestAmountUtils';
import {LedgerraIcons} from '@/styles';

export type AmountFormProps = Omit<TextInputProps, 'prefixCharacter' | 'onChangeText' | 'uncontrolled'> & {
    currency?: string;
    /** False: the currency is settled. */
    isCurrencyPressable?: boolean;
    /** Opens the choice of a currency. */
    onCurrencyButtonPress?: () => void;
};

/** A form's field for money. Its value is decimal text with a period, in whole units: "12.50". What does not fit is not taken. */
export function AmountForm({
    value,
    defaultValue = '',
    currency = CONST.CURRENCY.USD,
    isCurrencyPressable = true,
    onCurrencyButtonPress,
    onInputChange,
    containerStyles,
    ...props
}: AmountFormProps) {
    const styles = useThemeStyles();
    const {translate, toLocaleDigit} = useLocalize();
    const [ownValue, setOwnValue] = useState(defaultValue);
    const shownText = replaceAllDigits(value ?? ownValue, toLocaleDigit);

    const change = (typedText: string) => {
        const amount = normalizeFieldText(typedText, shownText, {
            decimals: getCurrencyDecimals(currency),
            maxLength: CONST.IOU.AMOUNT_MAX_LENGTH,
            allowFlippingAmount: false,
        });
        if (amount !== undefined) {
            setOwnValue(amount);
            onInputChange?.(amount);
        }
    };

    return (
        <View style={[styles.flexRow, styles.alignItemsStart, styles.gap3, containerStyles]}>
            <TextInput
                label={translate('iou.amount')}
                inputMode={CONST.INPUT_MODE.DECIMAL}
                {...props}
                prefixCharacter={getCurrencySymbol(currency)}
                value={shownText}
                onInputChange={change}
                containerStyles={styles.flex1}
            />
            {isCurrencyPressable && !!onCurrencyButtonPress && (
                <Button
                    text={currency}
                    iconRight={LedgerraIcons.DownArrow}
                    shouldShowRightIcon
                    isDisabled={props.disabled}
                    onPress={onCurrencyButtonPress}
                    style={styles.mt2}
                />
            )}
        </View>
    );
}
