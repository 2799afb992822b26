import {CONST} from '@/CONST';
import type {ACHData, Maybe, ValueOf} from '@/types';

const {STATE, STEP} = CONST.BANK_ACCOUNT;

export type USDStep = ValueOf<typeof STEP>;

/** What addresses call the steps of the set-up. */
export const REIMBURSEMENT_ACCOUNT_ROUTE_NAMES = {
    COMPANY: 'company',
    PERSONAL_INFORMATION: 'personal-information',
    BENEFICIAL_OWNERS: 'beneficial-owners',
    CONTRACT: 'contract',
    VALIDATE: 'validate',
    ENABLE: 'enable',
    NEW: 'new',
} as const;

const NAMES: Partial<Record<USDStep, ValueOf<typeof REIMBURSEMENT_ACCOUNT_ROUTE_NAMES>>> = {
    [STEP.REQUESTOR]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.PERSONAL_INFORMATION,
    [STEP.COMPANY]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.COMPANY,
    [STEP.BENEFICIAL_OWNERS]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.BENEFICIAL_OWNERS,
    [STEP.ACH_CONTRACT]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.CONTRACT,
    [STEP.VALIDATION]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.VALIDATE,
    [STEP.ENABLE]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.ENABLE,
};

export const getRouteForCurrentStep = (step: string | undefined): ValueOf<typeof REIMBURSEMENT_ACCOUNT_ROUTE_NAMES> =>
    NAMES[step as USDStep] ?? REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.NEW;

/** @param isNewBankAccount what "new" stands for: the bank, or the country before it */
export function getStepToOpenFromRouteParams(route: {params?: {stepToOpen?: string}}, isNewBankAccount: boolean): USDStep | '' {
    const name = route.params?.stepToOpen;
    if (name === REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.NEW) {
        return isNewBankAccount ? STEP.BANK_ACCOUNT : STEP.COUNTRY;
    }
    return Object.values(STEP).find((step) => name !== undefined && NAMES[step] === name) ?? '';
}

/** Whether a bank knows of the account, and it isn't done yet. */
export function hasInProgressUSDVBBA(achData: Maybe<ACHData>): boolean {
    return !!achData?.bankAccountID && !!achData.state && achData.state !== STATE.OPEN && achData.state !== STATE.LOCKED;
}

export type WayBack =
    | {to: 'step'; step: USDStep; forgets?: 'bankEvent' | 'identityCheck'}
    /** From the identity check to the answers about the person. */
    | {to: 'answers'}
    /** To the choice with which the set-up begins. */
    | {to: 'choice'}
    | {to: 'previousPage'}
    | {to: 'end'};

/** Where the back button of a step leads. */
export function getUSDWayBack(step: USDStep | undefined, achData: Maybe<ACHData>, isIdentityCheckShown: boolean): WayBack {
    switch (step) {
        case STEP.COUNTRY:
            return {to: 'choice'};
        case STEP.BANK_ACCOUNT:
            return {to: 'step', step: STEP.COUNTRY, forgets: 'bankEvent'};
        case STEP.REQUESTOR:
            return isIdentityCheckShown ? {to: 'answers'} : {to: 'step', step: STEP.BANK_ACCOUNT};
        case STEP.COMPANY:
            return {to: 'step', step: STEP.REQUESTOR, forgets: 'identityCheck'};
        case STEP.BENEFICIAL_OWNERS:
            return {to: 'step', step: STEP.COMPANY};
        case STEP.ACH_CONTRACT:
            return {to: 'step', step: STEP.BENEFICIAL_OWNERS};
        case STEP.VALIDATION:
            // Once the deposits are on their way, the answers stand.
            return achData?.state === STATE.VERIFYING || achData?.state === STATE.SETUP ? {to: 'step', step: STEP.ACH_CONTRACT} : {to: 'previousPage'};
        default:
            return {to: 'end'};
    }
}
