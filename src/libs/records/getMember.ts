import {type CollectionKey, Korund} from '@/korund';

/** One record of a collection as it is now, and nothing without an ID. */
export function getMember<Value>(collection: CollectionKey<Value>, id: string | number | null | undefined): Value | undefined {
    return id ? Korund.getMember(collection, String(id)) : undefined;
}
