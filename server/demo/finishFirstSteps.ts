/*
 * Marks the guided setup, the tour, a referral banner and the product hints as done for one
 * account, by default the one the records belong to.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Records} from '../records/Records';

/**
 * Taken from the constant, so a hint added there counts as dismissed here too.
 */
const HINTS = Object.values(CONST.PRODUCT_TRAINING_TOOLTIP_NAMES);

/** For people who have been here for a while: nothing is explained to them any more. */
export function finishFirstSteps(records: Records, accountID = records.accountID): void {
    records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true, selfTourViewed: true}, accountID);
    records.setOwn(KORUNDKEYS.NVP_DISMISSED_REFERRAL_BANNERS, {[CONST.REFERRAL_PROGRAM.CONTENT_TYPES.START_CHAT]: true}, accountID);
    records.setOwn(KORUNDKEYS.NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION, true, accountID);
    const entry = {timestamp: getDBTime(0), dismissedMethod: 'click'} as const;
    records.mergeOwn(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING, Object.fromEntries(HINTS.map((name) => [name, entry])), accountID);
}
