/*
 * Asks for the start and end of a per diem trip and keeps them on the draft as two moments. The
 * stored dates, or defaults built from today, fill two pairs of date and time fields. The form's
 * values are joined back into moments by one helper, which serves both the check and the saving.
 * After saving, the user returns to where they came from, or goes on to the subrates when no
 * return address was given.
 */
import {View} from 'react-native';
import {InputWrapper} from '@/components/kit/forms/Form';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {TimeModalPicker} from '@/components/kit/pickers/TimePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setMoneyRequestDateAttribute} from '@/libs/actions/IOU';
import {Navigation} from '@/libs/Navigation';
import {combineDateAndTime, extractDate, getEndOfToday, getStartOfToday, isValidStartEndTimeRange} from '@/libs/text/DateUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {ROUTES} from '@/ROUTES';
import {type MoneyRequestTimeForm, MoneyRequestTimeFormInputIDs} from '@/types/form';
import {leaveStep, type Step, type StepProps, StepScreen, withStep} from '../frame';
import {getPerDiemWorkspaces} from './perDiemDraft';

const {START_DATE, START_TIME, END_DATE, END_TIME} = MoneyRequestTimeFormInputIDs;

/**
 * Checking and saving both read the form through here, so the range that was judged is the range
 * that gets stored. The time goes first and the day second in each call.
 */
const readRange = (values: MoneyRequestTimeForm) => ({
    startTime: combineDateAndTime(values[START_TIME], values[START_DATE]),
    endTime: combineDateAndTime(values[END_TIME], values[END_DATE]),
});

/** The destination was a page of its own only after a choice among workspaces. */
function goBack(step: Step): void {
    const address = [step.action, step.iouType, step.transactionID, step.reportID] as const;
    // A return address wins over everything else. Without one, a draft begun inside a chat goes
    // back to the per diem tab, and one from the create button goes to the destination page if
    // there were several workspaces. With a single workspace there is no such page to name, so the
    // target is left undefined.
    if (step.backTo) {
        leaveStep(step);
    } else if (!step.transaction?.isFromGlobalCreate) {
        Navigation.goBack(ROUTES.MONEY_REQUEST_CREATE_TAB_PER_DIEM.getRoute(...address), {compareParams: false});
    } else {
        Navigation.goBack(getPerDiemWorkspaces().length > 1 ? ROUTES.MONEY_REQUEST_STEP_DESTINATION.getRoute(...address) : undefined);
    }
}

function TimeStep({step}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {singleExecution} = useSingleExecution();
    const {action, iouType, reportID, transactionID} = step;
    // The defaults build on each other: without a stored start it is the start of today, and
    // without a stored end it equals the start. Equal values are what the next line takes as "no
    // length yet". For a start on Monday at 00:00 the end is then shown as the last moment of that
    // Monday, because the time comes from the end of today and the day from the start.
    const {start = getStartOfToday(), end = start} = step.transaction?.comment?.customUnit?.attributes?.dates ?? {};
    // A draft begins without any length. Whole days are what most people mean.
    const shownEnd = end === start ? combineDateAndTime(getEndOfToday(), start) : end;

    // Nothing is compared here: an end that doesn't follow the start is held back by the form's
    // validate, which puts its error on the end time.
    const submit = singleExecution((values: MoneyRequestTimeForm) => {
        const {startTime, endTime} = readRange(values);
        setMoneyRequestDateAttribute(transactionID, startTime, endTime);
        if (step.backTo) {
            leaveStep(step);
        } else {
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_SUBRATE.getRoute(action, iouType, transactionID, reportID));
        }
    });

    // Each value feeds both fields of its pair: the date field gets the day cut out of it, the
    // time field the whole moment. The constant assertion keeps the translation keys as literals,
    // not plain strings.
    const moments = [
        {dateID: START_DATE, timeID: START_TIME, dateKey: 'common.startDate', timeKey: 'perDiemSteps.startTime', value: start},
        {dateID: END_DATE, timeID: END_TIME, dateKey: 'common.endDate', timeKey: 'perDiemSteps.endTime', value: shownEnd},
    ] as const;

    // While editing, the page shows as not found, so these fields serve an expense that is still
    // being made.
    return (
        <StepScreen
            step={step}
            headerTitle={translate('confirmation.time')}
            onBackButtonPress={() => goBack(step)}
            shouldShowNotFoundPage={step.isEditing}
            testID="IOURequestStepTime"
        >
            <EditForm
                formID={KORUNDKEYS.FORMS.MONEY_REQUEST_TIME_FORM}
                validate={(values) => (isValidStartEndTimeRange(readRange(values)) ? {} : {[END_TIME]: translate('common.error.invalidTimeShouldBeFuture')})}
                onSubmit={submit}
                submitButtonText={translate(step.backTo ? 'common.save' : 'common.next')}
            >
                {moments.map(({dateID, timeID, dateKey, timeKey, value}) => (
                    <View key={dateID} style={[styles.gap2, styles.mb5]}>
                        <InputWrapper
                            InputComponent={DatePicker}
                            inputID={dateID}
                            label={translate(dateKey)}
                            defaultValue={extractDate(value)}
                            shouldHideClearButton
                        />
                        <View style={styles.mhn5}>
                            <InputWrapper InputComponent={TimeModalPicker} inputID={timeID} label={translate(timeKey)} defaultValue={value} />
                        </View>
                    </View>
                ))}
            </EditForm>
        </StepScreen>
    );
}

export const IOURequestStepTime = withStep(TimeStep);
