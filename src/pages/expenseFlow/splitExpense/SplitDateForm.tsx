/*
 * Asks for a first and a last day, and has the split built anew from them. The validation lets a
 * range through only if both dates are there and the end comes after the start. A submit resets
 * the split from the saved expense and then moves to the amount tab. The pickers start with the
 * dates that the draft already holds.
 */
import {TabActions, useNavigation} from '@react-navigation/core';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {InputWrapper} from '@/components/kit/forms/Form';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {resetSplitExpensesByDateRange} from '@/libs/actions/IOU';
import {EditForm} from '@/pages/frames/EditForm';
import type {Transaction} from '@/types';
import {type SplitExpenseDateForm, SplitExpenseDateFormInputIDs} from '@/types/form';

const {START_DATE, END_DATE} = SplitExpenseDateFormInputIDs;

/**
 * An empty object means that the dates pass.
 */
export function validateSplitDates({startDate, endDate}: SplitExpenseDateForm, translate: Translate): Partial<SplitExpenseDateForm> {
    if (!startDate || !endDate) {
        const required = translate('common.error.fieldRequired');
        // Each empty field gets its own message, and spreading `false` adds nothing. The order is
        // checked only once both dates are there.
        return {...(!startDate && {[START_DATE]: required}), ...(!endDate && {[END_DATE]: required})};
    }
    // The dates are compared as text, which is right only while they are written year first and
    // with leading zeros: '2024-03-10' comes after '2024-03-09'.
    if (endDate > startDate) {
        return {};
    }
    // Both faults are shown at the end date. The same day twice is refused too, so the shortest
    // range runs from one day to the next.
    return {[END_DATE]: translate(endDate < startDate ? 'iou.error.endDateBeforeStartDate' : 'iou.error.endDateSameAsStartDate')};
}

/** Spreads an expense over days, and leads to the rows that this gives. */
export function SplitDateForm({draft, original}: {draft: Transaction; original: Transaction}) {
    const navigation = useNavigation();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Works from `original`, not from the draft's present rows. The reset comes before the jump,
    // so that the amount tab opens on the new rows.
    const submit = ({startDate, endDate}: SplitExpenseDateForm) => {
        resetSplitExpensesByDateRange(original, startDate, endDate);
        navigation.dispatch(TabActions.jumpTo(CONST.TAB.SPLIT.AMOUNT));
    };
    return (
        <EditForm
            formID={KORUNDKEYS.FORMS.SPLIT_EXPENSE_DATE_FORM}
            validate={(values) => validateSplitDates(values, translate)}
            onSubmit={submit}
            submitButtonText={translate('iou.splitByDate')}
        >
            <View style={styles.gap4}>
                <Text style={styles.textSupporting}>{translate('splitExpense.datesExplanation')}</Text>
                <InputWrapper
                    InputComponent={DatePicker}
                    inputID={START_DATE}
                    label={translate('common.startDate')}
                    defaultValue={draft.comment?.splitsStartDate ?? ''}
                />
                <InputWrapper
                    InputComponent={DatePicker}
                    inputID={END_DATE}
                    label={translate('common.endDate')}
                    defaultValue={draft.comment?.splitsEndDate ?? ''}
                />
            </View>
        </EditForm>
    );
}
