import type {PluralForms, TranslationLeaf} from '../../src/languages/types';

/** What every value of a call is, to reach the branches of a text. The texts of both languages are called with the same. */
const VALUES: Readonly<Record<string, (name: string) => unknown>> = {
    names: (name) => `⟪${name}⟫`,
    'lists of names': (name) => [`⟪${name}⟫`, `⟪${name} 2⟫`],
    'two of each': () => 2,
    'one of each': () => 1,
    yes: () => true,
    nothing: () => undefined,
};

/** Whether a text names its values. One that hands the record on as it is doesn't show that, the same text of another language may. */
export const isRecordOfValues = (leaf: TranslationLeaf) => typeof leaf === 'function' && /^(async )?\(\s*\{/.test(leaf.toString());

type Outcome = string | PluralForms | Error;
type TextFunction = Exclude<TranslationLeaf, string>;
type MakeValue = (name: string) => unknown;

function call(leaf: TextFunction, makeValue: MakeValue, takesRecord: boolean): Outcome {
    const parameters = takesRecord
        ? [new Proxy({}, {get: (_target, name) => makeValue(String(name))})]
        : ['first', 'second', 'third'].map((place) => makeValue(place));
    try {
        // Values that are never passed can lead to no text at all.
        return leaf(...(parameters as never[])) ?? new Error('there is no text for these values');
    } catch (error) {
        return error as Error;
    }
}

const COUNTS = [0, 1, 2, 5, 22];

/** What stands there for a count. The texts of some languages read it from the values as well. */
function showCount(leaf: TextFunction, makeValue: MakeValue, takesRecord: boolean, count: number, rules: Intl.PluralRules) {
    const forms = call(leaf, (name) => (name === 'count' ? count : makeValue(name)), takesRecord);
    if (typeof forms === 'string' || forms instanceof Error) {
        return forms;
    }
    const form = forms[rules.select(count)] ?? forms.other;
    return typeof form === 'function' ? form(count) : form;
}

/** The texts that a leaf shows, by how it was called. A way that it isn't made for gives an error. */
export function showSamples(leaf: TranslationLeaf, locale: string, takesRecord: boolean): ReadonlyMap<string, string | Error> {
    if (typeof leaf === 'string') {
        return new Map([['as it is', leaf]]);
    }
    const rules = new Intl.PluralRules(locale);
    return new Map(
        Object.entries(VALUES).flatMap(([title, makeValue]): Array<[string, string | Error]> => {
            const outcome = call(leaf, makeValue, takesRecord);
            if (typeof outcome === 'string' || outcome instanceof Error) {
                return [[title, outcome]];
            }
            return COUNTS.map((count) => [`${title}, count ${count}`, showCount(leaf, makeValue, takesRecord, count, rules)]);
        }),
    );
}
