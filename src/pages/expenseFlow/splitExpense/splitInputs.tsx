/*
 * Picks and draws the field at the end of a split row: a typed amount, a typed percentage, or the
 * same value as plain text where the part is locked. The fields hand the raw text, the part's ID
 * and their mode to the item's handler and do no arithmetic on it. The new value comes back
 * through the item.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MoneyRequestAmountInput} from '@/components/expenses/entry';
import {Text} from '@/components/kit/basics/Text';
import {PercentageForm} from '@/components/kit/inputs/PercentageForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {SplitListItemType} from './types';

const {AMOUNT, PERCENTAGE} = CONST.TAB.SPLIT;
/**
 * An estimate for one character, used with the padding to reckon a width without measuring any
 * text.
 */
const DIGIT_WIDTH = 10;
const FIELD_PADDING = 28;
const WIDEST_PERCENTAGE = '100.0%';

type InputProps = {splitItem: SplitListItemType; contentWidth: number};

function LockedValue({text, contentWidth}: {text: string; contentWidth: number}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.cannotBeEditedSplitInputContainer, styles.p3, {width: contentWidth}]}>
            <Text style={styles.textTabular} numberOfLines={1}>
                {text}
            </Text>
        </View>
    );
}

function SplitAmountDisplay({splitItem: {amount, currency}, contentWidth}: InputProps) {
    return <LockedValue text={convertToDisplayString(amount, currency)} contentWidth={contentWidth} />;
}

function SplitPercentageDisplay({splitItem, contentWidth}: InputProps) {
    // A locked share of zero reads "0%", while the editable field leaves it empty.
    return <LockedValue text={`${splitItem.percentage}%`} contentWidth={contentWidth} />;
}

function SplitAmountInput({splitItem, contentWidth}: InputProps) {
    const {translate} = useLocalize();
    // An amount of zero has no sign of its own, so the whole decides: with 0 of -10000 the field
    // is already negative before anything is typed.
    const {amount, currency, originalAmount, place, transactionID} = splitItem;
    return (
        <MoneyRequestAmountInput
            amount={amount}
            currency={currency}
            isNegative={(amount || originalAmount) < 0}
            accessibilityLabel={translate('splitExpense.amountOf', {place})}
            autoGrow={false}
            containerStyles={{width: contentWidth}}
            formatAmountOnBlur
            shouldWrapInputInContainer={false}
            onAmountChange={(text) => splitItem.onSplitExpenseValueChange(transactionID, text, AMOUNT)}
        />
    );
}

/** What is typed stays until the field is left, although the amount that it gives may be another percentage. */
function SplitPercentageInput({splitItem, contentWidth}: InputProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Undefined means that nobody is typing and the row's own percentage shows. An empty string is
    // a draft too, so a cleared field stays empty.
    const [percentageDraft, setPercentageDraft] = useState<string>();
    const {percentage, place, transactionID} = splitItem;
    return (
        <PercentageForm
            value={percentageDraft ?? (percentage ? String(percentage) : '')}
            accessibilityLabel={translate('splitExpense.percentageOf', {place})}
            allowExceedingHundred
            allowDecimal
            containerStyles={{width: contentWidth}}
            inputStyle={styles.textTabular}
            onInputChange={(text) => {
                // Without the draft "33." would come back as "33", and the point could not be
                // typed. Leaving the field drops it: 33% of 10 cents is 3 cents, which is 30%.
                setPercentageDraft(text);
                splitItem.onSplitExpenseValueChange(transactionID, text, PERCENTAGE);
            }}
            onBlur={() => setPercentageDraft(undefined)}
        />
    );
}

/** All fields are as wide as the whole needs, so that they stand in a column and keep still while one types. */
export function SplitListItemInput({splitItem}: Pick<InputProps, 'splitItem'>) {
    const isPercentageMode = splitItem.mode === PERCENTAGE;
    const widest = isPercentageMode ? WIDEST_PERCENTAGE : convertToDisplayString(splitItem.originalAmount, splitItem.currency);
    // "100.0%" has 6 characters, so the width is (6 + 1) * 10 + 28 = 98. A whole of $100.00 has 7
    // and gives 108. The extra character leaves some room.
    const props = {splitItem, contentWidth: (widest.length + 1) * DIGIT_WIDTH + FIELD_PADDING};
    if (!splitItem.isEditable) {
        return isPercentageMode ? <SplitPercentageDisplay {...props} /> : <SplitAmountDisplay {...props} />;
    }
    // The two modes are separate components, so a change of mode mounts a new field and drops a
    // percentage draft.
    return isPercentageMode ? <SplitPercentageInput {...props} /> : <SplitAmountInput {...props} />;
}
