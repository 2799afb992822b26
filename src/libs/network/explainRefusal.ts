import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import type {KorundUpdate} from '@/korund';
import type {PlainTranslationKey} from '@/languages/types';
import type {ApiResponse, RefusalReason} from '@/types';
import {MARK_FIELDS} from './chains/errorMarks';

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

function replaceErrors(value: unknown, reason: RefusalReason, oldest: number, isMark = false): unknown {
    if (!isRecord(value)) {
        return value;
    }
    const entries = Object.entries(value).map(([key, inner]) => {
        if (isMark && ERROR_KEY.test(key) && Number(key) >= oldest) {
            // A receipt that could not be sent is no text, and has to stay.
            return [key, isRecord(inner) ? {...inner, reason} : inner && getRefusalText(reason)];
        }
        return [key, replaceErrors(inner, reason, oldest, isMark || MARK_FIELDS.has(key))];
    });
    return Object.fromEntries(entries);
}

/** An action can only say beforehand that something went wrong. Where the server has said why, the errors in its failure data say that instead. */
export function explainRefusal(failureData: KorundUpdate[], {reason}: ApiResponse = {}): KorundUpdate[] {
    const times = REASONS.includes(reason) ? failureData.flatMap(({value}) => listErrorTimes(value)) : [];
    if (!reason || times.length === 0) {
        return failureData;
    }
    const oldest = Math.max(...times) - MAKING_MICROSECONDS;
    return failureData.map((update) => ({...update, value: replaceErrors(update.value, reason, oldest)}));
}
