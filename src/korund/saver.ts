import type {Codec} from './codec';
import type {LogProblem} from './options';
import type {OtherWindows} from './otherWindows';
import {type KorundStorage, Overtaken} from './storage/types';

const RETRY_DELAY_MS = 10_000;

/** The callers of a write wait on one of these. All writes of one turn share it. */
export class Completion {
    readonly promise: Promise<void>;
    resolve: () => void = () => {};
    reject: (error: unknown) => void = () => {};

    constructor() {
        this.promise = new Promise((resolve, reject) => {
            this.resolve = resolve;
            this.reject = reject;
        });
        // Most callers don't wait. The failure is logged anyway, so it must not end the process as an unhandled one.
        this.promise.catch(() => {});
    }
}

/**
 * Brings changed values to disk, in the order of the writes, and those of one turn together or not at all.
 *
 * When the disk refuses, the promises of those writes reject, memory keeps the new values, and the changes stay first in line:
 * they go to disk with the next write, or by themselves a little later. So the disk can be behind, but both never part.
 */
export class Saver {
    private waiting = new Map<string, unknown>();
    private saving: ReadonlyMap<string, unknown> = new Map();
    private completions: Completion[] = [];
    private isRunning = false;
    private retryTimer: ReturnType<typeof setTimeout> | undefined;

    constructor(
        private readonly storage: Pick<KorundStorage, 'write'>,
        private readonly codec: Codec,
        private readonly otherWindows: OtherWindows,
        private readonly log: LogProblem,
        private readonly onIdle: () => void,
    ) {}

    /** `undefined` removes the key from disk. */
    add(key: string, value: unknown) {
        this.waiting.set(key, value);
    }

    /** Whether the disk is still behind for this key. */
    isWaiting(key: string): boolean {
        return this.waiting.has(key) || this.saving.has(key);
    }

    get isIdle(): boolean {
        return !this.isRunning && this.waiting.size === 0;
    }

    save(completion: Completion) {
        this.completions.push(completion);
        if (!this.isRunning) {
            void this.run();
        }
    }

    stop() {
        clearTimeout(this.retryTimer);
    }

    /**
     * Writes everything that waits. Other windows may write the same records meanwhile: then this one's changes are made again on top of theirs.
     * Returns why some values could not be turned into text. Trying them again would not help, so the disk keeps their old ones.
     */
    private async write(): Promise<Error[]> {
        if (this.otherWindows.isBehind(this.waiting)) {
            await this.otherWindows.catchUp(this.waiting);
        }
        this.saving = this.waiting;
        this.waiting = new Map();
        const {texts, failures} = await this.codec.encodeAll(this.saving);
        if (texts.size > 0 && !(await this.writeTexts(texts))) {
            this.takeBack();
            return this.write();
        }
        return [...failures].map(([key, error]) => {
            this.log('[Korund] A value cannot be written as JSON', {key, error: String(error)});
            return new Error(`The value of "${key}" cannot be written as JSON: ${String(error)}`, {cause: error});
        });
    }

    /** False when others have written some of these records since they were turned into texts. */
    private async writeTexts(texts: ReadonlyMap<string, string | null>): Promise<boolean> {
        while (!this.otherWindows.isBehind(this.saving)) {
            try {
                await this.storage.write(texts);
                return true;
            } catch (error) {
                if (!(error instanceof Overtaken)) {
                    throw error;
                }
                this.otherWindows.noteNews(error.keys);
            }
        }
        return false;
    }

    /** What was to be saved waits again, before what has changed since. */
    private takeBack() {
        this.waiting = new Map([...this.saving, ...this.waiting]);
        this.saving = new Map();
    }

    private async run() {
        this.isRunning = true;
        clearTimeout(this.retryTimer);
        while (this.completions.length > 0) {
            const completions = this.completions;
            this.completions = [];
            try {
                const [failure] = this.waiting.size > 0 ? await this.write() : [];
                const saved = this.saving;
                this.saving = new Map();
                this.otherWindows.noteSaved(saved);
                for (const completion of completions) {
                    if (failure) {
                        completion.reject(failure);
                    } else {
                        completion.resolve();
                    }
                }
            } catch (error) {
                this.takeBack();
                this.log('[Korund] Writing to disk failed', {error: String(error), keys: this.waiting.size});
                for (const completion of completions) {
                    completion.reject(error);
                }
            }
        }
        this.isRunning = false;
        if (this.waiting.size > 0) {
            this.retryTimer = setTimeout(() => this.save(new Completion()), RETRY_DELAY_MS);
        }
        this.onIdle();
    }
}
