import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {isLogin, normalizeLogin} from '../accounts/logins';
import {makeHTMLSafe} from '../records/chats/safeHTML';
import {getCurrencies} from './currencies';
import {Refusal} from './Refusal';

export type Upload = {name: string; type: string; content: Uint8Array};

/** What a client sent: texts, as forms know nothing else, and files. */
export type SentValue = string | Upload;
export type SentFields = ReadonlyMap<string, SentValue>;

export type Parameter<Value> = {
    /** Turns what was sent into a value, or throws a sentence that says what is needed instead. */
    readonly read: (sent: SentValue | undefined) => Value;
    /** For what is not sent under one name of its own. */
    readonly readAll?: (fields: SentFields) => Value;
    /** A value that it takes, as JSON holds it. The check of all commands sends these. */
    readonly example: unknown;
};

export type ParameterShape = Record<string, Parameter<unknown>>;

export type ParametersOf<Shape extends ParameterShape> = {[Name in keyof Shape]: Shape[Name] extends Parameter<infer Value> ? Value : never};

/** Also a refusal by itself, for commands that use a reader once they run. */
class WrongValue extends Refusal {
    constructor(readonly needed: string) {
        super(`This command needs ${needed}.`);
    }
}

const WORDS_FOR_NOTHING: readonly string[] = CONST.SKIPPABLE_COLLECTION_MEMBER_IDS;
/** Markup is longer than what people typed. Whoever may see a record gets all of its texts, so none is much longer than that. */
const LONGEST_TEXT = CONST.MAX_COMMENT_LENGTH * 10;
/** Distances are what makes the largest amounts. */
const LARGEST_AMOUNT = 10 ** CONST.IOU.DISTANCE_REQUEST_AMOUNT_MAX_LENGTH;

/** A text that may be empty but has to be there. */
export const anyText: Parameter<string> = {
    example: 'Word',
    read: (sent) => (typeof sent === 'string' && sent.length <= LONGEST_TEXT ? sent : wrong('a text')),
};

export const text: Parameter<string> = {
    example: 'Word',
    read: (sent) => anyText.read(sent) || wrong('a text'),
};

/** What records are known by. Clients make IDs too. */
export const id: Parameter<string> = {
    example: '1',
    // Devices keep records in objects by their IDs, and drop those under a word for "nothing".
    read: (sent) =>
        typeof sent === 'string' && /^[A-Za-z0-9][\w-]{0,63}$/.test(sent) && !(sent in {}) && !WORDS_FOR_NOTHING.includes(sent) ? sent : wrong('an ID'),
};

/** What an emoji is called, as in "+1". An app that doesn't know it shows the name. */
export const emojiName: Parameter<string> = {
    example: 'heart',
    read: (sent) => (typeof sent === 'string' && /^[\w+-]{1,64}$/.test(sent) && !(sent in {}) ? sent : wrong('the name of an emoji')),
};

/** A part of the name by which others know somebody. Nobody may pass for the system. */
export const personName: Parameter<string> = {
    example: 'Ada',
    read: (sent) => {
        const name = anyText.read(sent);
        // As it looks: wide letters and invisible signs make no other name of it.
        const seen = name
            .normalize('NFKC')
            .replace(/\p{Cf}/gu, '')
            .toLowerCase();
        const isReserved = CONST.DISPLAY_NAME.RESERVED_NAMES.some((word) => seen.includes(word.toLowerCase()));
        return isReserved ? wrong("a name that isn't the system's own") : name;
    },
};

/** What people wrote, with its markup. Anything that could harm a reader is taken out here. */
export const html: Parameter<string> = {
    example: '<strong>Word</strong>',
    read: (sent) => (typeof sent === 'string' && sent.length <= LONGEST_TEXT ? makeHTMLSafe(sent) : wrong(`a text of at most ${LONGEST_TEXT} characters`)),
};

/** An e-mail address or a phone number, in the one spelling under which the server knows people. */
export const login: Parameter<string> = {
    example: 'maya@example.com',
    read: (sent) => (typeof sent === 'string' && isLogin(sent) ? normalizeLogin(sent) : wrong('an e-mail address or phone number')),
};

export const number: Parameter<number> = {
    example: 1,
    read: (sent) => {
        const value = typeof sent === 'string' && sent.trim() !== '' ? Number(sent) : Number.NaN;
        return Number.isFinite(value) ? value : wrong('a number');
    },
};

/** Money in hundredths. */
export const amount: Parameter<number> = {
    example: 100,
    read: (sent) => {
        const value = number.read(sent);
        return Number.isInteger(value) && Math.abs(value) < LARGEST_AMOUNT ? value : wrong('an amount in whole hundredths');
    },
};

/** As tax rates hold it, such as "7.5%". */
export const percentage: Parameter<string> = {
    example: '7.5%',
    read: (sent) => (typeof sent === 'string' && /^\d+(\.\d+)?%$/.test(sent) && Number.parseFloat(sent) <= 100 ? sent : wrong('a percentage')),
};

export const currency: Parameter<string> = {
    example: CONST.CURRENCY.USD,
    read: (sent) => (typeof sent === 'string' && Object.hasOwn(getCurrencies(), sent) ? sent : wrong('the three letters of a currency')),
};

/** The day of an expense. A time may follow. */
export const day: Parameter<string> = dateMatching(/^\d{4}-\d\d-\d\d([ T][\d:.]+Z?)?$/, 'a date', '2026-01-31');

/** A time as records hold it. Such texts are compared as they are, so another form would break every order. */
export const time: Parameter<string> = dateMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d(\.\d+)?$/, 'a time', '2026-01-31 12:00:00.000');

export const flag: Parameter<boolean> = {
    example: true,
    read: (sent) => (sent === 'true' || sent === 'false' ? sent === 'true' : wrong('true or false')),
};

/** The names of all files that have come, where these are made while people are asked for them. */
export const fileNames: Parameter<string[]> = {
    example: [],
    read: () => [],
    readAll: (fields) => [...fields].flatMap(([name, sent]) => (typeof sent === 'string' ? [] : [name])),
};

export const file: Parameter<Upload> = {
    example: {name: 'x.png', type: 'image/png', content: new Uint8Array(1)} satisfies Upload,
    read: (sent) => (sent === undefined || typeof sent === 'string' ? wrong('a file') : sent),
};

/** Any JSON value. The command looks at it further. */
export const json: Parameter<unknown> = {
    example: {},
    read: (sent) => (typeof sent === 'string' ? readJSON(sent) : wrong('a JSON text')),
};

/** A list of texts: as JSON, or parted by commas, as a form writes a list. */
export const textList: Parameter<string[]> = {
    example: 'Word',
    read: (sent) => {
        if (typeof sent !== 'string') {
            return wrong('a list');
        }
        const list = sent.trim().startsWith('[') ? readJSON(sent) : sent.split(',').map((part) => part.trim());
        return Array.isArray(list) ? list.map(String).filter(Boolean) : wrong('a list');
    },
};

/** A record as JSON. Its fields are read like those of a form; others are left out. */
export function record<Shape extends ParameterShape>(shape: Shape): Parameter<ParametersOf<Shape>> {
    return {
        example: Object.fromEntries(Object.entries(shape).map(([name, {example}]) => [name, example])),
        read: (sent) => {
            const value = json.read(sent);
            if (typeof value !== 'object' || value === null) {
                return wrong('a record');
            }
            const fields = Object.entries(shape).map(([name, parameter]) => {
                try {
                    return [name, parameter.read(toSentText(Reflect.get(value, name)))];
                } catch (error) {
                    return error instanceof WrongValue ? wrong(`${error.needed} for "${name}" in a record`) : wrong('a record');
                }
            });
            // As in `readParameters`.
            return Object.fromEntries(fields) as ParametersOf<Shape>;
        },
    };
}

/** A list as JSON, of values that are all read in the same way. */
export function listOf<Value>(parameter: Parameter<Value>): Parameter<Value[]> {
    return {
        example: [parameter.example],
        read: (sent) => {
            const list = json.read(sent);
            return Array.isArray(list) ? list.map((item) => parameter.read(toSentText(item))) : wrong('a list');
        },
    };
}

/** A record as JSON with names that nobody knows beforehand, such as IDs. Their values are all read in the same way. */
export function mapOf<Value>(parameter: Parameter<Value>): Parameter<[name: string, value: Value][]> {
    return {
        example: {1: parameter.example},
        read: (sent) => {
            const value = json.read(sent);
            // What every object has, such as "constructor", is in no record that one could look up by these names.
            return typeof value === 'object' && value !== null && !Object.keys(value).some((name) => name in {})
                ? Object.entries(value).map(([name, item]) => [name, parameter.read(toSentText(item))])
                : wrong('a record');
        },
    };
}

export function oneOf<const Value extends string>(...values: Value[]): Parameter<Value> {
    return {example: values[0], read: (sent) => values.find((value) => value === sent) ?? wrong(`one of "${values.join('", "')}"`)};
}

/** A value as JSON where the app could have sent it plainly: a text comes with its quotes. */
export function asJSON<Value>(parameter: Parameter<Value>): Parameter<Value> {
    return {
        example: JSON.stringify(parameter.example),
        read: (sent) => parameter.read(isNothing(sent) ? undefined : toSentText(json.read(sent))),
    };
}

/** A form sends the words "null" and "undefined" for what the app left out. */
function isNothing(sent: SentValue | undefined): boolean {
    return sent === undefined || sent === '' || sent === 'null' || sent === 'undefined';
}

export function optional<Value>(parameter: Parameter<Value>): Parameter<Value | undefined> {
    return {
        example: parameter.example,
        read: (sent) => (isNothing(sent) ? undefined : parameter.read(sent)),
    };
}

/** For settings that can be emptied: nothing is read as null, which removes the field from its record. */
export function nullable<Value>(parameter: Parameter<Value>): Parameter<Value | null> {
    return {example: parameter.example, read: (sent) => optional(parameter).read(sent) ?? null};
}

/** Where a command looks further at what it reads, it names a value that passes. */
export function withExample<Value>(parameter: Parameter<Value>, example: unknown): Parameter<Value> {
    return {...parameter, example};
}

export function readParameters<Shape extends ParameterShape>(command: string, shape: Shape, fields: SentFields): ParametersOf<Shape> {
    const values = Object.entries(shape).map(([name, parameter]) => {
        const sent = fields.get(name);
        try {
            return [name, parameter.readAll ? parameter.readAll(fields) : parameter.read(sent)];
        } catch (error) {
            if (error instanceof WrongValue) {
                throw new Refusal(`${command} needs ${error.needed} as "${name}", and got ${describeValue(sent)}.`);
            }
            throw error;
        }
    });
    // One entry for each name of the shape, made by its own reader.
    return Object.fromEntries(values) as ParametersOf<Shape>;
}

/** Without those that a helper has added to a command's own. */
export function pickParameters<Shape extends ParameterShape>(shape: Shape, values: ParametersOf<Shape>): ParametersOf<Shape> {
    // As above.
    return Object.fromEntries(Object.keys(shape).map((name) => [name, values[name]])) as ParametersOf<Shape>;
}

/** A value out of JSON as a form would have sent it. */
export function toSentText(value: unknown): string | undefined {
    return value === undefined || value === null || typeof value === 'string' ? (value ?? undefined) : JSON.stringify(value);
}

function dateMatching(pattern: RegExp, kind: string, example: string): Parameter<string> {
    return {
        example,
        read: (sent) => (typeof sent === 'string' && pattern.test(sent) && isInCalendar(sent) ? sent : wrong(`${kind} such as ${example}`)),
    };
}

/** To the platform February 30 is a day in March. */
function isInCalendar(text: string): boolean {
    const date = parseStoredTime(text);
    return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(text.slice(0, 10));
}

function wrong(expected: string): never {
    throw new WrongValue(expected);
}

function readJSON(sent: string): unknown {
    try {
        return JSON.parse(sent);
    } catch {
        return wrong('a JSON text');
    }
}

function describeValue(sent: SentValue | undefined): string {
    if (sent === undefined) {
        return 'nothing';
    }
    return typeof sent === 'string' ? `a text of ${sent.length} characters` : 'a file';
}
