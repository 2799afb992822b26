/*
 * Gathers the draft answers, the account's country and its currency into one flat object, which
 * the caller turns into JSON for the request.
 */
import {CONST} from '@/CONST';
import type {Maybe} from '@/types';
import type {EnableGlobalReimbursementsForm} from '@/types/form';

/** What the provider wants to know before it pays people abroad. What is missing is left out. */
export function buildGlobalReimbursementInputs(answers: Maybe<Partial<EnableGlobalReimbursementsForm>>, country: string | undefined, currency: string) {
    // Missing answers stay as undefined properties, which JSON.stringify drops, while a consent of
    // false is kept. With no draft at all, the country, currency and purpose still go out. The one
    // country serves as both source and destination.
    return {
        provideTruthfulInformation: answers?.provideTruthfulInformation,
        agreeToTermsAndConditions: answers?.agreeToTermsAndConditions,
        consentToPrivacyNotice: answers?.consentToPrivacyNotice,
        authorizedToBindClientToAgreement: answers?.authorizedToBindClientToAgreement,
        natureOfBusiness: answers?.natureOfBusiness,
        applicantTypeId: answers?.applicantTypeId,
        tradeVolume: answers?.tradeVolume,
        annualVolume: answers?.annualVolume,
        businessRegistrationIncorporationNumber: answers?.businessRegistrationIncorporationNumber,
        fundSourceCountries: country,
        fundDestinationCountries: country,
        currencyNeeded: currency,
        purposeOfTransactionId: CONST.NON_USD_BANK_ACCOUNT.PURPOSE_OF_TRANSACTION_ID,
    };
}
