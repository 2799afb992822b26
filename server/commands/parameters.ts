import {Refusal} from './Refusal';

export type Upload = {name: string; type: string; content: Uint8Array};

/** What a client sent: texts, as forms know nothing else, and files. */
export type SentValue = string | Upload;
export type SentFields = ReadonlyMap<string, SentValue>;

/** Turns what was sent into a value, or throws a sentence that says what is needed instead. */
export type Parameter<Value> = {readonly read: (sent: SentValue | undefined) => Value};

export type ParameterShape = Record<string, Parameter<unknown>>;

export type ParametersOf<Shape extends ParameterShape> = {[Name in keyof Shape]: Shape[Name] extends Parameter<infer Value> ? Value : never};

class WrongValue extends Error {}

export const text: Parameter<string> = {
    read: (sent) => (typeof sent === 'string' && sent !== '' ? sent : wrong('a text')),
};

/** A text that may be empty but has to be there. */
export const anyText: Parameter<string> = {
    read: (sent) => (typeof sent === 'string' ? sent : wrong('a text')),
};

export const number: Parameter<number> = {
    read: (sent) => {
        const value = typeof sent === 'string' && sent.trim() !== '' ? Number(sent) : Number.NaN;
        return Number.isFinite(value) ? value : wrong('a number');
    },
};

export const flag: Parameter<boolean> = {
    read: (sent) => (sent === 'true' || sent === 'false' ? sent === 'true' : wrong('true or false')),
};

export const file: Parameter<Upload> = {
    read: (sent) => (sent === undefined || typeof sent === 'string' ? wrong('a file') : sent),
};

/** Any JSON value. The command looks at it further. */
export const json: Parameter<unknown> = {
    read: (sent) => (typeof sent === 'string' ? readJSON(sent) : wrong('a JSON text')),
};

/** A list of texts: as JSON, or parted by commas, as a form writes a list. */
export const textList: Parameter<string[]> = {
    read: (sent) => {
        if (typeof sent !== 'string') {
            return wrong('a list');
        }
        const list = sent.trim().startsWith('[') ? readJSON(sent) : sent.split(',').map((part) => part.trim());
        return Array.isArray(list) ? list.map(String).filter(Boolean) : wrong('a list');
    },
};

export function oneOf<const Value extends string>(...values: Value[]): Parameter<Value> {
    return {read: (sent) => values.find((value) => value === sent) ?? wrong(`one of "${values.join('", "')}"`)};
}

/** A form sends the words "null" and "undefined" for what the app left out. */
export function optional<Value>(parameter: Parameter<Value>): Parameter<Value | undefined> {
    return {read: (sent) => (sent === undefined || sent === '' || sent === 'null' || sent === 'undefined' ? undefined : parameter.read(sent))};
}

export function readParameters<Shape extends ParameterShape>(command: string, shape: Shape, fields: SentFields): ParametersOf<Shape> {
    const values = Object.entries(shape).map(([name, parameter]) => {
        const sent = fields.get(name);
        try {
            return [name, parameter.read(sent)];
        } catch (error) {
            if (error instanceof WrongValue) {
                throw new Refusal(`${command} needs ${error.message} as "${name}", and got ${describeValue(sent)}.`);
            }
            throw error;
        }
    });
    // One entry for each name of the shape, made by its own reader.
    return Object.fromEntries(values) as ParametersOf<Shape>;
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
