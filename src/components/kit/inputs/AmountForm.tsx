/*
 * Joins a number field, a sign and a currency button into one money input. The inner form knows
 * only an unsigned number and a negative flag, so the text is split on the way in and put together
 * again in change, which all three callbacks go through. A ref holds the newest text, because two
 * of these callbacks can run before the next render.
 */
import {useLayoutEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {STORED_DECIMALS} from '@/common/currency';
import {Button} from '@/components/kit/buttons/Button';
import {NumberWithSymbolForm, type NumberWithSymbolFormProps} from '@/components/kit/inputs/NumberWithSymbolForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getCurrencyDecimals, getCurrencySymbol, getSymbolPosition} from '@/libs/text/CurrencyUtils';
import {LedgerraIcons} from '@/styles';

/**
 * These props are set by this component or not offered at all, so a caller can't pass them.
 */
type OwnedByForm = 'clearNegative' | 'footer' | 'isNegative' | 'numberFormRef' | 'shouldWrapInputInContainer' | 'toggleNegative';

export type AmountFormProps = Omit<NumberWithSymbolFormProps, OwnedByForm> & {
    /**
     * Read once, for the first render, and only of use while no value is given.
     */
    defaultValue?: string;
    currency?: string;
    /** False: the currency is settled. */
    isCurrencyPressable?: boolean;
    /** Opens the choice of a currency. */
    onCurrencyButtonPress?: () => void;
};

/** A form's field for money. Its value is decimal text with a period, in whole units: "12.50", or "-12.50" where `allowFlippingAmount` says so. */
export function AmountForm({
    value: givenValue,
    defaultValue = '',
    currency = CONST.CURRENCY.USD,
    isCurrencyPressable = true,
    onCurrencyButtonPress,
    onInputChange,
    containerStyles,
    ...props
}: AmountFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [ownValue, setOwnValue] = useState(defaultValue);
    // An empty text from the parent still counts as given; only undefined or null falls back to
    // the own state.
    const value = givenValue ?? ownValue;
    const isNegative = value.startsWith('-');
    // A pasted "-5" changes sign and number at once
    const latest = useRef(value);
    // After a commit the ref follows the value in use, so a value set by the parent is what the
    // next sign change starts from.
    useLayoutEffect(() => {
        latest.current = value;
    }, [value]);

    // The ref is written first, so a second callback in the same event builds on the first. With
    // an empty field, toggling gives "-" and the number 5 then gives "-5"; in the other order "5"
    // becomes "-5" as well.
    const change = (sign: string, number: string) => {
        latest.current = sign + number;
        setOwnValue(latest.current);
        onInputChange?.(latest.current);
    };
    // Both helpers read the ref and not the rendered value, which may be one step behind.
    const getSign = () => (latest.current.startsWith('-') ? '-' : '');
    const getNumber = () => latest.current.replace('-', '');

    // Props before the spread, such as label and decimals, are defaults that a caller can replace.
    // Those after it tie the inner form to the signed text and have to stay behind it.
    return (
        <View style={[styles.flexRow, styles.alignItemsStart, styles.gap3, containerStyles]}>
            <NumberWithSymbolForm
                label={translate('iou.amount')}
                symbol={getCurrencySymbol(currency)}
                symbolPosition={getSymbolPosition(currency)}
                decimals={getCurrencyDecimals(currency)}
                keptDecimals={STORED_DECIMALS}
                autoGrow={false}
                {...props}
                shouldWrapInputInContainer={false}
                value={value.replace('-', '')}
                onInputChange={(number) => change(getSign(), number)}
                isNegative={isNegative}
                toggleNegative={() => change(getSign() ? '' : '-', getNumber())}
                clearNegative={() => change('', getNumber())}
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
