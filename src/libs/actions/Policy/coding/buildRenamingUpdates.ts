import {CONST} from '@/CONST';
import type {KorundUpdate} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import type {FieldChange, RowPlace} from '@/libs/actions/settings/buildFieldUpdates';
import {withoutAnyPendingMarks} from '@/libs/records/buildFailureData';
import {takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {OfflineFeedback, PendingAction} from '@/types';

type Renaming<Fields> = {
    getPlace: (key: string) => RowPlace<Fields>;
    oldKey: string;
    newKey: string;
    /** As it is under its old key. */
    record: Fields;
    /** What the record says differently under the new one. */
    change: FieldChange<Fields>;
    /** The field that shows the change as pending. */
    mark: string;
    pendingAction?: PendingAction;
    error: PlainTranslationKey;
    alsoShownBy?: readonly KorundUpdate[];
    alsoSettled?: readonly KorundUpdate[];
};

/** The lists of a write that moves a record to another key: categories, tags and tax rates are kept by what they are called. */
export function buildRenamingUpdates<Fields extends OfflineFeedback>(renaming: Renaming<Fields>): UpdateLists {
    const {getPlace, oldKey, newKey, record, change, mark, pendingAction = CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE, error} = renaming;
    // Earlier writes take their marks from the old key, and would leave those that came along.
    const {pendingAction: _action, pendingFields: _fields, errors: _errors, errorFields: _errorFields, ...fields} = withoutAnyPendingMarks(record);
    // An earlier write that is answered now leaves something under the old key again.
    const withoutOld = oldKey === newKey ? [] : getPlace(oldKey)(null);
    const moved = getPlace(newKey)({...fields, ...change}, {pendingAction, pendingFields: {[mark]: pendingAction}, errors: null});
    const {optimisticData, successData, failureData} = takenBack(
        [...withoutOld, ...moved, ...(renaming.alsoShownBy ?? [])],
        [...withoutOld, ...getPlace(newKey)({}, {pendingAction: null, pendingFields: {[mark]: null}, errors: null}), ...(renaming.alsoSettled ?? [])],
    );
    const refused = getPlace(oldKey)({}, {errorFields: {[mark]: getMicroSecondKorundErrorWithTranslationKey(error)}});
    return {optimisticData, successData, failureData: [...failureData, ...refused]};
}

/** The names that the server knows. A new one may yet be refused, and a change of it would then be all that is left under that name. */
export function listCertainNames(records: Readonly<Record<string, OfflineFeedback>> = {}): string[] {
    return Object.entries(records).flatMap(([name, {pendingAction, pendingFields}]) =>
        pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD || pendingFields?.name ? [] : [name],
    );
}
