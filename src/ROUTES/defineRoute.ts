import {warnAboutRoute} from './warnings';

/** A value that goes into a path segment. An empty one is written as it is, so that a caller never has to handle a failure. */
export type PathValue = string | number | undefined;

type QueryValue = string | number | boolean | undefined;

/** The name in a segment such as ":policyID", ":stepToOpen?" or ":reportActionID(\\d+)?". */
type ParameterName<Segment extends string> = Segment extends `:${infer Name}(${string}`
    ? Name
    : Segment extends `:${infer Name}?`
      ? Name
      : Segment extends `:${infer Name}`
        ? Name
        : never;

type Segments<Pattern extends string> = Pattern extends `${infer Head}/${infer Rest}` ? Head | Segments<Rest> : Pattern;

type PathParameterName<Pattern extends string> = ParameterName<Segments<Pattern>>;

type RequiredParameterName<Pattern extends string> = ParameterName<Exclude<Segments<Pattern>, `${string}?`>>;

/** What the screen of a route reads: texts, and only the required segments are certain to be there. */
export type RouteParams<Pattern extends string, Values> = {[Name in RequiredParameterName<Pattern>]: string} & {
    [Name in Exclude<keyof Values & string, RequiredParameterName<Pattern>>]?: string;
};

export type RouteObject<Pattern extends string = string, Args extends never[] | unknown[] = never[], Params = unknown> = {
    /** The pattern that the linking configuration registers for the screen. */
    readonly route: Pattern;
    /** Builds the path of the screen for these values. */
    readonly getRoute: (...args: Args) => string;
    /** Carries the type of the screen's parameters; no object has it. */
    readonly params?: Params;
};

type RouteWarning<Name extends string> = {needs: readonly Name[]; message: string};

/** Lone halves of surrogate pairs, which come from cut emoji, cannot be encoded. */
const LONE_SURROGATE = /[\uD800-\uDBFF](?![\uDC00-\uDFFF])|(?<![\uD800-\uDBFF])[\uDC00-\uDFFF]/g;

export function replaceLoneSurrogates(text: string): string {
    return text.replace(LONE_SURROGATE, '\uFFFD');
}

function encodePathValue(value: string | number | boolean): string {
    return encodeURIComponent(replaceLoneSurrogates(String(value)));
}

function isEmptyValue(value: QueryValue): boolean {
    return value === undefined || value === '';
}

/**
 * Appends the route that the opened page goes back to. It is encoded as a whole, so a route that carries a query, even a `backTo` of its own, stays one value.
 */
export function getUrlWithBackToParam(url: string, backTo?: string, shouldEncode = true): string {
    if (!backTo) {
        return url;
    }
    return `${url}${url.includes('?') ? '&' : '?'}backTo=${shouldEncode ? encodePathValue(backTo) : backTo}`;
}

/** Appends the pairs that have a value, in their order; `backTo` is always the last one. */
export function withQuery(url: string, {backTo, ...pairs}: Record<string, QueryValue>): string {
    const query = Object.entries(pairs)
        .filter(([, value]) => !isEmptyValue(value))
        .map(([name, value]) => `${name}=${encodePathValue(value ?? '')}`)
        .join('&');
    const urlWithPairs = query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
    return getUrlWithBackToParam(urlWithPairs, backTo === undefined ? undefined : String(backTo));
}

/** Sets one value in the query of a path, in place of the one that it had. A picker hands its choice back that way. */
export function appendParam(url: string, name: string, value: string): string {
    const [path = '', ...query] = url.split('?');
    const otherPairs = query
        .join('?')
        .split('&')
        .filter((pair) => pair && pair.split('=')[0] !== name);
    return `${path}?${[...otherPairs, `${name}=${encodePathValue(value)}`].join('&')}`;
}

type PatternSegment = {text: string; parameter?: string; isOptional?: boolean};

function readPattern(pattern: string): PatternSegment[] {
    return pattern.split('/').map((text) => {
        const parameter = /^:(\w+)/.exec(text)?.[1];
        return parameter ? {text, parameter, isOptional: text.endsWith('?')} : {text};
    });
}

/**
 * Defines a route with parameters. `toValues` takes the builder's arguments and names them: values whose name stands in the pattern become its segments,
 * all others pairs of the query. The pattern, the builder and the parameters of the screen thus cannot drift apart.
 *
 * @param warnings what the log is told when one of the needed values is empty; the path is built all the same
 */
export function defineRoute<
    const Pattern extends string,
    Args extends unknown[],
    Values extends Record<PathParameterName<Pattern>, PathValue> & Record<string, QueryValue>,
>(
    pattern: Pattern,
    toValues: (...args: Args) => Values,
    warnings: ReadonlyArray<RouteWarning<keyof Values & string>> = [],
): RouteObject<Pattern, Args, RouteParams<Pattern, Values>> {
    // Read when a path is built for the first time: most of the routes are never used in a run.
    let segments: PatternSegment[] | undefined;

    return {
        route: pattern,
        getRoute: (...args) => {
            const values = toValues(...args);
            for (const {needs, message} of warnings) {
                if (needs.some((name) => isEmptyValue(values[name]))) {
                    warnAboutRoute(message, Object.fromEntries(needs.map((name) => [name, values[name]])));
                }
            }

            const pairs: Record<string, QueryValue> = {...values};
            const path: string[] = [];
            segments ??= readPattern(pattern);
            for (const {text, parameter, isOptional} of segments) {
                if (!parameter) {
                    path.push(text);
                    continue;
                }
                const value = pairs[parameter] ?? '';
                delete pairs[parameter];
                if (value !== '' || !isOptional) {
                    path.push(encodePathValue(value));
                }
            }
            return withQuery(path.join('/'), pairs);
        },
    };
}
