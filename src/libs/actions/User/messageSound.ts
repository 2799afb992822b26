/*
 * Chooses at most one sound for a batch of store updates and plays it. playSoundForMessageType
 * first makes sure that the app is visible and focused, that the batch touches the open report and
 * that this report is not muted. It then flattens the action updates into one list for findSound,
 * which asks findSoundOf about the messages in turn until one gives a sound. No state is kept
 * between calls.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getOriginalMessage, mentionsCurrentUser} from '@/libs/model/ReportActionsUtils';
import {Navigation} from '@/libs/Navigation';
import {playSound, SOUNDS, type SoundName} from '@/libs/services/Sound';
import {Visibility} from '@/platform/visibility';
import type {ReportAction, ReportActions} from '@/types';
import {isChannelMuted} from './isChannelMuted';

/** What a message calls for, by the first of these that it holds. */
function findSoundOf(originalMessage: object): SoundName | undefined {
    const html = 'html' in originalMessage && typeof originalMessage.html === 'string' ? originalMessage.html : '';
    // The order decides: IOUDetails with a mention gives SUCCESS, but IOUReportID with a mention
    // gives ATTENTION.
    if ('IOUDetails' in originalMessage) {
        return SOUNDS.SUCCESS;
    }
    if (mentionsCurrentUser(html) || 'taskReportID' in originalMessage || 'IOUTransactionID' in originalMessage) {
        return SOUNDS.ATTENTION;
    }
    if ('IOUReportID' in originalMessage) {
        return SOUNDS.SUCCESS;
    }
    return 'html' in originalMessage ? SOUNDS.RECEIVE : undefined;
}

/** The sound for a list of new actions, if they call for any. */
function findSound(reportActions: readonly ReportAction[]): SoundName | undefined {
    // A completed task anywhere in the list wins over the messages before it, so it is looked for
    // ahead of the loop.
    if (reportActions.some(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.TASK_COMPLETED)) {
        return SOUNDS.SUCCESS;
    }
    for (const reportAction of reportActions) {
        const originalMessage = getOriginalMessage(reportAction);
        const sound = originalMessage ? findSoundOf(originalMessage) : undefined;
        if (sound) {
            return sound;
        }
    }
    return undefined;
}

/** Plays one sound when something new has come into the report that the person is looking at. */
export async function playSoundForMessageType(updates: readonly KorundUpdate[]): Promise<void> {
    try {
        const prefix = KORUNDKEYS.COLLECTION.REPORT_ACTIONS;
        const actionUpdates = updates.filter(({key}) => key.startsWith(prefix));
        const visibleReportID = Navigation.getTopmostReportId();
        const isOnScreen = Visibility.isVisible() && Visibility.hasFocus() && actionUpdates.some(({key}) => key.slice(prefix.length) === visibleReportID);
        // The mute check stands last, so it is awaited only when the other conditions already
        // hold.
        if (!visibleReportID || !isOnScreen || (await isChannelMuted(visibleReportID))) {
            return;
        }
        // The key says what the value is.
        const reportActions = actionUpdates.flatMap(({value}) => Object.values((value ?? {}) as ReportActions)).filter((action) => !!action);
        const sound = findSound(reportActions);
        if (sound) {
            playSound(sound);
        }
    } catch (error) {
        // The await is inside the try, so a rejected mute check is logged here too instead of
        // rejecting the caller's promise.
        Log.client(`Unexpected error occurred while parsing the data to play a sound: ${error instanceof Error ? error.message : String(error)}`);
    }
}
