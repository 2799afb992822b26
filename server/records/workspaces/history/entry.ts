import type {OriginalMessagePolicyChangeLog, ReportActionName} from '@/types';

/** One line of a workspace's history. The app makes its words from the details, in the language of each reader. */
export type Entry = {
    actionName: ReportActionName;
    details: OriginalMessagePolicyChangeLog & {submittersAccountIDs?: number[]};
    /** For one person alone, in place of the admins. */
    toldTo?: string;
};

export type Change<Value> = {before: Value; after: Value};

type Named<Value> = Readonly<Record<string, Value>>;

/** What two lists by name have of each other: the entries of one alone, and those of both that aren't the same. */
export function compareLists<Value>({before, after}: Change<Named<Value> | undefined>) {
    const [earlier, later] = [Object.entries(before ?? {}), Object.entries(after ?? {})];
    return {
        removed: earlier.filter(([name]) => !Object.hasOwn(after ?? {}, name)),
        added: later.filter(([name]) => !Object.hasOwn(before ?? {}, name)),
        kept: later.flatMap(([name, value]) => {
            const former = Object.hasOwn(before ?? {}, name) ? before?.[name] : undefined;
            return former === undefined ? [] : [{name, before: former, after: value}];
        }),
    };
}

type Field = {field: string; oldValue: string | number | boolean | undefined; newValue: string | number | boolean | undefined};

/** The fields that have changed. An empty text is as good as none. */
export function listChangedFields(fields: ReadonlyArray<readonly [field: string, before: Field['oldValue'], after: Field['newValue']]>): Field[] {
    return fields.filter(([, before, after]) => (before ?? '') !== (after ?? '')).map(([field, oldValue, newValue]) => ({field, oldValue, newValue}));
}
