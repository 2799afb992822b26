import {CONST} from '@/CONST';
import {TextInput, type TextInputProps} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {replaceAllDigits, stripSpacesFromAmount, validatePercentage} from '@/libs/text/MoneyRequestAmountUtils';

export type PercentageFormProps = Omit<TextInputProps, 'onChangeText' | 'onInputChange' | 'value'> & {
    value?: string;
    onInputChange?: (value: string) => void;
    allowExceedingHundred?: boolean;
    /** One digit after the point. */
    allowDecimal?: boolean;
};

/** A field for a percentage. What does not fit is not taken, so it has no message to show. */
export function PercentageForm({
    value = '',
    errorText,
    onInputChange,
    allowExceedingHundred = false,
    allowDecimal = false,
    ...inputProps
}: PercentageFormProps) {
    const {numberFormat, toLocaleDigit} = useLocalize();
    const take = (typed: string) => {
        const text = stripSpacesFromAmount(typed);
        if (validatePercentage(text, allowExceedingHundred, allowDecimal)) {
            onInputChange?.(text);
        }
    };
    return (
        <TextInput
            suffixCharacter="%"
            keyboardType={CONST.KEYBOARD_TYPE.DECIMAL_PAD}
            autoCapitalize="words"
            placeholder={numberFormat(0)}
            {...inputProps}
            value={replaceAllDigits(value, toLocaleDigit)}
            onChangeText={take}
        />
    );
}
