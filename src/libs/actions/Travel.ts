import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ApiResponse} from '@/types';

const {NVP_TRAVEL_SETTINGS, TRAVEL_PROVISIONING} = KORUNDKEYS;

/** Accepts the booking site's terms for a company, which lets the server set it up there. */
export function acceptSpotnanaTerms(domain: string, policyID: string): Promise<ApiResponse> {
    const hadAcceptedTerms = Korund.get(NVP_TRAVEL_SETTINGS)?.hasAcceptedTerms ?? null;
    return makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.ACCEPT_SPOTNANA_TERMS,
        {domain, policyID},
        {
            optimisticData: [
                mergeUpdate(NVP_TRAVEL_SETTINGS, {hasAcceptedTerms: true}),
                mergeUpdate(TRAVEL_PROVISIONING, {isLoading: true, errors: null, error: null}),
            ],
            successData: [
                mergeUpdate(TRAVEL_PROVISIONING, {isLoading: false}),
                mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {travelSettings: {hasAcceptedTerms: true}}),
            ],
            failureData: [
                mergeUpdate(TRAVEL_PROVISIONING, {isLoading: false, errors: getMicroSecondKorundErrorWithTranslationKey('travel.errorMessage')}),
                // Otherwise the next press would lead to the booking site, and never again to the terms.
                mergeUpdate(NVP_TRAVEL_SETTINGS, {hasAcceptedTerms: hadAcceptedTerms}),
            ],
        },
    );
}

/** Tells our people that somebody wants to book travel. After a refusal it can be asked again. */
export function requestTravelAccess(): void {
    write(
        WRITE_COMMANDS.TRAVEL_SIGNUP_REQUEST,
        {},
        {
            optimisticData: [mergeUpdate(NVP_TRAVEL_SETTINGS, {lastTravelSignupRequestTime: Date.now(), errors: null})],
            failureData: [
                mergeUpdate(NVP_TRAVEL_SETTINGS, {
                    lastTravelSignupRequestTime: null,
                    errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage'),
                }),
            ],
        },
    );
}

export function cleanupTravelProvisioningSession(): void {
    Korund.merge(TRAVEL_PROVISIONING, null);
}

/** Where booking goes on once the account is confirmed; without a route nowhere. */
export function setTravelProvisioningNextStep(nextStepRoute?: string): void {
    Korund.merge(TRAVEL_PROVISIONING, {nextStepRoute: nextStepRoute ?? null});
}
