import {type KorundKey, type KorundUpdate, type MergeInput, mergeUpdate} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import type {UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';

type FlowRecord = {errors?: unknown};
type Flag<Record> = {[Field in keyof Record]-?: boolean extends Record[Field] ? Field : never}[keyof Record] & string;

type Outcomes<Record> = {
    /** What else changes when the server has accepted. */
    done?: MergeInput<Record>;
    /** What else changes when it has refused, or was never reached. */
    failed?: MergeInput<Record>;
    error?: PlainTranslationKey;
};

/**
 * The lists of a request on which a page waits. They change nothing but the record of that page: it tells that the request is on its way,
 * and then what came of it. A refusal always leaves an error there. Where the server names the reason, that takes its place.
 *
 * @param flag is true until there is an answer
 */
export function buildRequestUpdates<Record extends FlowRecord>(
    key: KorundKey<Record>,
    flag: NoInfer<Flag<Record>>,
    outcomes: NoInfer<Outcomes<Record>> = {},
): UpdateLists {
    return buildRequestUpdatesIn<Record>((change) => [mergeUpdate(key, change)], flag, outcomes);
}

/** The same for a page whose state is only a part of a record. @param merge changes that part */
export function buildRequestUpdatesIn<Part extends FlowRecord>(
    // Each change is a part of it: the flag, the errors, and what the caller has typed.
    merge: (change: object) => KorundUpdate[],
    flag: NoInfer<Flag<Part>>,
    {done, failed, error = 'common.genericErrorMessage'}: NoInfer<Outcomes<Part>> = {},
): UpdateLists {
    return {
        optimisticData: merge({[flag]: true, errors: null}),
        successData: merge({[flag]: false, errors: null, ...done}),
        failureData: merge({[flag]: false, errors: getMicroSecondKorundErrorWithTranslationKey(error), ...failed}),
    };
}
