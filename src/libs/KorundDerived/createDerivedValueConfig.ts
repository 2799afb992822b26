import type {KorundKey} from '@/korund';

export type DerivedValueConfig<Value> = {
    key: KorundKey<Value>;
    /** Reads the store as it likes: what it reads is what the record depends on. */
    compute: () => Value;
};

/** Describes a record of the store that is computed from others, and only while somebody asks for it. */
export function createDerivedValueConfig<Value>(config: DerivedValueConfig<Value>): DerivedValueConfig<Value> {
    return config;
}
