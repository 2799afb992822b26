import {type KorundKey, type MergeInput, mergeUpdate} from '@/korund';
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
 * and then what came of it.
 *
 * @param flag is true until there is an answer
 */
export function buildRequestUpdates<Record extends FlowRecord>(
    key: KorundKey<Record>,
    flag: NoInfer<Flag<Record>>,
    {done, failed, error = 'common.genericErrorMessage'}: NoInfer<Outcomes<Record>> = {},
): UpdateLists {
    // Each of the three is a part of the record: a flag of its own, its errors, and what the caller has typed.
    const merge = (part: object) => [mergeUpdate(key, part)];
    return {
        optimisticData: merge({[flag]: true, errors: null}),
        successData: merge({[flag]: false, errors: null, ...done}),
        failureData: merge({[flag]: false, errors: getMicroSecondKorundErrorWithTranslationKey(error), ...failed}),
    };
}
