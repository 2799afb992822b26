import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import type {KorundUpdate} from '@/korund';
import type {PlainTranslationKey} from '@/languages/types';
import type {ApiResponse, RefusalReason} from '@/types';
import {hasContent, MARK_FIELDS} from './errorMarks';

/** An error lies in its record under the time of its making, in microseconds. */
const ERROR_KEY = /^\d{10,}$/;
/** The errors of one refusal are made together. Older ones only come back with it. */
const MAKING_MICROSECONDS = 1_000_000;

const REASONS: readonly unknown[] = Object.values(CONST.REFUSAL_REASON);

function listErrorTimes(value: unknown, isMark = false): number[] {
    return Object.entries(isRecord(value) ? value : {}).flatMap(([key, inner]) =>
        isMark && inner && ERROR_KEY.test(key) ? Number(key) : listErrorTimes(inner, isMark || MARK_FIELDS.has(key)),
    );
}

const getRefusalText = (reason: RefusalReason): PlainTranslationKey => `refusals.${reason}`;

/** What the server has said itself about one place, which may be told in several updates. */
type OwnWords = readonly unknown[];

const getField = (ownWords: OwnWords, field: string): OwnWords =>
    ownWords.flatMap((words) => (isRecord(words) && Object.hasOwn(words, field) ? [words[field]] : []));

/** Beside a wrong field nobody has to read that something went wrong. */
const lookInto = (ownWords: OwnWords, field: string): OwnWords =>
    field === 'errors' ? [...getField(ownWords, field), ...getField(ownWords, 'errorFields')] : getField(ownWords, field);

type Refusal = {reason: RefusalReason | undefined; oldest: number};

function replaceErrors(value: unknown, refusal: Refusal, ownWords: OwnWords, isMark = false): unknown {
    if (!isRecord(value)) {
        return value;
    }
    const {reason, oldest} = refusal;
    const entries = Object.entries(value).flatMap(([key, inner]): [string, unknown][] => {
        if (!(isMark && ERROR_KEY.test(key) && Number(key) >= oldest)) {
            return [[key, replaceErrors(inner, refusal, lookInto(ownWords, key), isMark || MARK_FIELDS.has(key))]];
        }
        if (isRecord(inner)) {
            // A receipt that could not be sent is no text, and has to stay.
            return [[key, reason ? {...inner, reason} : inner]];
        }
        if (ownWords.some(hasContent)) {
            return [];
        }
        return [[key, inner && reason ? getRefusalText(reason) : inner]];
    });
    return Object.fromEntries(entries);
}

/**
 * An action can only say beforehand that something went wrong. Where the server has said why, the errors in its failure data say that instead,
 * and where the answer brings an error of its own, they make room for it.
 */
export function explainRefusal(failureData: KorundUpdate[], {korundData = [], reason}: ApiResponse = {}): KorundUpdate[] {
    const known = REASONS.includes(reason) ? reason : undefined;
    const times = known || korundData.length > 0 ? failureData.flatMap(({value}) => listErrorTimes(value)) : [];
    if (times.length === 0) {
        return failureData;
    }
    const refusal = {reason: known, oldest: Math.max(...times) - MAKING_MICROSECONDS};
    const getOwnWords = (key: string) => korundData.flatMap((update) => (update.key === key ? [update.value] : []));
    return failureData.map((update) => ({...update, value: replaceErrors(update.value, refusal, getOwnWords(update.key))}));
}
