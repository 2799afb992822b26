/*
 * Answers small questions about a category name or a workspace's categories from the arguments
 * alone, with a missing list read as empty.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {Maybe, PolicyCategories} from '@/types';

/**
 * Both search placeholder values count as missing, just like undefined and an empty name.
 */
export function isCategoryMissing(category: Maybe<string>): boolean {
    return !category || category === CONST.SEARCH.CATEGORY_EMPTY_VALUE || category === CONST.SEARCH.CATEGORY_DEFAULT_VALUE;
}

/** Names that came from an accounting system may hold character references. */
export function getDecodedCategoryName(name: string): string {
    return Str.htmlDecode(name);
}

export function getEnabledCategoriesCount(categories: Maybe<PolicyCategories>): number {
    return Object.values(categories ?? {}).filter(({enabled}) => enabled).length;
}

export function isCategoryDescriptionRequired(
    categories: Maybe<PolicyCategories>,
    category: string | undefined,
    areRulesEnabled: boolean | undefined,
): boolean {
    // A name that the list lacks yields false, not an error.
    return !!areRulesEnabled && !!category && !!categories?.[category]?.areCommentsRequired;
}
