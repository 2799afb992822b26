/*
 * Builds the sections of a category picker from the categories, the current choice, the recently
 * used names and a search text. Enabled categories are first split into chosen and remaining ones.
 * The result then depends on the first case that applies: nothing enabled, a search, a short list
 * or a long one. `getCategoryOptionTree` turns each group into rows, either as full names on one
 * line or as an indented tree.
 */
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import type {Translate} from '@/languages';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils/facts/categories';
import type {Maybe, PolicyCategories} from '@/types';
import {type Category, type CategoryRow, canChooseCategory, getCategoryOptionTree, sortCategories} from './tree';

/** `shouldShow` is about the title, and `indexOffset` counts the section's own rows. */
export type CategorySection = {title: string; shouldShow: boolean; data: CategoryRow[]; indexOffset: number};

type CategoryQuery = {
    /**
     * Needed even when `sortedCategories` is given, since recent names are checked against it.
     */
    categories: Maybe<PolicyCategories>;
    localeCompare: (first: string, second: string) => number;
    translate: Translate;
    searchValue?: string;
    selectedOptions?: readonly Category[];
    recentlyUsedCategories?: readonly string[];
    maxRecentReportsToShow?: number;
    /** What `sortCategories` gave before, so that a typed letter sorts nothing. */
    sortedCategories?: readonly Category[];
};

const buildSection = (title: string, shouldShow: boolean, data: CategoryRow[]): CategorySection => ({title, shouldShow, data, indexOffset: data.length});

/** The chosen categories, the recent ones of a long list and the tree of all others; or what a search finds. */
export function getCategoryListSections({
    categories,
    localeCompare,
    translate,
    searchValue = '',
    selectedOptions = [],
    recentlyUsedCategories = [],
    maxRecentReportsToShow = CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW,
    sortedCategories = sortCategories(categories, localeCompare),
}: CategoryQuery): CategorySection[] {
    const enabled = sortedCategories.filter((category) => category.enabled);
    // A chosen category takes its current record from the list. One that is off or gone is kept
    // with `enabled: false`, so its row stays visible but disabled.
    const selected = selectedOptions.map((option) => ({...(enabled.find(({name}) => name === option.name) ?? {...option, enabled: false}), isSelected: true}));
    const selectedNames = new Set(selected.map(({name}) => name));
    const remaining = enabled.filter(({name}) => !selectedNames.has(name));
    const selectedSections = selected.length > 0 ? [buildSection('', false, getCategoryOptionTree(selected, true))] : [];

    // This comes before the search, so with nothing enabled the choice is shown whatever the
    // search text is.
    if (enabled.length === 0 && selected.length > 0) {
        return selectedSections;
    }
    if (searchValue) {
        // Names are decoded before matching, so that 'R&D' finds a category stored as 'R&amp;D'.
        const found = tokenizedSearch([...selected, ...remaining], searchValue, ({name}) => [getDecodedCategoryName(name)]);
        return [buildSection('', true, getCategoryOptionTree(found, true))];
    }
    // The chosen ones are passed along because a chosen parent is no longer in `remaining`. With
    // 'Food' chosen, 'Food: Lunch' still gets its heading, marked as selected.
    const tree = getCategoryOptionTree(remaining, false, selected);
    // The chosen categories count too, so choosing one doesn't make a long list short.
    if (enabled.length < CONST.STANDARD_LIST_ITEM_LIMIT) {
        return [...selectedSections, buildSection('', false, tree)];
    }
    // Filtering before the cut keeps unusable names from taking up places.
    const recent = recentlyUsedCategories
        .filter((name) => !selectedNames.has(name) && canChooseCategory(categories?.[name]))
        .slice(0, maxRecentReportsToShow)
        .map((name) => ({name, enabled: true}));
    const recentSections = recent.length > 0 ? [buildSection(translate('common.recent'), true, getCategoryOptionTree(recent, true))] : [];
    return [...selectedSections, ...recentSections, buildSection(translate('common.all'), true, tree)];
}
