import {CONST} from '@/CONST';
import type {FieldChange, Place} from '@/libs/actions/settings/buildFieldUpdates';
import {takenBack, type UpdateLists} from '@/libs/records/updateLists';

const markAll = <Mark>(names: readonly string[], mark: Mark) => Object.fromEntries(names.map((name) => [name, mark]));

/** For settings without a place for an error: a refused one goes back to where it stood, without a word. @param marks where the page looks for the pending change */
export function buildSilentUpdates<Fields>(
    place: Place<Fields>,
    change: NoInfer<FieldChange<Fields>>,
    marks: readonly string[] = Object.keys(change),
): UpdateLists {
    return takenBack(
        place(change, {pendingFields: markAll(marks, CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE)}),
        // Told once more: an earlier change may have been refused, and has brought back what was there before both.
        place(change, {pendingFields: markAll(marks, null)}),
    );
}
