/*
 * Toggles emoji reactions on actions and the pin on chats, changing the device at once and sending
 * the write along. `toggleEmojiReaction` finds the report that holds the action, settles emoji and
 * skin tone, then hands over to the adding or the removing function. Reactions are stored by
 * action ID, then emoji name, then account ID, so a merge for one user leaves the others alone.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {getOriginalReportID} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {buildFailureData} from '@/libs/records/buildFailureData';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {type Emoji, findEmojiByCode, hasAccountIDEmojiReacted} from '@/libs/text/EmojiUtils';
import type {Maybe, ReportAction, ReportActionReactions} from '@/types';
import {mergeReportUpdate, withAllActionsOf} from './actionUpdates';

const getKey = (reportActionID: string) => memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS_REACTIONS, reportActionID);

function addEmojiReaction(reportID: string, reportActionID: string, name: string, skinTone: number, before: ReportActionReactions): void {
    const key = getKey(reportActionID);
    // One time serves the request and the local record, so both date the reaction alike.
    const createdAt = getDBTime();
    const change = {
        [name]: {createdAt, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD, users: {[getCurrentUserAccountID()]: {skinTones: {[skinTone]: createdAt}}}},
    };
    // `before` and `change` together let the failure data undo the reaction. Success just lifts
    // the pending mark.
    write(
        WRITE_COMMANDS.ADD_EMOJI_REACTION,
        {reportID, skinTone, emojiCode: name, reportActionID, createdAt},
        {
            optimisticData: [mergeUpdate(key, change)],
            successData: [mergeUpdate(key, {[name]: {pendingAction: null}})],
            failureData: buildFailureData(key, before, change),
        },
    );
}

function removeEmojiReaction(reportID: string, reportActionID: string, name: string): void {
    // Null takes out the user's whole entry under this emoji, with every skin tone in it.
    const optimisticData = [mergeUpdate(getKey(reportActionID), {[name]: {users: {[getCurrentUserAccountID()]: null}}})];
    write(WRITE_COMMANDS.REMOVE_EMOJI_REACTION, {reportID, reportActionID, emojiCode: name}, {optimisticData});
}

/**
 * Adds the user's reaction to an action, or takes it away when it is there.
 *
 * @param ignoreSkinToneOnCompare the same emoji in any tone counts as there
 */
export function toggleEmojiReaction(
    reportID: string | undefined,
    reportAction: ReportAction,
    chosen: Emoji | {code: string},
    existingReactions: Maybe<ReportActionReactions>,
    chosenSkinTone: number = CONST.EMOJI_DEFAULT_SKIN_TONE,
    ignoreSkinToneOnCompare = false,
): void {
    // An action can be shown in a report other than the one that stores it, as with a thread's
    // first message. From here on the lookups and writes use the storing report.
    const originalReportID = getOriginalReportID(reportID, reportAction);
    // The menus offer a few emoji before the tables have come.
    const emoji = findEmojiByCode(chosen.code) ?? ('name' in chosen ? chosen : undefined);
    if (!originalReportID || !emoji) {
        return;
    }
    const {reportActionID} = reportAction;
    withAllActionsOf(originalReportID, () => {
        // The lookup waits for `withAllActionsOf`, since the action may not be at hand before. If
        // it still isn't found, nothing is sent.
        if (!getReportAction(originalReportID, reportActionID)) {
            return;
        }
        // An emoji without `types` has no tones, so a chosen tone is replaced by the default.
        // Otherwise the same emoji could be stored under several tones.
        const skinTone = emoji.types ? chosenSkinTone : CONST.EMOJI_DEFAULT_SKIN_TONE;
        const users = existingReactions?.[emoji.name]?.users;
        // Suppose the user has reacted in tone 2 and now picks tone 4. Normally that adds tone 4
        // beside it; with `ignoreSkinToneOnCompare` the tone is passed as undefined, the reaction
        // counts as there and is removed.
        if (users && hasAccountIDEmojiReacted(getCurrentUserAccountID(), users, ignoreSkinToneOnCompare ? undefined : skinTone)) {
            removeEmojiReaction(originalReportID, reportActionID, emoji.name);
        } else {
            // Without existing reactions the toggle adds, and an empty object stands for the state
            // before.
            addEmojiReaction(originalReportID, reportActionID, emoji.name, skinTone, existingReactions ?? {});
        }
    });
}

/** Pins a chat to the top of the inbox, or takes the pin away. */
export function togglePinnedState(reportID: string | undefined, isPinned: boolean): void {
    if (reportID) {
        // `isPinned` is the state before the toggle: true sends `pinnedValue` false and stores the
        // same locally.
        write(WRITE_COMMANDS.TOGGLE_PINNED_CHAT, {reportID, pinnedValue: !isPinned}, {optimisticData: [mergeReportUpdate(reportID, {isPinned: !isPinned})]});
    }
}
