/*
 * Lists the mileage rates of a workspace and puts the chosen one on the trip. The current rate is
 * passed to getMileageRates and marked in the list. A choice is written only when it differs from
 * the trip's rate or when that rate's price has changed since, and the page is left in either
 * case. For a draft, price and tax are brought up to date here as well, while a saved expense goes
 * through one update command.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {
    getDraftTransaction,
    rememberDistanceRate,
    saveDraftPrice,
    setMoneyRequestDistanceRate,
    setMoneyRequestTaxAmount,
    setMoneyRequestTaxRate,
    updateMoneyRequestDistanceRate,
} from '@/libs/actions/IOU';
import {tracksTax} from '@/libs/model/ConfirmationUtils';
import {getMileageRates, getRateForDisplay, getTripTax} from '@/libs/model/DistanceRequestUtils';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {getRateID, isDistanceRequest} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {leaveStep, type Step, type StepProps, StepScreen, saveField, withStep} from '../frame';

/**
 * The order matters. The rate is set first, then the price is saved, and only then is the draft
 * read again, so that the tax is worked out from the trip with its new rate.
 */
function setDraftRate({transactionID, policy}: Step, rateID: string): void {
    setMoneyRequestDistanceRate(transactionID, rateID, policy, true);
    saveDraftPrice(transactionID, policy);
    const trip = getDraftTransaction(transactionID);
    // Where tax is not tracked, the tax fields stay untouched. Where it is tracked but no tax
    // results, the amount becomes 0 and the code empty, so nothing from the previous rate stays
    // behind.
    if (trip && tracksTax(policy, trip)) {
        const tax = getTripTax(policy, trip);
        setMoneyRequestTaxAmount(transactionID, tax?.taxAmount ?? 0);
        setMoneyRequestTaxRate(transactionID, tax?.taxCode ?? '');
    }
}

function DistanceRateStep({step}: StepProps) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {policy, transaction, place, transactionID, reportID} = step;
    // Only a new trip can wait for its rate: the page of the rate leads back to the confirmation.
    const canAddRate = place === 'draft' && step.action === CONST.IOU.ACTION.CREATE && isPolicyAdmin(policy);
    const currentRateID = getRateID(transaction);
    const rows = useComputed(
        () =>
            Object.entries(getMileageRates(policy, false, currentRateID))
                .map(([rateID, {name, unit, rate, currency, enabled}]) => {
                    // The price stands in for a missing name. In that case the second line gets
                    // the empty name, so the price is not shown twice. A rate is disabled only
                    // when enabled is exactly false; a missing value leaves it open to choice.
                    const price = getRateForDisplay(unit, rate, currency, translate);
                    return {
                        keyForList: rateID,
                        text: name || price,
                        alternateText: name && price,
                        isSelected: rateID === currentRateID,
                        isDisabled: enabled === false,
                    };
                })
                .sort((first, second) => localeCompare(first.text, second.text)),
        [policy, currentRateID, translate, localeCompare],
    );

    const selectDistanceRate = (rateID: string) => {
        // The workspace may have changed the price since. Chosen again, the rate is taken as it is now.
        const paidRate = transaction?.comment?.customUnit?.rate;
        // A trip paid at 60 whose rate now costs 70 is outdated, and choosing the same rate again
        // updates it. At 70 against 70 nothing is written. A trip without a stored price does not
        // count as outdated.
        const isOutdated = !!paidRate && paidRate !== getMileageRates(policy, true)[rateID]?.rate;
        if (rateID !== currentRateID || isOutdated) {
            // Remembered per workspace for the next trip, whichever kind of step this is.
            rememberDistanceRate(policy, rateID);
            saveField(step, {
                // The draft needs the whole of setDraftRate, since a new rate ID alone would leave
                // price and tax as they were.
                draft: () => setDraftRate(step, rateID),
                saved: (expense) => updateMoneyRequestDistanceRate({...expense, rateID}),
                splitDraft: {customUnitRateID: rateID},
            });
        }
        leaveStep(step);
    };

    return (
        <StepScreen
            step={step}
            headerTitle={translate('common.rate')}
            testID="IOURequestStepDistanceRate"
            shouldShowNotFoundPage={rows.length === 0 || !isDistanceRequest(transaction)}
        >
            <Text style={[styles.ph5, styles.mb4, styles.textSupporting]}>{translate('distance.chooseARate')}</Text>
            <SelectionList
                data={rows}
                ListItem={RadioListItem}
                onSelectRow={({keyForList}) => selectDistanceRate(keyForList)}
                initiallyFocusedItemKey={currentRateID}
                shouldSingleExecuteRowSelect
                footerContent={
                    canAddRate && policy ? (
                        <Button
                            large
                            text={translate('workspace.distanceRates.addRate')}
                            onPress={() => Navigation.navigate(ROUTES.WORKSPACE_CREATE_DISTANCE_RATE.getRoute(policy.id, transactionID, reportID))}
                        />
                    ) : undefined
                }
            />
        </StepScreen>
    );
}

export const IOURequestStepDistanceRate = withStep(DistanceRateStep);
