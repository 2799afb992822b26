/*
 * Moves through the dollar set-up and mirrors the shown step in the page's address. useUSDFlow
 * keeps one local step that opens or closes the flow, and lets the stored record override which
 * step that is. Its moves write to both places. useStepInAddress then compares the step's route
 * name with the address and, where they differ, tidies up after the last step before it sets the
 * new name.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {
    clearOnfidoToken,
    clearPlaid,
    goToWithdrawalAccountSetupStep,
    hideBankAccountErrors,
    setBankAccountFormValidationErrors,
    setBankAccountSubStep,
    setPlaidEvent,
    updateReimbursementAccountDraft,
} from '@/libs/actions/BankAccounts';
import {getRouteForCurrentStep, getUSDWayBack, type USDStep} from '@/libs/model/BankAccountUtils';
import {Navigation} from '@/libs/Navigation';
import {getBankAccountFields, getFieldsForStep} from '../form/values';
import type {SetUpType} from './BankAccountSetupChoice';

const {STEP} = CONST.BANK_ACCOUNT;

/** The way through the set-up in US dollars. The record says which step comes next; this only knows whether one is shown. */
export function useUSDFlow(backTo: string | undefined) {
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [onfidoToken] = useKorund(KORUNDKEYS.ONFIDO_TOKEN);
    const [openedAt, setUSDBankAccountStep] = useState<USDStep | null>(null);
    const achData = record?.achData;
    // Closed stays null whatever the record says. Opened at COUNTRY with REQUESTOR in the record
    // gives REQUESTOR; with no step in the record it gives COUNTRY.
    const step = openedAt && (achData?.currentStep ?? openedAt);
    const shouldShowOnfido = !!onfidoToken && !achData?.isOnfidoSetupComplete;

    // Both calls are needed: the record's step outranks the local one, and the local one opens the
    // flow.
    const goTo = (next: USDStep) => {
        goToWithdrawalAccountSetupStep(next);
        setUSDBankAccountStep(next);
    };

    return {
        step,
        shouldShowOnfido,
        setUSDBankAccountStep,
        begin: (type: SetUpType) => {
            if (type === CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID) {
                // Another bank may be meant this time.
                clearPlaid();
            }
            setBankAccountFormValidationErrors({});
            hideBankAccountErrors();
            setBankAccountSubStep(type);
            goTo(STEP.COUNTRY);
        },
        // A record without a step resumes at the bank account, not at the country as a new start
        // does.
        resume: () => goTo(achData?.currentStep ?? STEP.BANK_ACCOUNT),
        goBack: () => {
            const way = getUSDWayBack(step ?? undefined, achData, shouldShowOnfido);
            // What a step back forgets is cleared before the move. For 'answers' no move follows
            // below: without a token, shouldShowOnfido is false and the same step shows its
            // answers.
            if (way.to === 'answers' || (way.to === 'step' && way.forgets === 'identityCheck')) {
                clearOnfidoToken();
            }
            if (way.to === 'step' && way.forgets === 'bankEvent') {
                setPlaidEvent(null);
            }
            if (way.to === 'step') {
                goTo(way.step);
            } else if (way.to === 'choice') {
                // Closes the flow and drops the chosen type, so the choice is open again.
                setUSDBankAccountStep(null);
                setBankAccountSubStep(null);
            } else if (way.to === 'previousPage') {
                Navigation.goBack(backTo);
            } else if (way.to === 'end') {
                Navigation.dismissModal();
            }
        },
    };
}

/** Lets the address tell which step is shown, and keeps what the server has taken of the last one. @param step nothing before the first one */
export function useStepInAddress(step: USDStep | null, stepToOpen: string | undefined, isReady: boolean): void {
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const isFocused = useIsScreenFocused();
    const name = getRouteForCurrentStep(step ?? undefined);

    // Reads the latest record without making the effect run on each change of it.
    const follow = useEffectEvent(() => {
        if (record?.draftStep) {
            updateReimbursementAccountDraft(getBankAccountFields(getFieldsForStep(record.draftStep), record.achData));
        }
        // With no step in the address yet, errors stay visible; they are hidden only when one
        // named step gives way to another.
        if (stepToOpen && (record?.error || !isEmptyObject(record?.errors))) {
            hideBankAccountErrors();
        }
        Navigation.setParams({stepToOpen: name});
    });
    // Setting the name makes both sides equal, which ends the cycle.
    useEffect(() => {
        if (isReady && isFocused && name !== stepToOpen) {
            follow();
        }
    }, [isReady, isFocused, name, stepToOpen]);
}
