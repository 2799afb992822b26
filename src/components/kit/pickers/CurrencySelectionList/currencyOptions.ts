/*
 * Makes the rows of a currency list and arranges them. getCurrencyOptions drops what can't be
 * chosen and marks the choice; getCurrencySections takes those rows and either ranks them by a
 * search or splits them by that mark. The names depend on the language that IntlStore holds at the
 * time of the call, not on the arguments alone.
 */
import type {ListItem, Section} from '@/components/kit/lists/SelectionList';
import {IntlStore} from '@/languages';
import {getCurrencyLabel} from '@/libs/text/CurrencyUtils';
import type {CurrencyList} from '@/types';
import {getMatchScore} from './getMatchScore';

export type CurrencyListItem = ListItem & {currencyName: string; text: string; currencyCode: string};

type Choices = {
    initiallySelectedCurrencyCode?: string;
    selectedCurrencies?: readonly string[];
    excludedCurrencies?: readonly string[];
};

/** A row for each currency that can be chosen. One that is no longer in use stays as long as it is the choice. */
export function getCurrencyOptions(
    currencies: CurrencyList | undefined,
    {initiallySelectedCurrencyCode, selectedCurrencies = [], excludedCurrencies = []}: Choices,
): CurrencyListItem[] {
    return Object.entries(currencies ?? {}).flatMap(([currencyCode, currency]) => {
        const isSelected = currencyCode === initiallySelectedCurrencyCode || selectedCurrencies.includes(currencyCode);
        // The exclusion comes first and drops even a chosen currency, while being retired drops
        // one that isn't chosen.
        if (excludedCurrencies.includes(currencyCode) || (currency?.retired && !isSelected)) {
            return [];
        }
        const currencyName = IntlStore.getCurrencyName(currencyCode) ?? currency?.name ?? '';
        return [
            {
                currencyName,
                text: getCurrencyLabel(currencyCode),
                alternateText: currencyName,
                currencyCode,
                keyForList: currencyCode,
                isSelected,
            },
        ];
    });
}

type SectionTitles = {recents: string; all: string};

/** The results of a search, best first; without one the choice, what was chosen lately, and all others. */
export function getCurrencySections(
    options: readonly CurrencyListItem[],
    searchText: string,
    recentlyUsedCurrencies: readonly string[],
    titles: SectionTitles,
): Section<CurrencyListItem>[] {
    const wanted = searchText.trim();
    if (wanted) {
        // A row counts with the best of its three scores: "eur" equals the code EUR and gives 3,
        // whatever the name gives. The sort is stable, so equal scores keep the order of the list.
        const found = options
            .map((option) => ({
                option,
                score: Math.max(getMatchScore(option.currencyCode, wanted), getMatchScore(option.currencyName, wanted), getMatchScore(option.text, wanted)),
            }))
            .filter(({score}) => score > 0)
            .sort((a, b) => b.score - a.score);
        return [{data: found.map(({option}) => option)}];
    }
    const selected = options.filter(({isSelected}) => isSelected);
    const others = options.filter(({isSelected}) => !isSelected);
    // Follows the order of the codes, not that of the list. A code that has no row, or is the
    // choice already, adds nothing.
    const recent = recentlyUsedCurrencies.flatMap((code) => others.filter(({currencyCode}) => currencyCode === code));
    // The rows in recent are the same objects as in others, which is why includes can tell them
    // apart.
    return [{data: selected}, {title: titles.recents, data: recent}, {title: titles.all, data: others.filter((option) => !recent.includes(option))}];
}
