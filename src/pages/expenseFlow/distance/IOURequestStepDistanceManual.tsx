import {useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useFocusWithScreen} from '@/components/expenses/entry';
import {Button} from '@/components/kit/buttons/Button';
import {NumberWithSymbolForm, type NumberWithSymbolFormHandle} from '@/components/kit/inputs/NumberWithSymbolForm';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {setMoneyRequestDistance, updateMoneyRequestDistance} from '@/libs/actions/IOU';
import {convertToDistanceInMeters, getRoundedDistance} from '@/libs/model/DistanceRequestUtils';
import {isManualDistanceRequest} from '@/libs/model/TransactionUtils';
import {leaveStep, type StepProps, StepScreen, saveField, withStep} from '../frame';
import {getDistanceButtonKey, goOnFromDistanceStep} from './goOn';
import {useDistanceUnit} from './useDistanceUnit';

function ManualDistanceStep({step}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputRef} = useFocusWithScreen();
    const entry = useRef<NumberWithSymbolFormHandle>(null);
    const [errorText, setErrorText] = useState('');
    const {transaction} = step;
    const unit = useDistanceUnit(step);
    const buttonKey = useComputed(() => getDistanceButtonKey(step), [step]);
    const current = getRoundedDistance(convertToDistanceInMeters(transaction?.comment?.customUnit?.quantity ?? 0, unit), unit);

    const submit = () => {
        const distance = Number(entry.current?.getNumber());
        if (!distance || distance > CONST.IOU.LONGEST_DISTANCE) {
            setErrorText(translate(distance ? 'distance.error.tooLong' : 'distance.error.invalidDistance'));
            return;
        }
        if (distance !== current) {
            saveField(step, {
                draft: (transactionID) => setMoneyRequestDistance(transactionID, distance, unit),
                saved: (expense) => updateMoneyRequestDistance({...expense, distance}),
                splitDraft: {distance},
            });
        }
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
            <ScrollView contentContainerStyle={styles.flexGrow1} keyboardShouldPersistTaps="handled">
                <NumberWithSymbolForm
                    ref={inputRef}
                    numberFormRef={entry}
                    accessibilityLabel={translate('common.distance')}
                    value={current ? String(current) : ''}
                    placeholder="0"
                    symbol={unit}
                    symbolPosition="suffix"
                    isSymbolPressable={false}
                    errorText={errorText}
                    onInputChange={() => setErrorText('')}
                    submitBehavior="submit"
                    onSubmitEditing={submit}
                    footer={<Button success large text={translate(buttonKey)} onPress={submit} />}
                />
            </ScrollView>
        </StepScreen>
    );
}

export const IOURequestStepDistanceManual = withStep(ManualDistanceStep);
