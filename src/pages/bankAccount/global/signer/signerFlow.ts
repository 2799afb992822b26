import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

const {SUBSTEP} = CONST.NON_USD_BANK_ACCOUNT.SIGNER_INFO_STEP;
const {IS_DIRECTOR, ENTER_EMAIL, SIGNER_DETAILS_FORM, HANG_TIGHT, ARE_YOU_DIRECTOR} = SUBSTEP;

export type SignerSubStep = ValueOf<typeof SUBSTEP>;
type Stored = string | undefined;

/** For accounts in Australian dollars two directors sign. */
export const needsTwoSigners = (currency: string | undefined): boolean => currency === CONST.CURRENCY.AUD;

/** Where the step begins. An empty text counts as an answer. */
export function getInitialSubStepForSignerInfoStep(
    signerEmail: Stored,
    signerFullName: Stored,
    secondSignerEmail: Stored,
    currency: string | undefined,
): SignerSubStep {
    if (needsTwoSigners(currency)) {
        // One has signed, and nobody has named the other yet.
        if (signerFullName && secondSignerEmail === undefined) {
            return ENTER_EMAIL;
        }
        return signerEmail !== undefined || secondSignerEmail !== undefined ? HANG_TIGHT : IS_DIRECTOR;
    }
    return signerEmail === undefined || signerFullName !== undefined ? IS_DIRECTOR : HANG_TIGHT;
}

/** Where the details of the person at the keyboard lead once they are saved. Nothing ends the step. */
export const getSubStepAfterSaving = (currency: string | undefined): SignerSubStep | undefined => (needsTwoSigners(currency) ? ENTER_EMAIL : undefined);

/** Back from a question, or from the first detail. Nothing leaves the step, `page` the whole set-up. */
export function getWayBackInSigner(subStep: SignerSubStep, isUserDirector: boolean): SignerSubStep | 'page' | undefined {
    switch (subStep) {
        case IS_DIRECTOR:
            return undefined;
        case ENTER_EMAIL:
            return isUserDirector ? SIGNER_DETAILS_FORM : IS_DIRECTOR;
        case HANG_TIGHT:
            return 'page';
        case ARE_YOU_DIRECTOR:
            return SIGNER_DETAILS_FORM;
        default:
            return IS_DIRECTOR;
    }
}
