/*
 * Turns a path of item keys into positions and the list at its end, going down one level of
 * `subMenuItems` per key.
 */
import type {PopoverMenuItem} from './types';

/**
 * Siblings need different keys, as the search below takes the first match.
 */
export const getItemKey = (item: PopoverMenuItem): string => item.key ?? item.text;

type ResolvedPath = {found: false} | {found: true; indexes: number[]; itemsAtLeaf: readonly PopoverMenuItem[]};

/** Finds the sub-menu that a list of item keys leads to, the outermost first. */
export function resolveIndexPathByKeyPath(menuItems: readonly PopoverMenuItem[], keyPath: readonly string[]): ResolvedPath {
    const indexes: number[] = [];
    let itemsAtLeaf = menuItems;
    for (const key of keyPath) {
        const index = itemsAtLeaf.findIndex((item) => getItemKey(item) === key);
        if (index < 0) {
            return {found: false};
        }
        indexes.push(index);
        // An item without a sub-menu yields an empty list: ['Submit'] is found, but any further
        // key after it is not.
        itemsAtLeaf = itemsAtLeaf[index]?.subMenuItems ?? [];
    }
    return {found: true, indexes, itemsAtLeaf};
}
