/*
 * Records the holder's answer to a fraud alert on the report action that asked, before the server
 * confirms it, and takes the answer back with an error if it is refused.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';

const {COLLECTION} = KORUNDKEYS;
const {FRAUD, RECOGNIZED} = CONST.CARD_FRAUD_ALERT_RESOLUTION;

/** Answers the question whether a charge was the holder's own. */
export function resolveFraudAlert(cardID: number | undefined, isFraud: boolean, reportID: string | undefined, reportActionID: string | undefined): void {
    // A card ID of 0 counts as missing too. Nothing is stored or sent in that case, only logged.
    if (!reportID || !reportActionID || !cardID) {
        Log.hmmm('[resolveFraudAlert] Missing required parameters');
        return;
    }
    const change = (value: object) => [mergeUpdate(memberKey(COLLECTION.REPORT_ACTIONS, reportID), {[reportActionID]: value})];
    const errors = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
    // An answer of `true` stores `FRAUD`, `false` stores `RECOGNIZED`. A refusal sets the
    // resolution to `null`, so the question is open again beside the error.
    write(
        WRITE_COMMANDS.RESOLVE_FRAUD_ALERT,
        {cardID, isFraud},
        {
            optimisticData: change({
                originalMessage: {resolution: isFraud ? FRAUD : RECOGNIZED},
                pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE,
                errors: null,
            }),
            successData: change({pendingAction: null}),
            failureData: change({originalMessage: {resolution: null}, pendingAction: null, errors}),
        },
    );
}
