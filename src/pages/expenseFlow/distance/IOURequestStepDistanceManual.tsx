/*
 * Lets the user type the distance of a trip as a number in the unit of the step. The stored
 * quantity is converted to that unit and rounded for the field, and the typed number is checked on
 * submit. A changed number is saved through saveField, which has a separate way for a draft, a
 * saved expense and the row of a split. Then a draft goes on to its next step and the others leave
 * the page.
 */
import {useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useFocusWithScreen} from '@/components/expenses/entry';
import {Button} from '@/components/kit/buttons/Button';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import {NumberWithSymbolForm, type NumberWithSymbolFormHandle} from '@/components/kit/inputs/NumberWithSymbolForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useFollowedState} from '@/hooks/react/useFollowedState';
import {useComputed} from '@/hooks/store/useComputed';
import {setMoneyRequestDistance, updateMoneyRequestDistance} from '@/libs/actions/IOU';
import {convertToDistanceInMeters, getRoundedDistance} from '@/libs/model/DistanceRequestUtils';
import {isManualDistanceRequest} from '@/libs/model/TransactionUtils';
import {leaveStep, type StepProps, StepScreen, saveField, withStep} from '../frame';
import {getDistanceButtonKey, goOnFromDistanceStep} from './goOn';
import {useDistanceUnit} from './useDistanceUnit';

function ManualDistanceStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {inputRef} = useFocusWithScreen();
    const entry = useRef<NumberWithSymbolFormHandle>(null);
    const [errorText, setErrorText] = useState('');
    const {transaction} = step;
    const unit = useDistanceUnit(step);
    const buttonKey = useComputed(() => getDistanceButtonKey(step), [step]);
    const {quantity, distanceUnit} = transaction?.comment?.customUnit ?? {};
    // The quantity may be stored in another unit than the one shown, so it goes through metres
    // first. Without a unit of its own it is taken to be in the shown one.
    const current = getRoundedDistance(convertToDistanceInMeters(quantity ?? 0, distanceUnit ?? unit), unit);

    // A distance of 0 becomes an empty field, so the placeholder is seen and the user has no 0 to
    // delete.
    const [shown, setShown] = useFollowedState(current ? String(current) : '');

    const submit = () => {
        // The number form looks for its own faults first, and nothing is read or saved while it
        // finds one.
        if (entry.current?.findFault()) {
            return;
        }
        const distance = Number(entry.current?.getNumber());
        // An empty entry gives 0 and a missing form gives NaN, and both count as an invalid
        // distance. A number above LONGEST_DISTANCE is too long, while exactly that number is
        // accepted.
        if (!distance || distance > CONST.IOU.LONGEST_DISTANCE) {
            setErrorText(translate(distance ? 'distance.error.tooLong' : 'distance.error.invalidDistance'));
            return;
        }
        // The comparison is with the rounded number in the field. An untouched entry therefore
        // saves nothing, and the stored quantity is not replaced by its rounded form.
        if (distance !== current) {
            saveField(step, {
                draft: (transactionID) => setMoneyRequestDistance(transactionID, distance, unit),
                saved: (expense) => updateMoneyRequestDistance({...expense, distance}),
                splitDraft: {distance},
            });
        }
        // Reached with or without a change, so pressing the button on an unchanged distance still
        // moves the user along.
        if (step.place === 'draft') {
            goOnFromDistanceStep(step);
        } else {
            leaveStep(step);
        }
    };

    return (
        <StepScreen
            step={step}
            headerTitle={translate('common.distance')}
            testID="IOURequestStepDistanceManual"
            shouldShowNotFoundPage={!isManualDistanceRequest(transaction)}
        >
            <FormScrollView>
                <NumberWithSymbolForm
                    ref={inputRef}
                    numberFormRef={entry}
                    accessibilityLabel={translate('common.distance')}
                    value={shown}
                    placeholder="0"
                    symbol={unit}
                    symbolPosition="suffix"
                    isSymbolPressable={false}
                    errorText={errorText}
                    onInputChange={(text) => {
                        setShown(text);
                        // The message belonged to the earlier entry, so typing takes it away until
                        // the next submit.
                        setErrorText('');
                    }}
                    submitBehavior="submit"
                    onSubmitEditing={submit}
                    footer={<Button success large text={translate(buttonKey)} onPress={submit} />}
                />
            </FormScrollView>
        </StepScreen>
    );
}

export const IOURequestStepDistanceManual = withStep(ManualDistanceStep);
