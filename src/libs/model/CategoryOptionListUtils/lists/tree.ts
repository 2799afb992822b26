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

type Node = {category?: Category; children: Map<string, Node>};

const listFamily = ({category, children}: Node): Category[] => [...(category ? [category] : []), ...[...children.values()].flatMap(listFamily)];

/** Each category with all that lie below it, at every level. Plain numbers come first at the top. */
export function sortCategories(categories: Maybe<PolicyCategories>, localeCompare: (first: string, second: string) => number): Category[] {
    const root: Node = {children: new Map()};
    // What is left of a category must not keep anybody from choosing another one.
    const named = Object.values(categories ?? {}).filter(({name}) => name);
    for (const {name, pendingAction, enabled = false} of named.sort((first, second) => localeCompare(first.name, second.name))) {
        let node = root;
        for (const level of name.split(SEPARATOR)) {
            const child = node.children.get(level) ?? {children: new Map()};
            node.children.set(level, child);
            node = child;
        }
        node.category = {name, pendingAction, enabled};
    }
    const tops = [...root.children];
    const numbers = tops.filter(([top]) => WHOLE_NUMBER.test(top)).sort(([first], [second]) => Number(first) - Number(second));
    return [...numbers, ...tops.filter(([top]) => !WHOLE_NUMBER.test(top))].flatMap(([, node]) => listFamily(node));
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
