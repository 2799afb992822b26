import {CONST} from '@/CONST';
import {needsTwoSigners} from '@/libs/model/BankAccountUtils';
import type {ValueOf} from '@/types';

const {SUBSTEP} = CONST.NON_USD_BANK_ACCOUNT.SIGNER_INFO_STEP;
const {IS_DIRECTOR, ENTER_EMAIL, SIGNER_DETAILS_FORM, HANG_TIGHT, ARE_YOU_DIRECTOR} = SUBSTEP;

export type SignerSubStep = ValueOf<typeof SUBSTEP>;
type Stored = string | undefined;

/** Whether a signature is that of another director than the person at the keyboard. */
export const isOfAnother = (fullName: Stored, email: Stored, ownEmail: string): boolean =>
    !!fullName && email !== undefined && email.toLowerCase() !== ownEmail.toLowerCase();

/** Where the step begins. An empty text counts as an answer. */
export function getInitialSubStepForSignerInfoStep(
    signerEmail: Stored,
    signerFullName: Stored,
    secondSignerEmail: Stored,
    currency: string | undefined,
    ownEmail = '',
): SignerSubStep {
    if (needsTwoSigners(currency)) {
        // One has signed, and nobody has named the other yet. That may be whoever is here now.
        if (signerFullName && secondSignerEmail === undefined) {
            return isOfAnother(signerFullName, signerEmail, ownEmail) ? IS_DIRECTOR : ENTER_EMAIL;
        }
        return signerEmail !== undefined || secondSignerEmail !== undefined ? HANG_TIGHT : IS_DIRECTOR;
    }
    return signerEmail === undefined || signerFullName !== undefined ? IS_DIRECTOR : HANG_TIGHT;
}

/** Where the details of the person at the keyboard lead once they are saved. Nothing ends the step. */
export function getSubStepAfterSaving(currency: string | undefined, hasOtherSigned: boolean, isOtherAsked: boolean): SignerSubStep | undefined {
    if (!needsTwoSigners(currency) || hasOtherSigned) {
        return undefined;
    }
    return isOtherAsked ? HANG_TIGHT : ENTER_EMAIL;
}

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
