import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getSession} from '@/libs/records/SessionUtils';
import {takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {PersonalDetails} from '@/types';

/**
 * Takes down the emoji and text with which the user tells others what they are doing. The app does it by itself too, when their time is over, so
 * this comes with the first screen and does without the builders of settings.
 */
export function clearCustomStatus(): void {
    const accountID = getSession()?.accountID;
    if (!accountID) {
        return;
    }
    const change = (details: MergeInput<PersonalDetails>) => mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: details});
    const lists = takenBack(
        [change({status: null, pendingFields: {status: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}, errorFields: {status: null}})],
        [change({pendingFields: {status: null}})],
    );
    const refused = change({errorFields: {status: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}});
    write(WRITE_COMMANDS.CLEAR_STATUS, null, {...lists, failureData: [...lists.failureData, refused]});
}
