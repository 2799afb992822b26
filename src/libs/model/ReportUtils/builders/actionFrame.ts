import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {rand64} from '@/common/NumberUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {Message, ReportAction} from '@/types';
import {getCurrentUserAvatar, getCurrentUserDisplayNameOrEmail} from '../relations/people';

/** The name of an action's author, in the form of the action's `person`. */
export function buildPerson(text: string = getCurrentUserDisplayNameOrEmail()): Message[] {
    return [{style: 'strong', text, type: CONST.REPORT.MESSAGE.TYPE.TEXT}];
}

/** What every action has that the user adds before the server knows of it. The server keeps its ID. */
export function buildActionFrame(created: string = getDBTime(), reportActionID: string = rand64()) {
    return {
        reportActionID,
        actorAccountID: getCurrentUserAccountID(),
        person: buildPerson(),
        avatar: getCurrentUserAvatar(),
        created,
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
        shouldShow: true,
    } satisfies Partial<ReportAction>;
}
