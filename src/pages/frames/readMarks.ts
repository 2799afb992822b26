import {CONST} from '@/CONST';
import {closeFieldErrors, type Place} from '@/libs/actions/settings';
import {settingsPendingAction} from '@/libs/model/PolicyUtils';
import {getLatestError, getLatestErrorFieldForAnyField} from '@/libs/text/ErrorUtils';
import type {Errors, Maybe, OfflineFeedback, PendingAction} from '@/types';

/** What a row shows of the settings behind it: that a change is on its way, and why one was refused. */
export type FieldMarks = {
    pendingAction?: PendingAction;
    errors?: Errors;
    /** Clears the errors. */
    onCloseError?: () => void;
};

/** Gives the marks of one or several fields. */
export type ReadFieldMarks = (...fields: readonly string[]) => FieldMarks;

/**
 * The marks of a record's fields, for the rows and pages that show them. A row that stands for several fields names them all.
 *
 *     const marks = readMarks(policy, inWorkspace(policy.id));
 *     <SettingRow {...marks('maxExpenseAge')} ... />
 */
export function readMarks<Fields>(record: Maybe<OfflineFeedback>, place: Place<Fields>): ReadFieldMarks {
    return (...fields) => ({
        pendingAction: settingsPendingAction(fields, record?.pendingFields),
        errors: getLatestError(Object.assign({}, ...fields.map((field) => record?.errorFields?.[field])) as Errors),
        onCloseError: () => closeFieldErrors(place, ...fields),
    });
}

/** The marks of a whole record, for its row in a table. */
export function readRowMarks(record: OfflineFeedback): Pick<FieldMarks, 'errors' | 'pendingAction'> {
    const isChanging = Object.values(record.pendingFields ?? {}).some(Boolean);
    return {
        pendingAction: record.pendingAction ?? (isChanging ? CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE : undefined),
        errors: record.errors ?? getLatestErrorFieldForAnyField(record),
    };
}
