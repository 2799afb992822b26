import {createPacer, MANY_RECORDS} from './nextTask';
import type {LogProblem, SealedFields, Sealer} from './options';
import {copyForSealing, createRules, findSecrets, type SecretPlace, type SecretRule} from './secrets';
import type {SharedParts} from './sharedParts';

/** Begins every sealed text. The number is that of the format. */
const SEALED = 'sealed:1:';

type Table = {record: object; name: string; lists: readonly unknown[]};

/** A list of lists in a record. It may be a spreadsheet with half a million cells. */
function findTable(value: unknown): Table | undefined {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) {
        return undefined;
    }
    // The record of all people has thousands of fields, and a list of them would hold a phone up.
    for (const name in value) {
        const lists: unknown = Reflect.get(value, name);
        if (Array.isArray(lists) && Array.isArray(lists[0])) {
            return {record: value, name, lists};
        }
    }
    return undefined;
}

/** The same record as in one go, but others get their turn between two lists. */
async function encodeTable({record, name, lists}: Table, pacer: ReturnType<typeof createPacer>): Promise<string> {
    const parts: string[] = [];
    for (const list of lists) {
        parts.push(JSON.stringify(list) ?? 'null');
        if (pacer.isDue()) {
            await pacer.pause();
        }
    }
    const others = JSON.stringify({...record, [name]: undefined}).slice(1, -1);
    return `{${others}${others && ','}${JSON.stringify(name)}:[${parts.join(',')}]}`;
}

/** Values as the disk holds them, and back. Records without secrets are plain JSON and never wait for the sealer. */
export class Codec {
    private readonly ruleOf: (key: string) => SecretRule | undefined;
    private readonly sealer: Promise<Sealer | undefined>;
    /** What was sealed for each key last. A record with a token is often written for the sake of another field. */
    private readonly lastSealed = new Map<string, Map<string, string>>();

    constructor(
        private readonly log: LogProblem,
        fields: SealedFields = {},
        sealer?: Sealer | Promise<Sealer>,
    ) {
        this.ruleOf = createRules(fields);
        this.sealer = Promise.resolve(sealer).catch((error: unknown) => {
            // The app still works. Its secrets stay in memory, so the user signs in again next time.
            this.log('[Korund] No key to seal secrets with, so they are not written to disk', {error: String(error)});
            return undefined;
        });
    }

    /** Removed values become `null`. Values that can't be written are left out and returned by key with the reason. */
    async encodeAll(values: ReadonlyMap<string, unknown>): Promise<{texts: Map<string, string | null>; failures: Map<string, unknown>}> {
        const pacer = createPacer();
        const texts = new Map<string, string | null>();
        const failures = new Map<string, unknown>();
        if (values.size > MANY_RECORDS) {
            await pacer.pause();
        }
        for (const [key, value] of values) {
            try {
                const rule = value === undefined ? undefined : this.ruleOf(key);
                const table = rule ? undefined : findTable(value);
                if (table) {
                    texts.set(key, await encodeTable(table, pacer));
                } else {
                    texts.set(key, value === undefined ? null : JSON.stringify(rule ? await this.seal(key, value, rule) : value));
                }
            } catch (error) {
                failures.set(key, error);
            }
            if (pacer.isDue()) {
                await pacer.pause();
            }
        }
        return {texts, failures};
    }

    /**
     * A damaged value is left out and counts as absent, so that one bad record never keeps the others from being read.
     * @param shared parts of which the values use one copy
     */
    async decodeAll(texts: ReadonlyMap<string, string>, shared?: SharedParts): Promise<Map<string, unknown>> {
        const pacer = createPacer();
        const values = new Map<string, unknown>();
        for (const [key, text] of texts) {
            try {
                const value: unknown = JSON.parse(text);
                const rule = this.ruleOf(key);
                const opened = rule ? await this.open(key, value, rule) : value;
                values.set(key, (shared ? shared.share(opened) : opened) ?? undefined);
            } catch {
                // The error's own text would quote the value.
                this.log('[Korund] A stored value is damaged and counts as absent', {key, length: text.length});
            }
            if (pacer.isDue()) {
                await pacer.pause();
            }
        }
        return values;
    }

    private async seal(key: string, value: unknown, rule: SecretRule): Promise<unknown> {
        const places: SecretPlace[] = [];
        const root = {value};
        if (rule.isWholeValue) {
            places.push({holder: root, field: 'value'});
        } else {
            root.value = copyForSealing(value, rule.matcher, places);
        }
        const before = this.lastSealed.get(key);
        const sealed = new Map<string, string>();
        const sealer = places.length > 0 ? await this.sealer : undefined;
        for (const {holder, field} of places) {
            const text = JSON.stringify(holder[field]);
            const result = sealer && text !== undefined ? (before?.get(text) ?? SEALED + (await sealer.seal(text))) : undefined;
            holder[field] = result;
            if (result !== undefined) {
                sealed.set(text, result);
            }
        }
        this.lastSealed.set(key, sealed);
        return root.value ?? null;
    }

    private async open(key: string, value: unknown, rule: SecretRule): Promise<unknown> {
        const places: SecretPlace[] = [];
        const root = {value};
        if (rule.isWholeValue) {
            places.push({holder: root, field: 'value'});
        } else {
            findSecrets(value, rule.matcher, places);
        }
        await Promise.all(
            places.map(async ({holder, field}) => {
                const text = holder[field];
                // What was written before its field became a secret lies there as it is.
                if (typeof text === 'string' && text.startsWith(SEALED)) {
                    holder[field] = await this.openText(key, text.slice(SEALED.length));
                }
            }),
        );
        return root.value;
    }

    private async openText(key: string, text: string): Promise<unknown> {
        try {
            const sealer = await this.sealer;
            return sealer && JSON.parse(await sealer.open(text));
        } catch {
            this.log('[Korund] A sealed value can no longer be opened and counts as absent', {key});
            return undefined;
        }
    }
}
