export type Consent = 'agreeToTermsAndConditions' | 'authorizedToBindClientToAgreement' | 'consentToPrivacyNotice' | 'provideTruthfulInformation';

/** In the order in which they are sent. */
export const CONSENTS = [
    'provideTruthfulInformation',
    'agreeToTermsAndConditions',
    'consentToPrivacyNotice',
    'authorizedToBindClientToAgreement',
] as const satisfies readonly Consent[];

/** The forms call each consent by its own name. */
export const CONSENT_INPUTS = Object.fromEntries(CONSENTS.map((consent) => [consent, consent])) as {[Name in Consent]: Name};
