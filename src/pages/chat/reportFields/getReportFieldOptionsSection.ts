/*
 * Sorts the options of a list field into titled sections, each with the number of rows that stand
 * before it. A search replaces them all with one untitled section of matches.
 */
import {tokenizedSearch} from '@/common/tokenizedSearch';
import type {Translate} from '@/languages';

type SectionsConfig = {
    options: readonly string[];
    recentlyUsedOptions: readonly string[];
    selectedOptions: ReadonlyArray<{text?: string; keyForList?: string; name?: string}>;
    searchValue: string;
    translate: Translate;
};

export function getReportFieldOptions(values: readonly string[]) {
    return values.map((value) => ({text: value, keyForList: value, searchText: value, tooltipText: value, isDisabled: false}));
}

const toSection = (title: string, indexOffset: number, values: readonly string[]) => ({
    title,
    shouldShow: true,
    indexOffset,
    data: getReportFieldOptions(values),
});

/** The chosen value, the recent ones, then all others. A search has one section only. */
export function getReportFieldOptionsSection({options, recentlyUsedOptions, selectedOptions, searchValue, translate}: SectionsConfig) {
    // Only the options are searched, so recent values that are no longer options do not turn up.
    if (searchValue) {
        return [
            toSection(
                '',
                0,
                tokenizedSearch(options, searchValue, (option) => [option]),
            ),
        ];
    }
    // An empty text is not nullish, so it stops the fallback to the key or name and is then
    // filtered out.
    const selected = selectedOptions.map(({text, keyForList, name}) => text ?? keyForList ?? name ?? '').filter(Boolean);
    const unselected = (values: readonly string[]) => values.filter((value) => !selected.includes(value));
    const recent = unselected(recentlyUsedOptions);
    // Recent values stay in the last section too; only chosen ones are taken out. One chosen and
    // two recent rows make that section start at 3. It is returned even when empty.
    return [
        ...(selected.length > 0 ? [toSection('', 0, selected)] : []),
        ...(recent.length > 0 ? [toSection(translate('common.recent'), selected.length, recent)] : []),
        toSection(translate('common.all'), selected.length + recent.length, unselected(options)),
    ];
}
