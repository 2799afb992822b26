/*
 * Asks from which day on the card's expenses count and stores both the option and the resulting
 * date in the assignment. The choice and the date live in local state until save has checked them,
 * so going back changes nothing in the store. ChoiceStep reports each change of the choice, which
 * shows or hides the date picker in its footer.
 */
import {format, subDays} from 'date-fns';
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {TypedTextsContext, useTypedTexts} from '@/hooks/input/typedTexts';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setAssignCardStepAndData} from '@/libs/actions/Card';
import {Navigation} from '@/libs/Navigation';
import {isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import {ChoiceStep} from '../ChoiceStep';
import {type AssignmentStepProps, withAssignment} from './withAssignment';

const {CUSTOM, FROM_BEGINNING} = CONST.COMPANY_CARD.TRANSACTION_START_DATE_OPTIONS;
/** As far back as banks tell of expenses. */
const EARLIEST_DAYS = 90;

/**
 * Dates are kept as text in one format, the same that the assignee step uses for its default date.
 */
const toText = (date: Date) => format(date, CONST.DATE.FNS_FORMAT_STRING);

/** Since when the card's expenses come in. */
function TransactionStartDate({card}: AssignmentStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Mirrors the choice made in ChoiceStep, because the footer depends on it. Without a stored
    // option the page begins with CUSTOM and thus with the picker open.
    const [dateOption, setDateOption] = useState<string>(card.dateOption ?? CUSTOM);
    // A stored date is taken over only if it was stored with CUSTOM. The one that goes with
    // FROM_BEGINNING is computed by save, and here it would look like a day the user had picked;
    // today is shown instead.
    const [startDate, setStartDate] = useState(card.dateOption === CUSTOM && card.startDate ? card.startDate : toText(new Date()));
    const [hasError, setHasError] = useState(false);
    const typedTexts = useTypedTexts();

    // The option comes as an argument from ChoiceStep, and the checks rest on it rather than on
    // the dateOption state.
    const save = (option: string) => {
        // A fault in the typed text ends the save before anything is stored or the required error
        // changes.
        if (typedTexts.findFault()) {
            return;
        }
        // An empty date matters for CUSTOM alone, since the other option computes its own.
        const isMissing = option === CUSTOM && !isRequiredFulfilled(startDate);
        // Set on both outcomes, so that an error from an earlier try goes away once there is a
        // date.
        setHasError(isMissing);
        if (!isMissing) {
            // Counted from the day of saving: FROM_BEGINNING saved on 31 May gives 2 March, 90
            // days earlier.
            const chosen = option === CUSTOM ? startDate : toText(subDays(new Date(), EARLIEST_DAYS));
            setAssignCardStepAndData({cardToAssign: {dateOption: option, startDate: chosen}, isEditing: false});
            Navigation.goBack();
        }
    };
    return (
        <ChoiceStep
            testID="TransactionStartDateStep"
            title={translate('workspace.companyCards.assignCard')}
            question={translate('workspace.companyCards.assignment.startDate')}
            text={translate('workspace.companyCards.assignment.startDateText')}
            choices={[
                {
                    value: FROM_BEGINNING,
                    text: translate('workspace.companyCards.assignment.fromBeginning'),
                    description: translate('workspace.companyCards.assignment.fromBeginningDescription'),
                },
                {value: CUSTOM, text: translate('workspace.companyCards.assignment.fromDate')},
            ]}
            initialValue={dateOption === FROM_BEGINNING ? FROM_BEGINNING : CUSTOM}
            buttonText={translate('common.save')}
            footer={
                dateOption === CUSTOM && (
                    <TypedTextsContext value={typedTexts}>
                        <View style={[styles.ph5, styles.pv3]}>
                            <DatePicker
                                label={translate('workspace.companyCards.assignment.date')}
                                value={startDate}
                                maxDate={new Date()}
                                errorText={hasError ? translate('common.error.fieldRequired') : ''}
                                onInputChange={setStartDate}
                            />
                        </View>
                    </TypedTextsContext>
                )
            }
            onChange={setDateOption}
            onNext={save}
            onBackButtonPress={() => Navigation.goBack()}
        />
    );
}

export const TransactionStartDateStepPage = withAssignment(TransactionStartDate);
