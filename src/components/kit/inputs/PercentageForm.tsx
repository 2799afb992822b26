/*
 * Sets up the general number field for percentages: a "%" behind the number, one decimal or none,
 * and a check that refuses what is over the limit.
 */
import {NumberWithSymbolForm, type NumberWithSymbolFormProps} from '@/components/kit/inputs/NumberWithSymbolForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {validatePercentage} from '@/libs/text/MoneyRequestAmountUtils';

/**
 * The props left out here are the ones the form sets itself.
 */
export type PercentageFormProps = Omit<NumberWithSymbolFormProps, 'decimals' | 'isAllowed' | 'shouldWrapInputInContainer' | 'symbol' | 'symbolPosition'> & {
    allowExceedingHundred?: boolean;
    /** One digit after the point. */
    allowDecimal?: boolean;
};

/** A field for a percentage. */
export function PercentageForm({allowExceedingHundred = false, allowDecimal = false, ...inputProps}: PercentageFormProps) {
    const {numberFormat} = useLocalize();
    // Order matters: callers can replace the placeholder and `autoGrow`, which stand before the
    // spread, but nothing that follows it.
    return (
        <NumberWithSymbolForm
            placeholder={numberFormat(0)}
            autoGrow={false}
            {...inputProps}
            shouldWrapInputInContainer={false}
            symbol="%"
            symbolPosition="suffix"
            decimals={allowDecimal ? 1 : 0}
            isAllowed={(percentage) => validatePercentage(percentage, allowExceedingHundred, allowDecimal)}
        />
    );
}
