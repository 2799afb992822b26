import type {Collection} from '@/korund';

/** What a selector makes of each member, under the same keys. Nothing while the collection is read. */
export function mapKorundCollectionItems<Value, Selected>(
    collection: Collection<Value> | null | undefined,
    selector: (item: Value) => Selected,
): Record<string, Selected> | undefined {
    return collection ? Object.fromEntries(Object.entries(collection).map(([key, item]) => [key, selector(item)])) : undefined;
}
