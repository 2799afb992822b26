import {type CollectionKey, type KorundKey, memberKey} from '../../src/korund';

export type CrashRecord = {round: number; text: string};

/** The number of the last round. */
export const ROUND = 'round' as KorundKey<number>;
const RECORDS = 'record_' as CollectionKey<CrashRecord>;
export const KEYS = {ROUND, COLLECTION: {RECORDS}};

const RECORDS_IN_A_ROUND = 20;

/** Long enough that a round fills many pages of the file. */
const MAX_TEXT_LENGTH = 6_000;

/** Everything that a round writes. The same records each time, with texts of another length. */
export function buildRound(round: number): Record<string, CrashRecord> {
    return Object.fromEntries(
        Array.from({length: RECORDS_IN_A_ROUND}, (_, index) => [
            memberKey(RECORDS, index),
            {round, text: `${round}-${index} `.repeat(((round * 31 + index * 17) % MAX_TEXT_LENGTH) / 8)},
        ]),
    );
}
