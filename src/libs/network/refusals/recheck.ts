import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD, memberKey} from '@/korund';
import {mergeValues} from '@/korund/merge';
import {getReportTransactions} from '@/libs/records/transactions';
import {splitByRecord} from '@/libs/records/updatesByRecord';
import type {ApiRequest, ChainNote} from '@/types';
import {hasContent, keepMarksWithPlace, pickMarks} from './errorMarks';

// A write about money guesses at many records, from the ones that the device has. Where those were wrong or out of date, neither its failure
// data nor its answer can know what has to go. Then the server is asked for all that was guessed at.

const {NEXT_STEP, POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const MONEY_REPORTS: ReadonlySet<unknown> = new Set([CONST.REPORT.TYPE.EXPENSE, CONST.REPORT.TYPE.INVOICE, CONST.REPORT.TYPE.IOU]);

const isIn = (key: string, ...collections: string[]) => collections.some((collection) => key.startsWith(collection));
const fieldsOf = (value: unknown) => (isRecord(value) ? value : {});

/** An empty report that comes or goes brings neither expenses nor a next step along. */
const isAboutMoney = ({key, value}: KorundUpdate) =>
    isIn(key, TRANSACTION, TRANSACTION_VIOLATIONS, NEXT_STEP) || (isIn(key, REPORT) && MONEY_REPORTS.has(fieldsOf(value).type));

/** Stands for the expenses that a change of rules has judged anew. There may be too many of them to name. */
const JUDGED = KORUNDKEYS.EXPENSES_TO_JUDGE;

/**
 * What a write about money has shown at once, as the data for its outcome tell: keys, and "key/ID" for actions. Nothing for other writes, but for those
 * that change the rules.
 */
export function listGuesses({failureData = [], successData = []}: ApiRequest): string[] {
    const updates = splitByRecord([...failureData, ...successData]);
    if (!updates.some(isAboutMoney)) {
        return updates.some(({key}) => key === JUDGED) ? [JUDGED] : [];
    }
    const places = updates.flatMap(({key, value}) => {
        if (isIn(key, REPORT_ACTIONS)) {
            return Object.keys(fieldsOf(value)).map((actionID) => `${key}/${actionID}`);
        }
        return isIn(key, NEXT_STEP, REPORT, TRANSACTION, TRANSACTION_VIOLATIONS) ? key : [];
    });
    return [...new Set(places)];
}

/** One write is confirmed or taken back exactly, as long as nothing else has happened to its records. A second one guesses from guesses. */
function isInDoubt(notes: readonly ChainNote[], places: readonly string[]): boolean {
    if (notes.filter(({kind}) => kind === 'guessed').length > 1) {
        return true;
    }
    const keys = new Set(places.map((place) => place.split('/')[0]));
    // What is said against an expense follows from rules, which somebody may have changed meanwhile.
    const rules = places.some((place) => isIn(place, TRANSACTION_VIOLATIONS)) ? [POLICY, POLICY_CATEGORIES, POLICY_TAGS] : [];
    return notes.some(({isNews, updates}) => isNews && splitByRecord(updates).some(({key}) => keys.has(key) || isIn(key, ...rules)));
}

/** What was said against the expenses of the reports that have taken a step. Of one that is finished by then nobody judges them again. */
function listJudged(guesses: ReadonlySet<string>): string[] {
    const reportIDs = [...guesses].flatMap((place) => (isIn(place, NEXT_STEP) ? place.slice(NEXT_STEP.length) : []));
    return reportIDs.flatMap((reportID) => getReportTransactions(reportID).map(({transactionID}) => memberKey(TRANSACTION_VIOLATIONS, transactionID)));
}

/** The request that has to end a chain with these notes, if any. It is made again when more has happened since it was last made. */
export function buildRecheckRequest(notes: readonly ChainNote[]): ApiRequest | undefined {
    const guesses = new Set(notes.flatMap(({places = []}) => places));
    const areRulesGuessed = guesses.delete(JUDGED);
    const last = notes.at(-1)?.kind;
    if (guesses.size === 0 || last === 'asked' || last === 'rechecked' || !isInDoubt(notes, [...guesses])) {
        return undefined;
    }
    const placeList = [...new Set([...guesses, ...(areRulesGuessed ? listJudged(guesses) : [])])];
    return {command: WRITE_COMMANDS.RECHECK_RECORDS, data: {placeList, apiRequestType: CONST.API_REQUEST_TYPE.WRITE, shouldRetry: true, canCancel: true}};
}

/** The server has refused to make it. It stays beside its error, so that nothing that was typed is lost. */
function wasNeverMade(record: unknown): boolean {
    const {errors, errorFields, pendingAction, pendingFields} = fieldsOf(record);
    const {createChat, createReport} = fieldsOf(pendingFields);
    return [pendingAction, createChat, createReport].includes(ADD) && hasContent({errors, errorFields});
}

/** A record or an action as the server has it, with the errors that the person has yet to see. */
function settle(own: unknown, told: unknown): unknown {
    if (told === null || told === undefined) {
        // A chat that has turned out to exist is led over to the real one by whoever shows it.
        return wasNeverMade(own) || fieldsOf(own).preexistingReportID ? own : null;
    }
    const marks = wasNeverMade(own) ? undefined : keepMarksWithPlace(pickMarks(own), told);
    return marks ? mergeValues(told, marks) : told;
}

/**
 * What makes the rechecked records the server's.
 *
 * @param told the whole of each record, and of each action that was asked for; null for what the server doesn't have
 * @param getRecord a record as it is with all answers and their repair applied
 */
export function buildRecheckUpdates(told: readonly KorundUpdate[], getRecord: (key: string) => unknown): KorundUpdate[] {
    return told.flatMap(({key, value}): KorundUpdate[] => {
        const record = getRecord(key);
        if (!isIn(key, REPORT_ACTIONS)) {
            return [{korundMethod: METHOD.SET, key, value: settle(record, value)}];
        }
        const own = fieldsOf(record);
        const actions = Object.entries(fieldsOf(value)).map(([actionID, action]) => [actionID, settle(own[actionID], action)] as const);
        // The report's other actions stay, so these are taken out and put in anew.
        const gone = Object.fromEntries(actions.flatMap(([actionID]) => (own[actionID] ? [[actionID, null]] : [])));
        const anew = Object.fromEntries(actions.filter(([, action]) => action));
        return [gone, anew].flatMap((change) => (isEmptyObject(change) ? [] : {korundMethod: METHOD.MERGE, key, value: change}));
    });
}
