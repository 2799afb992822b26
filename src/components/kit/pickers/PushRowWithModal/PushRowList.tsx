import {useMemo, useState} from 'react';
import {StringUtils} from '@/common/StringUtils';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {getMatchScore} from '@/components/kit/pickers/CurrencySelectionList';
import {getShortCountryNames} from '@/components/kit/pickers/PlaceSelector/placeNames';
import {useLocalize} from '@/hooks/look/useLocalize';

export type PushRowListProps = {
    /** Key of the chosen option. */
    selectedOption: string;
    onOptionChange: (optionKey: string) => void;
    /** Texts of the options by their keys. */
    optionsList: Readonly<Record<string, string>>;
    searchInputTitle?: string;
    /** Finds and orders options in another way than by their texts. */
    search?: <Option extends {text: string; value: string}>(options: readonly Option[], searchText: string) => readonly Option[];
};

/** The best first: "or" is Oregon before it is California. A key, or the short name of a country, counts only as a whole: people don't see it. */
function findOptions<Option extends {text: string; value: string}>(options: readonly Option[], wanted: string): Option[] {
    const getScore = ({text, value}: Option) => {
        const hidden = [value, ...getShortCountryNames(value)].find((name) => StringUtils.sanitizeString(name) === wanted);
        return getMatchScore(StringUtils.sanitizeString(hidden ?? text), wanted);
    };
    return options
        .map((option) => ({option, score: getScore(option)}))
        .filter(({score}) => score > 0)
        .sort((a, b) => b.score - a.score)
        .map(({option}) => option);
}

/** A long list of choices with a search field. */
export function PushRowList({selectedOption, onOptionChange, optionsList, searchInputTitle, search}: PushRowListProps) {
    const {translate} = useLocalize();
    // The rows follow each key at once: Enter takes the first of them, however quickly it comes.
    const [searchValue, setSearchValue] = useState('');

    const options = useMemo(
        () => Object.entries(optionsList).map(([key, text]) => ({value: key, keyForList: key, text, isSelected: key === selectedOption})),
        [optionsList, selectedOption],
    );
    const wanted = StringUtils.sanitizeString(searchValue);
    const found = wanted ? (search?.(options, searchValue) ?? findOptions(options, wanted)) : options;

    return (
        <SelectionList
            data={found}
            ListItem={RadioListItem}
            onSelectRow={({value}) => onOptionChange(value)}
            textInputOptions={{
                label: searchInputTitle,
                value: searchValue,
                onChangeText: setSearchValue,
                headerMessage: wanted && found.length === 0 ? translate('common.noResultsFound') : '',
            }}
            shouldShowTextInput
            initiallyFocusedItemKey={selectedOption}
            addBottomSafeAreaPadding
        />
    );
}
