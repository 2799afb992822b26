/*
 * Asks for the destination of a per diem expense and saves the chosen rate. When the page opens it
 * fetches the workspace's rates and, where needed, has the per diem unit put into the draft. A
 * press settles the participants first, then saves the destination, and then returns to backTo or
 * goes on to the time step.
 */
import {useEffect} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {fetchPerDiemRates} from '@/libs/actions/Policy/rules/perDiemRates';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {getRateID} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {leaveStep, type StepProps, StepScreen, takeParticipantsFromReport, withStep} from '../frame';
import {DestinationPicker} from './DestinationPicker';
import type {DestinationRow} from './destinationSections';
import {NoPerDiemRates} from './NoPerDiemRates';
import {enterWorkspace, saveDestination, takePerDiemUnit} from './perDiemDraft';

type DestinationStepProps = StepProps & {
    /** The workspace of a draft that has none yet. */
    explicitPolicy?: Policy;
};

export function DestinationStep({step, explicitPolicy}: DestinationStepProps) {
    const {translate} = useLocalize();
    const {action, iouType, transaction, transactionID} = step;
    const policy = explicitPolicy ?? step.policy;
    const unit = getPerDiemCustomUnit(policy);
    useEffect(() => fetchPerDiemRates(policy?.id), [policy?.id]);
    // Comparing the IDs keeps a draft that already has this unit from being written again. A draft
    // with a category is left alone.
    const needsUnit = step.place === 'draft' && !!unit && transaction?.comment?.customUnit?.customUnitID !== unit.customUnitID && !transaction?.category;
    useEffect(() => {
        if (needsUnit) {
            takePerDiemUnit(transactionID, policy);
        }
    }, [needsUnit, policy, transactionID]);

    const choose = (customUnitID: string, row: DestinationRow) => {
        // Only a draft without a workspace enters one here. If that gives no chat and the draft
        // has no participants, they are taken from the report instead.
        const chat = explicitPolicy && enterWorkspace(step, explicitPolicy);
        if (!chat && !transaction?.participants?.length) {
            takeParticipantsFromReport(step);
        }
        saveDestination(step, customUnitID, row);
        if (step.backTo) {
            leaveStep(step);
        } else {
            // The chat just entered goes before the report in the route, which the draft may have
            // had before its workspace was known.
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_TIME.getRoute(action, iouType, transactionID, chat?.reportID ?? step.reportID));
        }
    };

    return (
        <StepScreen step={step} headerTitle={translate('confirmation.destination')} shouldShowNotFoundPage={step.isEditing} testID="IOURequestStepDestination">
            {policy && unit && Object.keys(unit.rates ?? {}).length > 0 ? (
                <DestinationPicker policyID={policy.id} selectedDestination={getRateID(transaction)} onSubmit={(row) => choose(unit.customUnitID, row)} />
            ) : (
                <NoPerDiemRates />
            )}
        </StepScreen>
    );
}

export const IOURequestStepDestination = withStep(DestinationStep);
