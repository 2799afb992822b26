import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';

/** Tells our people that somebody wants to book travel. */
export function requestTravelAccess(): void {
    write(WRITE_COMMANDS.TRAVEL_SIGNUP_REQUEST, {}, {optimisticData: [mergeUpdate(KORUNDKEYS.NVP_TRAVEL_SETTINGS, {lastTravelSignupRequestTime: Date.now()})]});
}

/** Where booking goes on once the account is confirmed; without a route nowhere. */
export function setTravelProvisioningNextStep(nextStepRoute?: string): void {
    Korund.merge(KORUNDKEYS.TRAVEL_PROVISIONING, {nextStepRoute: nextStepRoute ?? null});
}
