import {CONST} from '@/CONST';
import type {Clock} from '../Clock';
import {Refusal} from '../commands/Refusal';
import type {Database} from '../storage/Database';
import {createDigits, type Secrets} from '../storage/Secrets';

/** What a code opens. One that was sent for one thing opens nothing else. */
export type CodePurpose = 'signIn' | 'action' | 'twoFactor' | `unlink:${string}` | `contactMethod:${string}` | `merge:${number}`;

export type CodeResult = 'right' | 'wrong' | 'expired' | 'usedUp';

type CodeRow = {hash: string | null; expires: number; triesLeft: number; windowStart: number; sentInWindow: number};

const CODE_LENGTH = 6;
const LIFETIME_MS = 10 * 60 * 1000;
const TRIES = 5;
/** With five tries for each of ten codes an hour, guessing one of a million takes years. */
const CODES_PER_WINDOW = 10;
const TRIES_PER_WINDOW = 10;
const WINDOW_MS = 60 * 60 * 1000;

/** One-time codes. The newest counts, for a while and a few tries. */
export class Codes {
    constructor(
        private readonly database: Database,
        private readonly secrets: Secrets,
        private readonly clock: Clock,
    ) {}

    /** False when the person has had their share for this hour. */
    canCreate(accountID: number, purpose: CodePurpose): boolean {
        return (this.findInWindow(accountID, purpose)?.sentInWindow ?? 0) < CODES_PER_WINDOW;
    }

    create(accountID: number, purpose: CodePurpose): string {
        if (!this.canCreate(accountID, purpose)) {
            // Not as a busy server refuses: the app would ask again and again, and the last code would wait behind that.
            throw Refusal.notAllowed('Too many codes were requested. Use the last one, or wait an hour.', CONST.REFUSAL_REASON.TOO_MANY_CODES);
        }
        const now = this.clock.now();
        const previous = this.findInWindow(accountID, purpose);
        const code = createDigits(CODE_LENGTH);
        this.database.run(
            'INSERT OR REPLACE INTO codes (accountID, purpose, hash, expires, triesLeft, windowStart, sentInWindow) VALUES (?, ?, ?, ?, ?, ?, ?)',
            accountID,
            purpose,
            this.secrets.hash(code),
            now + LIFETIME_MS,
            TRIES,
            previous?.windowStart ?? now,
            (previous?.sentInWindow ?? 0) + 1,
        );
        return code;
    }

    /** Whether the last one that was sent still opens something. */
    isGood(accountID: number, purpose: CodePurpose): boolean {
        const row = this.find(accountID, purpose);
        return !!row?.hash && row.triesLeft > 0 && row.expires > this.clock.now();
    }

    /** Counts as a try. A right code stays good until `spend`, as a second step may follow. */
    check(accountID: number, purpose: CodePurpose, code: string): CodeResult {
        const row = this.find(accountID, purpose);
        if (!row?.hash) {
            return 'wrong';
        }
        if (row.triesLeft <= 0) {
            return 'usedUp';
        }
        if (row.expires <= this.clock.now()) {
            return 'expired';
        }
        this.database.run('UPDATE codes SET triesLeft = triesLeft - 1 WHERE accountID = ? AND purpose = ?', accountID, purpose);
        return this.secrets.matches(code.trim(), row.hash) ? 'right' : 'wrong';
    }

    /** Whoever had the right code may ask for as many new ones as before. */
    spend(accountID: number, purpose: CodePurpose): void {
        this.database.run('UPDATE codes SET hash = NULL, sentInWindow = 0 WHERE accountID = ? AND purpose = ?', accountID, purpose);
    }

    /** An address is the account's no more, or no longer its first. What was sent there opens nothing after that. */
    endSentTo(accountID: number, login: string): void {
        this.database.run(
            "UPDATE codes SET hash = NULL WHERE accountID = ? AND (purpose IN ('signIn', 'action', ?, ?) OR purpose LIKE 'merge:%')",
            accountID,
            `contactMethod:${login}` satisfies CodePurpose,
            `unlink:${login}` satisfies CodePurpose,
        );
    }

    /** Counts a try at a code that others make, such as an authenticator app. False when there were too many within the hour. */
    countTry(accountID: number, purpose: CodePurpose): boolean {
        const previous = this.findInWindow(accountID, purpose);
        const triesLeft = previous?.triesLeft ?? TRIES_PER_WINDOW;
        if (triesLeft > 0) {
            this.database.run(
                'INSERT OR REPLACE INTO codes (accountID, purpose, expires, triesLeft, windowStart, sentInWindow) VALUES (?, ?, 0, ?, ?, 0)',
                accountID,
                purpose,
                triesLeft - 1,
                previous?.windowStart ?? this.clock.now(),
            );
        }
        return triesLeft > 0;
    }

    forgetTries(accountID: number, purpose: CodePurpose): void {
        this.database.run('DELETE FROM codes WHERE accountID = ? AND purpose = ?', accountID, purpose);
    }

    private findInWindow(accountID: number, purpose: CodePurpose): CodeRow | undefined {
        const row = this.find(accountID, purpose);
        return row && this.clock.now() - row.windowStart < WINDOW_MS ? row : undefined;
    }

    private find(accountID: number, purpose: CodePurpose): CodeRow | undefined {
        return this.database.get<CodeRow>('SELECT * FROM codes WHERE accountID = ? AND purpose = ?', accountID, purpose);
    }
}
