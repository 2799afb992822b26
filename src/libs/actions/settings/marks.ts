import type {OfflineFeedback} from '@/types';

const getFirst = <Mark>(marks: Partial<Record<string, Mark>> | null | undefined): Mark | undefined => Object.values(marks ?? {})[0];

/** For a record that shows changes of its fields on its row: crossed out, pale, or with an error below. */
export function withPendingRow(marks: OfflineFeedback = {}): OfflineFeedback {
    return {pendingAction: getFirst(marks.pendingFields), ...marks};
}

/** For a record that has a single place for the errors of all its fields. */
export function withRowErrors({errorFields, ...marks}: OfflineFeedback = {}): OfflineFeedback {
    return {errors: getFirst(errorFields), ...withPendingRow(marks)};
}
