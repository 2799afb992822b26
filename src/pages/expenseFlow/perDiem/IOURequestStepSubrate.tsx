/*
 * Edits one subrate line of a per diem expense, that is, which subrate and how many of it. The
 * page index picks the line: an index equal to the number of lines adds a new one, a lower one
 * changes the line there. Validation and submitting read the form under field names that carry the
 * index, and both rely on the same list of offered subrates. Saving returns to backTo or goes on
 * to the confirmation page.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {ValuePicker} from '@/components/kit/pickers/ValuePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {addSubrate, removeSubrate, updateSubrate} from '@/libs/actions/IOU';
import {countTripDays} from '@/libs/model/ConfirmationUtils';
import {getPerDiemRateCustomUnitRate} from '@/libs/model/PolicyUtils';
import {getRateID} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {ROUTES} from '@/ROUTES';
import {type MoneyRequestSubrateForm, MoneyRequestSubrateFormInputIDs} from '@/types/form';
import {leaveStep, type StepProps, StepScreen, withStep} from '../frame';
import {NoPerDiemRates} from './NoPerDiemRates';
import {getQuantityErrorKey, readQuantity} from './quantity';

function SubrateStep({step}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {singleExecution} = useSingleExecution();
    const {action, iouType, reportID, transaction, transactionID} = step;
    const index = Number(step.pageIndex ?? 0);
    const [subrateID, quantityID] = [`${MoneyRequestSubrateFormInputIDs.SUBRATE}${index}`, `${MoneyRequestSubrateFormInputIDs.QUANTITY}${index}`];
    const lines = transaction?.comment?.customUnit?.subRates ?? [];
    // The page keeps its looks while it leaves
    const [line] = useState(lines[index]);
    const tripDays = countTripDays(transaction);
    // A trip of 5 days with lines of 2 and 1 leaves 2, which a new line proposes as its quantity.
    // At 0 or below the field starts empty.
    const daysLeft = tripDays - lines.reduce((sum, {quantity}) => sum + quantity, 0);
    const [quantity] = useState(line?.quantity ?? (daysLeft > 0 ? daysLeft : ''));
    const destination = getPerDiemRateCustomUnitRate(step.policy, getRateID(transaction));
    // Leaves out subrates that other lines use, so that none appears twice. With lines A and B,
    // editing the first offers A but not B.
    const offered = (destination?.subRates ?? []).filter(({id}) => id === line?.id || !lines.some((other, place) => place !== index && other.id === id));

    const validate = (values: MoneyRequestSubrateForm) => {
        const quantityKey = getQuantityErrorKey(values[quantityID] ?? '');
        // Spreading false adds nothing, so a valid form gives an empty object. A stored value that
        // is no longer offered counts as not filled in.
        return {
            ...(!offered.some(({id}) => id === values[subrateID]) && {[subrateID]: translate('common.error.fieldRequired')}),
            ...(quantityKey && {[quantityID]: translate(quantityKey)}),
        };
    };
    // A second press while the first is still running would otherwise add the line twice.
    const submit = singleExecution((values: MoneyRequestSubrateForm) => {
        // The defaults are there for the types; validate has already refused an ID that is not
        // offered.
        const {id = '', name = '', rate = 0} = offered.find((subrate) => subrate.id === values[subrateID]) ?? {};
        // With two lines, index 2 adds a third, while 0 and 1 replace what is there.
        (index === lines.length ? addSubrate : updateSubrate)(transaction, index, readQuantity(values[quantityID] ?? ''), id, name, rate);
        if (step.backTo) {
            leaveStep(step);
        } else {
            // The first receiver's chat goes first, because the report in the route may be older
            // than the choice of the workspace. The draft's own report comes next.
            const placeID = transaction?.participants?.[0]?.reportID ?? transaction?.reportID ?? reportID;
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, placeID));
        }
    });
    // The form shows the line held in state, so it does not jump to the following line between the
    // removal and the closing of the page.
    const remove = singleExecution(() => {
        removeSubrate(transaction, index);
        leaveStep(step);
    });

    // Rates are shown in the currency of the destination. The remove button needs both a line that
    // exists and a backTo, so it does not appear while a new line is being added.
    const renderForm = () => (
        <EditForm
            formID={KORUNDKEYS.FORMS.MONEY_REQUEST_SUBRATE_FORM}
            validate={validate}
            onSubmit={submit}
            submitButtonText={translate(step.backTo ? 'common.save' : 'common.next')}
        >
            <View style={[styles.mhn5, styles.mb3]}>
                <InputWrapper
                    InputComponent={ValuePicker}
                    inputID={subrateID}
                    label={translate('common.subrate')}
                    defaultValue={line?.id}
                    items={offered.map(({id, name, rate}) => ({value: id, label: name, description: convertToDisplayString(rate, destination?.currency)}))}
                />
            </View>
            <InputWrapper
                InputComponent={TextInput}
                inputID={quantityID}
                label={translate('perDiemSteps.quantity')}
                defaultValue={String(quantity)}
                hint={tripDays > 0 ? translate('perDiemSteps.tripDays', {count: tripDays}) : ''}
                inputMode={CONST.INPUT_MODE.NUMERIC}
                maxLength={CONST.IOU.AMOUNT_MAX_LENGTH}
            />
            {!!line && !!step.backTo && <Button text={translate('perDiemSteps.removeSubrate')} style={[styles.alignSelfStart, styles.mt5]} onPress={remove} />}
        </EditForm>
    );

    // Without a backTo, going back leads to the time step, and if the destination has no subrates
    // a notice takes the place of the form.
    return (
        <StepScreen
            step={step}
            headerTitle={translate('common.subrate')}
            onBackButtonPress={() => Navigation.goBack(step.backTo || ROUTES.MONEY_REQUEST_STEP_TIME.getRoute(action, iouType, transactionID, reportID))}
            shouldShowNotFoundPage={step.isEditing}
            testID="IOURequestStepSubrate"
        >
            {destination?.subRates?.length ? renderForm() : <NoPerDiemRates />}
        </StepScreen>
    );
}

export const IOURequestStepSubrate = withStep(SubrateStep);
