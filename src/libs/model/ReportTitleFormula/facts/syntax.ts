import type {Maybe, PolicyReportField, ValueOf} from '@/types';

export const FORMULA_PART_TYPES = {REPORT: 'report', FIELD: 'field', USER: 'user', FREETEXT: 'freetext'} as const;

/** "{report:submit:from:email|frontpart}" has the type "report", the path "submit", "from", "email" and one function. */
export type FormulaPart = {
    /** As it was written. */
    definition: string;
    type: ValueOf<typeof FORMULA_PART_TYPES>;
    fieldPath: string[];
    functions: string[];
};

/** Where the outermost groups begin and end. A backslash makes the next character an ordinary one. */
function findGroups(text: string, open: string, close: string): Array<[start: number, end: number]> {
    const groups: Array<[number, number]> = [];
    let depth = 0;
    let start = 0;
    for (let index = 0; index < text.length; index++) {
        const character = text[index];
        if (character === '\\') {
            index++;
        } else if (character === open) {
            start = depth === 0 ? index : start;
            depth++;
        } else if (character === close && depth > 0) {
            depth--;
            if (depth === 0) {
                groups.push([start, index + 1]);
            }
        }
    }
    return groups;
}

/** The outermost groups of a text, each with its braces. */
export function extract(text: Maybe<string>, open = '{', close = '}'): string[] {
    return typeof text === 'string' ? findGroups(text, open, close).map(([start, end]) => text.slice(start, end)) : [];
}

const freeText = (definition: string): FormulaPart => ({definition, type: FORMULA_PART_TYPES.FREETEXT, fieldPath: [], functions: []});

export function parsePart(definition: string): FormulaPart {
    const inner = definition.startsWith('{') && definition.endsWith('}') ? definition.slice(1, -1).trim() : '';
    if (!inner) {
        return freeText(definition);
    }
    const [path = '', ...functions] = inner.split('|');
    const [head = '', ...fieldPath] = path.split(':');
    const type = Object.values(FORMULA_PART_TYPES).find((name) => name === head.toLowerCase()) ?? FORMULA_PART_TYPES.FREETEXT;
    return {definition, type, fieldPath, functions};
}

/** Every text is a formula: what isn't understood is free text. */
export function parse(formula: Maybe<string>): FormulaPart[] {
    if (typeof formula !== 'string' || !formula.trim()) {
        return [];
    }
    const parts: FormulaPart[] = [];
    let position = 0;
    for (const [start, end] of findGroups(formula, '{', '}')) {
        parts.push(freeText(formula.slice(position, start)), parsePart(formula.slice(start, end)));
        position = end;
    }
    return [...parts, freeText(formula.slice(position))].filter(({definition}) => definition);
}

function getReferencedFields(formula: string): string[] {
    return parse(formula).flatMap(({type, fieldPath}) => (type === FORMULA_PART_TYPES.FIELD && fieldPath[0]?.trim()) || []);
}

/** Whether a field's formula leads, through the formulas of other fields, back to itself or into a loop. */
export function hasCircularReferences(
    formula: string,
    fieldName: string,
    fieldList: Maybe<Record<string, Pick<PolicyReportField, 'name' | 'defaultValue'>>>,
): boolean {
    const formulas = new Map(Object.values(fieldList ?? {}).map(({name, defaultValue}) => [name, defaultValue ?? '']));
    const onPath = new Set<string>();
    // Fields that many others refer to are walked once.
    const sound = new Set<string>();

    const leadsInCircle = (name: string, text: string): boolean => {
        onPath.add(name);
        const isCircular = getReferencedFields(text).some((next) => onPath.has(next) || (!sound.has(next) && leadsInCircle(next, formulas.get(next) ?? '')));
        onPath.delete(name);
        sound.add(name);
        return isCircular;
    };
    return formulas.size > 0 && leadsInCircle(fieldName, formula);
}

function cut(value: string, startWord = '', lengthWord = ''): string {
    const start = Number.parseInt(startWord, 10) || 0;
    return lengthWord ? value.substring(start, start + Number.parseInt(lengthWord, 10) || 0) : value.substring(start);
}

/** What stands after a "|". An unknown function changes nothing. */
export function applyFunction(value: string, functionText: string): string {
    const [name = '', ...words] = functionText.split(':');
    switch (name.toLowerCase()) {
        case 'frontpart':
            return value.trim().split(value.includes('@') ? '@' : ' ')[0] ?? '';
        case 'domain':
            return value.trim().split('@')[1] ?? '';
        case 'substr':
            return cut(value, words[0], words[1]);
        default:
            return value;
    }
}
