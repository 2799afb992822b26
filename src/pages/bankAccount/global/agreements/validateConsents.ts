/*
 * Turns the consents that are missing into form errors. The check goes by consent, while the
 * result is keyed by the form's own input names, which inputIDs supplies.
 */
import type {FormInputErrors} from '@/components/kit/forms/Form';
import type {PlainTranslationKey, Translate} from '@/languages';
import {isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import type {Consent} from './consents';

const ERRORS: ReadonlyArray<readonly [Consent, PlainTranslationKey]> = [
    ['authorizedToBindClientToAgreement', 'agreementsStep.error.authorized'],
    ['provideTruthfulInformation', 'agreementsStep.error.certify'],
    ['agreeToTermsAndConditions', 'common.error.acceptTerms'],
    ['consentToPrivacyNotice', 'agreementsStep.error.consent'],
];

/** Each box that isn't ticked says what it is for. */
export function validateConsents<Values extends object>(values: Values, inputIDs: Record<Consent, keyof Values & string>, translate: Translate) {
    // A box that was never touched has no value and counts as missing, like one that was unticked.
    // With all four ticked the result is an empty object.
    const missing = ERRORS.filter(([consent]) => !isRequiredFulfilled(values[inputIDs[consent]]));
    return Object.fromEntries(missing.map(([consent, error]) => [inputIDs[consent], translate(error)])) as FormInputErrors<Values>;
}
