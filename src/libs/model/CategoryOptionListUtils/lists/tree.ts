import {CONST} from '@/CONST';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils/facts/categories';
import type {Maybe, PendingAction, PolicyCategories} from '@/types';

const {INDENTS, PARENT_CHILD_SEPARATOR: SEPARATOR} = CONST;

const WHOLE_NUMBER = /^(0|[1-9]\d*)$/;

export type Category = {name: string; enabled?: boolean; pendingAction?: PendingAction | null; isSelected?: boolean};

export type CategoryRow = {
    /** With one indent for each level above it. */
    text: string;
    /** The full name, like `searchText`. */
    keyForList: string;
    searchText: string;
    tooltipText: string;
    isDisabled: boolean;
    isSelected: boolean;
    pendingAction?: PendingAction | null;
};

export function canChooseCategory(category: Maybe<Category>): boolean {
    return !!category?.enabled && category.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
}

/** Each category at the top with all that lie below it. Plain numbers come first. */
export function sortCategories(categories: Maybe<PolicyCategories>, localeCompare: (first: string, second: string) => number): Category[] {
    const families = new Map<string, Category[]>();
    for (const {name, pendingAction, enabled = false} of Object.values(categories ?? {}).sort((first, second) => localeCompare(first.name, second.name))) {
        const [top = ''] = name.split(SEPARATOR, 1);
        const family = families.get(top) ?? [];
        family.push({name, pendingAction, enabled});
        families.set(top, family);
    }
    const tops = [...families.keys()];
    const numbers = tops.filter((top) => WHOLE_NUMBER.test(top)).sort((first, second) => Number(first) - Number(second));
    return [...numbers, ...tops.filter((top) => !WHOLE_NUMBER.test(top))].flatMap((top) => families.get(top) ?? []);
}

function buildRow(path: string, level: string, depth: number, state: Maybe<Category>, pendingAction: Category['pendingAction']): CategoryRow {
    const name = getDecodedCategoryName(level);
    return {
        text: `${INDENTS.repeat(depth)}${name}`,
        keyForList: path,
        searchText: path,
        tooltipText: name,
        isDisabled: !canChooseCategory(state),
        isSelected: !!state?.isSelected,
        pendingAction,
    };
}

/** A row for each category. In a tree, a parent that is not in the list itself gets a row that can't be chosen. */
export function getCategoryOptionTree(
    options: readonly Category[] | Readonly<Record<string, Category>>,
    isOneLine = false,
    selectedOptions: readonly Category[] = [],
): CategoryRow[] {
    const rows = new Map<string, CategoryRow>();
    for (const option of Object.values(options)) {
        const levels = isOneLine ? [option.name] : option.name.split(SEPARATOR);
        for (const [depth, level] of levels.entries()) {
            const path = levels.slice(0, depth + 1).join(SEPARATOR);
            if (!level || rows.has(path)) {
                continue;
            }
            const selected = selectedOptions.find(({name}) => name === path);
            const state = depth === levels.length - 1 ? option : selected && {...selected, isSelected: true};
            rows.set(path, buildRow(path, level, depth, state, option.pendingAction));
        }
    }
    return [...rows.values()];
}
