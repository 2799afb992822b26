/*
 * Checks the emails of the directors to be asked: each must be filled in, well formed and
 * different from the taken ones and from each other.
 */
import type {Translate} from '@/languages';
import {getFieldRequiredErrors, isValidEmail} from '@/libs/text/ValidationUtils';
import type {ReimbursementAccountForm} from '@/types/form';

export type EmailInput = 'secondSignerEmail' | 'signerEmail';

/** @param takenEmails of those who have signed already, or are no directors */
export function validateSignerEmails(
    values: Partial<ReimbursementAccountForm>,
    inputIDs: readonly EmailInput[],
    takenEmails: readonly string[],
    translate: Translate,
): Record<string, string> {
    const errors: Record<string, string> = {...getFieldRequiredErrors(values, inputIDs)};
    const taken = takenEmails.map((email) => email.toLowerCase());
    for (const inputID of inputIDs) {
        const email = (values[inputID] ?? '').trim().toLowerCase();
        if (email && !isValidEmail(email)) {
            errors[inputID] = translate('common.error.email');
        } else if (email && taken.includes(email)) {
            errors[inputID] = translate('signerInfoStep.error.sameSigner');
        }
        // Makes a second field with the same email fail against the first. An empty entry does no
        // harm, as empty emails are never compared.
        taken.push(email);
    }
    return errors;
}
