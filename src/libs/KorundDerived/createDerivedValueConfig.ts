import type {AnyKorundKey, KorundKey, StoredValue} from '@/korund';

export type DerivedValueContext<Value> = {
    /** What the last computation gave. Nothing the first time: then all is to be computed. */
    currentValue: Value | undefined;
    /** What has changed since then: by key of the dependency the changed member keys, of which a plain key has none. */
    changes: ReadonlyMap<string, ReadonlySet<string>>;
};

export type DerivedValueConfig<Value, Dependencies extends readonly AnyKorundKey[]> = {
    key: KorundKey<Value>;
    dependencies: Dependencies;
    /** Gets the values of the dependencies in their order. */
    compute: (values: {[Index in keyof Dependencies]: StoredValue<Dependencies[Index]> | undefined}, context: DerivedValueContext<Value>) => Value;
};

/** Describes a record of the store that is computed from others. */
export function createDerivedValueConfig<Value, const Dependencies extends readonly AnyKorundKey[]>(
    config: DerivedValueConfig<Value, Dependencies>,
): DerivedValueConfig<Value, Dependencies> {
    return config;
}
