import {type CollectionKey, type KorundKey, memberKey} from '../../src/korund';

export type CrashRecord = {round: number; text: string};

/** The number of the last round. */
export const ROUND = 'round' as KorundKey<number>;
const RECORDS = 'record_' as CollectionKey<CrashRecord>;
export const KEYS = {ROUND, COLLECTION: {RECORDS}};

const RECORDS_IN_A_ROUND = 20;

/** From the first round on so long that writing one takes many pages of the file, and a kill has a good chance to fall inside. */
const SHORTEST_TEXT = 20_000;
const LENGTH_SPREAD = 6_000;

/** Everything that a round writes. The same records each time, with texts of another length. */
export function buildRound(round: number): Record<string, CrashRecord> {
    return Object.fromEntries(
        Array.from({length: RECORDS_IN_A_ROUND}, (_, index) => [
            memberKey(RECORDS, index),
            {round, text: ''.padEnd(SHORTEST_TEXT + ((round * 31 + index * 17) % LENGTH_SPREAD), `${round}-${index} `)},
        ]),
    );
}

/** Where the writer of a store's file notes which rounds it was told are written. */
export const getReportPath = (path: string) => `${path}.report`;
