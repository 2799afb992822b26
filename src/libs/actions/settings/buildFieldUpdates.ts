import {CONST} from '@/CONST';
import {Korund, type KorundUpdate, type MergeInput} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, OfflineFeedback, PendingAction} from '@/types';

const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** New values of some fields. A field without a value is removed. */
export type FieldChange<Fields> = {[Field in keyof Fields]?: MergeInput<Fields[Field]> | null};

/**
 * Knows where the fields of one record stand in the store, and where their marks do: that a change is on its way, and why one was refused.
 *
 * @returns the updates that change both
 */
export type Place<Fields> = (change: FieldChange<Fields>, marks?: OfflineFeedback) => KorundUpdate[];

/** The place of a record that people add and remove. */
export type RowPlace<Fields> = (change: FieldChange<Fields> | null, marks?: OfflineFeedback) => KorundUpdate[];

type Options = {
    /** What the person is told when the server names no reason. */
    error?: PlainTranslationKey;
    /** What else shows the change. It comes and goes with it. */
    alsoShownBy?: readonly KorundUpdate[];
};

type FieldOptions = Options & {
    /** The names under which the page looks for the marks, where these aren't the fields' own. */
    marks?: readonly string[];
    /** What happens to an entry of a list that is one field, such as a custom list of NetSuite. */
    pendingAction?: PendingAction;
    /** The values are whole records, such as the account that was chosen: nothing of the record before may stay. */
    replacesRecords?: boolean;
};

const GENERIC_ERROR = 'common.genericErrorMessage';

const markAll = <Mark>(names: readonly string[], mark: Mark) => Object.fromEntries(names.map((name) => [name, mark]));

/** A merge would leave a field without a value as it is. */
function emptyMissing<Fields>(change: FieldChange<Fields>): FieldChange<Fields> {
    return Object.fromEntries(Object.entries(change).map(([field, value]) => [field, value ?? null])) as FieldChange<Fields>;
}

/**
 * The lists of a write that changes fields of one record. They change at once, each marked as pending. A refusal brings back what the store
 * had, or nothing where there was nothing, and says at the same fields what went wrong.
 *
 *     write(WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AGE, {policyID, maxExpenseAge}, buildFieldUpdates(inWorkspace(policyID), {maxExpenseAge}));
 */
export function buildFieldUpdates<Fields>(
    place: Place<Fields>,
    change: NoInfer<FieldChange<Fields>>,
    {marks = Object.keys(change), pendingAction = UPDATE, error = GENERIC_ERROR, alsoShownBy = [], replacesRecords = false}: FieldOptions = {},
): UpdateLists {
    const values = emptyMissing(change);
    const errorFields = markAll(marks, null);
    const replaced = replacesRecords ? place(markAll(Object.keys(change), null) as FieldChange<Fields>) : [];
    const {optimisticData, successData, failureData} = takenBack(
        [...alsoShownBy, ...replaced, ...place(values, {pendingFields: markAll(marks, pendingAction), errorFields})],
        // Told once more: an earlier write of the same fields may have been refused, and has brought back what was there before both.
        [...alsoShownBy, ...replaced, ...place(values, {pendingFields: markAll(marks, null), errorFields})],
    );
    const refused = place({}, {errorFields: markAll(marks, getMicroSecondKorundErrorWithTranslationKey(error))});
    return {optimisticData, successData, failureData: [...failureData, ...refused]};
}

/** The lists of a write that adds a record. A refused one stays with its error, so that nothing typed is lost: closing the error removes it. */
export function buildAdditionUpdates<Fields>(
    place: RowPlace<Fields>,
    record: NoInfer<FieldChange<Fields>>,
    {error = GENERIC_ERROR, alsoShownBy = []}: Options = {},
): UpdateLists {
    const others = takenBack([...alsoShownBy]);
    return {
        optimisticData: [...others.optimisticData, ...place(record, {pendingAction: ADD, errors: null})],
        successData: place({}, {pendingAction: null, errors: null}),
        failureData: [...others.failureData, ...place(record, {pendingAction: ADD, errors: getMicroSecondKorundErrorWithTranslationKey(error)})],
    };
}

/** The lists of a write that removes a record. It stays in sight, crossed out, until the server has answered. */
export function buildRemovalUpdates<Fields>(
    place: RowPlace<Fields>,
    {change = {}, error = GENERIC_ERROR, alsoShownBy = []}: Options & {change?: NoInfer<FieldChange<Fields>>} = {},
): UpdateLists {
    const {optimisticData, failureData} = takenBack([...alsoShownBy, ...place(change, {pendingAction: DELETE, errors: null})]);
    const errors = getMicroSecondKorundErrorWithTranslationKey(error);
    return {optimisticData, successData: place(null), failureData: [...failureData, ...place({}, {errors})]};
}

/** For changes that are no fields of one record: a refusal takes them back, and says here what went wrong. */
export function tellOfRefusal(place: (errors: ReturnType<typeof getMicroSecondKorundErrorWithTranslationKey> | null) => KorundUpdate[]): UpdateLists {
    return {optimisticData: place(null), successData: [], failureData: place(getMicroSecondKorundErrorWithTranslationKey(GENERIC_ERROR))};
}

/** Closes the errors of some fields. */
export function closeFieldErrors<Fields>(place: Place<Fields>, ...marks: readonly string[]): void {
    Korund.update(place({}, {errorFields: markAll(marks, null)}));
}

/** Closes the errors of a record. One that the server never had goes with them. */
export function closeRowErrors<Fields>(place: RowPlace<Fields>, record: Maybe<Pick<OfflineFeedback, 'pendingAction'>>): void {
    Korund.update(record?.pendingAction === ADD ? place(null) : place({}, {pendingAction: null, errors: null, errorFields: null}));
}
