import {type Ref, useState} from 'react';
import {CONST} from '@/CONST';
import {STORED_DECIMALS} from '@/common/currency';
import {NumberWithSymbolForm, type NumberWithSymbolFormHandle, type NumberWithSymbolFormProps} from '@/components/kit/inputs/NumberWithSymbolForm';
import {
    convertToBackendAmount,
    convertToFrontendAmountAsString,
    getCurrencyDecimals,
    getDistinctCurrencySymbol,
    getSymbolPosition,
} from '@/libs/text/CurrencyUtils';

type OwnedByCurrency =
    | 'decimals'
    | 'hideSymbol'
    | 'isAllowed'
    | 'keptDecimals'
    | 'isSymbolPressable'
    | 'numberFormRef'
    | 'onInputChange'
    | 'onSymbolButtonPress'
    | 'symbol'
    | 'symbolPosition'
    | 'value';

export type MoneyRequestAmountInputProps = Omit<NumberWithSymbolFormProps, OwnedByCurrency> & {
    /** In hundredths. Its sign is shown by `isNegative`. */
    amount?: number;
    currency?: string;
    /** Gets the text as it stands in the field, without a sign: "12.5". */
    onAmountChange?: (text: string) => void;
    isCurrencyPressable?: boolean;
    onCurrencyButtonPress?: () => void;
    /** In place of the currency's symbol. */
    prefixCharacter?: string;
    hideCurrencySymbol?: boolean;
    moneyRequestAmountInputRef?: Ref<NumberWithSymbolFormHandle>;
    /** Gives digits with at most one period. */
    onFormatAmount?: (amount: number, currency: string) => string;
    /** When the field is left, it shows `amount` again, with all its decimals. */
    formatAmountOnBlur?: boolean;
    /** What has been typed stays, also when another `amount` comes. */
    shouldKeepUserInput?: boolean;
};

const cutDecimals = (text: string, decimals: number) => text.replace(/\.\d*$/, (fraction) => (decimals > 0 ? fraction.slice(0, decimals + 1) : ''));

/** A field for money. Zero is its placeholder, and nothing is rewritten under the fingers of somebody who types. */
export function MoneyRequestAmountInput({
    amount = 0,
    currency = CONST.CURRENCY.USD,
    onAmountChange,
    isCurrencyPressable = true,
    onCurrencyButtonPress,
    prefixCharacter,
    hideCurrencySymbol,
    moneyRequestAmountInputRef,
    onFormatAmount = convertToFrontendAmountAsString,
    formatAmountOnBlur = false,
    shouldKeepUserInput = false,
    onBlur,
    ...entryProps
}: MoneyRequestAmountInputProps) {
    const size = Math.abs(amount);
    const decimals = getCurrencyDecimals(currency);
    const [typed, setTyped] = useState<string>();
    const [given, setGiven] = useState(size);
    if (size !== given) {
        setGiven(size);
        // An amount that only answers what was typed changes nothing
        if (!shouldKeepUserInput && typed !== undefined && convertToBackendAmount(Number(typed)) !== size) {
            setTyped(undefined);
        }
    }
    const formatted = size === 0 ? '' : onFormatAmount(size, currency);

    return (
        <NumberWithSymbolForm
            {...entryProps}
            value={cutDecimals(typed ?? formatted, decimals)}
            decimals={decimals}
            keptDecimals={STORED_DECIMALS}
            symbolPosition={prefixCharacter ? 'prefix' : getSymbolPosition(currency)}
            symbol={prefixCharacter ?? getDistinctCurrencySymbol(currency)}
            hideSymbol={hideCurrencySymbol}
            isSymbolPressable={isCurrencyPressable && !!onCurrencyButtonPress}
            onSymbolButtonPress={onCurrencyButtonPress}
            numberFormRef={moneyRequestAmountInputRef}
            onInputChange={(text) => {
                setTyped(text);
                onAmountChange?.(text);
            }}
            onBlur={(event) => {
                if (formatAmountOnBlur) {
                    setTyped(undefined);
                }
                onBlur?.(event);
            }}
        />
    );
}
