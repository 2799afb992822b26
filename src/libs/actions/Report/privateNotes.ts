/*
 * Loads, saves and drafts the private notes of a report, which are stored in the report by account
 * ID. Loading and saving go to the server and bring their local updates along, while clearing an
 * error and storing a draft stay on the device. Drafts and the loading flag have keys of their
 * own, apart from the notes.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {read, write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Report} from '@/types';
import {isAnonymousUser} from '../Session/sessionState';
import {mergeReportUpdate} from './actionUpdates';

const {PRIVATE_NOTES_DRAFT, REPORT_METADATA} = KORUNDKEYS.COLLECTION;

type PrivateNote = NonNullable<Report['privateNotes']>[number];

/**
 * Merges under one account ID, so the notes of other people in the same report stay as they are.
 * For account 7 the change is {privateNotes: {7: change}}.
 */
function mergeNoteUpdate(reportID: string, accountID: number, change: MergeInput<PrivateNote>) {
    return mergeReportUpdate(reportID, {privateNotes: {[accountID]: change}});
}

export function getReportPrivateNote(reportID: string | undefined): void {
    if (isAnonymousUser() || !reportID) {
        return;
    }
    // Success and failure both set the flag back to false, so a failed load doesn't leave the
    // notes loading.
    const setLoading = (isLoadingPrivateNotes: boolean) => [mergeUpdate(memberKey(REPORT_METADATA, reportID), {isLoadingPrivateNotes})];
    read(READ_COMMANDS.GET_REPORT_PRIVATE_NOTE, {reportID}, {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)});
}

/** A refused note keeps its text, beside the error. */
export function updatePrivateNotes(reportID: string, accountID: number, note: string): void {
    // The failure update merges just this error, so the new text and its `pendingAction` stay
    // until `clearPrivateNotesError` or a later save that succeeds.
    const errors = getMicroSecondKorundErrorWithTranslationKey('privateNotes.error.genericFailureMessage');
    write(
        WRITE_COMMANDS.UPDATE_REPORT_PRIVATE_NOTE,
        {reportID, privateNotes: note},
        {
            optimisticData: [mergeNoteUpdate(reportID, accountID, {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE, errors: null, note})],
            successData: [mergeNoteUpdate(reportID, accountID, {pendingAction: null, errors: null})],
            failureData: [mergeNoteUpdate(reportID, accountID, {errors})],
        },
    );
}

export function clearPrivateNotesError(reportID: string, accountID: number): void {
    // The text isn't part of this merge: the note keeps what was typed, without the error.
    Korund.update([mergeNoteUpdate(reportID, accountID, {pendingAction: null, errors: null})]);
}

export function storePrivateNoteDraft(reportID: string, text: string): void {
    // An empty text is stored as null, which removes the draft instead of keeping an empty one.
    Korund.set(memberKey(PRIVATE_NOTES_DRAFT, reportID), text || null);
}
