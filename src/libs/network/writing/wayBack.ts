import {isRecord} from '@/common/isRecord';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, Korund, type KorundKey, type KorundUpdate, METHOD, memberKey, setUpdate} from '@/korund';
import {measureKnownDepth} from '@/korund/knownPlaces';
import {groupByRecord, splitByRecord} from '@/libs/records/updatesByRecord';
import {holdUntilClosed, waitUntilClosed} from '@/platform/windowLock';
import type {KorundData, UnansweredRequest} from '@/types';
import {withoutChanged} from '../answers/changesMeanwhile';
import {isOfWindow} from '../answers/windowAnswers';

// What a request outside the queue shows while it waits lies on disk, the request itself doesn't. When the app ends before the answer, nobody would
// ever take the marks back. So each such request leaves a note beside them, which goes with the answer. What a note is still there of is taken back
// once the run that has left it is over. Actions do nothing for it.

const {UNANSWERED_REQUEST, UNANSWERED_REQUEST_OF_WINDOW} = KORUNDKEYS.COLLECTION;
const COLLECTIONS = [UNANSWERED_REQUEST, UNANSWERED_REQUEST_OF_WINDOW];

/** Names this run of the app. Its window holds a lock of the same name. */
const ownRun = rand64();

let nextNumber = 0;

const getField = (value: unknown, field: string) => (isRecord(value) ? value[field] : undefined);

/**
 * What brings `before` back. A mark that stood there already belongs to another request for the same, which may have had its answer since: it comes
 * down as the outcomes take it down.
 */
function findWayBack(before: unknown, shown: unknown, outcomes: readonly unknown[]): unknown {
    if (!isRecord(shown)) {
        const stoodBefore = isEqual(before ?? null, shown);
        return stoodBefore ? (shown === true ? outcomes.findLast((outcome) => outcome !== undefined) : undefined) : (before ?? null);
    }
    const fields = Object.entries(shown).flatMap(([field, value]) => {
        const wayBack = findWayBack(
            getField(before, field),
            value,
            outcomes.map((outcome) => getField(outcome, field)),
        );
        return wayBack === undefined ? [] : [[field, wayBack]];
    });
    return fields.length > 0 ? Object.fromEntries(fields) : undefined;
}

/** Takes back no more than was shown: the records may have changed otherwise since. Whether the server has heard the request, it tells itself. */
function buildWayBack({optimisticData = [], failureData = [], finallyData = []}: KorundData): KorundUpdate[] {
    const outcomes = groupByRecord([...failureData, ...finallyData]);
    return splitByRecord(optimisticData).flatMap(({key, value: shown}): KorundUpdate[] => {
        // A list of updates has forgotten the types of its keys.
        const before = Korund.isLoaded(key) ? Korund.get(key as KorundKey<unknown>) : undefined;
        const value = findWayBack(
            // Of a record that is only on disk nobody knows what was there. Its marks come down all the same.
            Korund.isLoaded(key) ? before : shown,
            shown,
            (outcomes.get(key) ?? []).map((outcome) => outcome.value),
        );
        // What has gone meanwhile stays gone.
        return value === undefined ? [] : [{korundMethod: METHOD.MERGE, key, value, knownDepth: measureKnownDepth(before, value)}];
    });
}

/**
 * For a request that no queue keeps. Its optimistic data bring along a note of how to take them back, which its outcome removes. Ask for this before
 * they are shown.
 */
export function noteWayBack(korundData: KorundData): KorundData {
    const {optimisticData = [], finallyData = []} = korundData;
    const wayBack = buildWayBack(korundData);
    if (wayBack.length === 0) {
        return korundData;
    }
    const number = nextNumber++;
    const notes = COLLECTIONS.map((collection) => ({
        key: memberKey(collection, `${ownRun}-${number}`),
        // What a window has for itself is taken back in that window.
        updates: wayBack.filter(({key}) => isOfWindow(key) === (collection === UNANSWERED_REQUEST_OF_WINDOW)),
    })).filter(({updates}) => updates.length > 0);
    return {
        ...korundData,
        optimisticData: [...notes.map(({key, updates}) => setUpdate(key, {run: ownRun, number, updates})), ...optimisticData],
        finallyData: [...finallyData, ...notes.map(({key}) => setUpdate(key, null))],
    };
}

const listNotes = () => COLLECTIONS.flatMap((collection) => Object.entries(Korund.getAll(collection)).flatMap(([key, note]) => (note ? [{key, note}] : [])));

const replaceNote = (key: string, note: UnansweredRequest | null) => setUpdate(key as KorundKey<UnansweredRequest>, note);

/** The updates about one record. Others may be about thousands. */
function pickAbout(key: string, updates: readonly KorundUpdate[]): KorundUpdate[] {
    return updates.flatMap((update): KorundUpdate[] => {
        const member = update.korundMethod === METHOD.MERGE_COLLECTION ? getField(update.value, key) : undefined;
        return member === undefined ? (update.key === key ? [update] : []) : [{korundMethod: METHOD.MERGE, key, value: member}];
    });
}

/** What the server tells of a record while somebody waits is no longer to be taken back. Put this before it, into the same update. */
export function forgetTold(told: readonly KorundUpdate[]): KorundUpdate[] {
    return listNotes().flatMap(({key, note}) => {
        const news = note.updates.flatMap((update) => pickAbout(update.key, told));
        return news.length > 0 ? [replaceNote(key, {...note, updates: withoutChanged(note.updates, [{updates: news, isAnswer: true}])})] : [];
    });
}

function takeBack(run: string): void {
    const notes = listNotes();
    const left = notes.filter(({note}) => note.run === run).sort((one, other) => other.note.number - one.note.number);
    // Somebody may be asking for the same again.
    const awaited = notes.filter(({note}) => note.run !== run).map(({note: {updates}}) => ({updates, isAnswer: false}));
    Korund.update([
        ...withoutChanged(
            left.flatMap(({note}) => note.updates),
            awaited,
        ),
        ...left.map(({key}) => replaceNote(key, null)),
    ]);
}

/** From now on takes back what other runs of the app have left, as soon as they are over. */
export function startTakingBack(): void {
    holdUntilClosed(ownRun);
    const knownRuns = new Set([ownRun]);
    for (const key of COLLECTIONS) {
        Korund.connectWithoutView({
            key,
            callback: (note: UnansweredRequest | undefined) => {
                if (note && !knownRuns.has(note.run)) {
                    knownRuns.add(note.run);
                    waitUntilClosed(note.run).then(() => takeBack(note.run));
                }
            },
        });
    }
}
