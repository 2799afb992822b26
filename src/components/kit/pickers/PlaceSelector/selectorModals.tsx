/*
 * Lets the user pick a country or a state from a searchable list in a panel. Both exported modals
 * build a table of names by code and hand it to one shared modal, which turns the picked key back
 * into a code with its name. The parent owns the visibility and the current code; a pick reaches
 * it first, and its close callback runs right after.
 */
import {useMemo} from 'react';
import {StringUtils} from '@/common/StringUtils';
import {searchOptions} from '@/common/searchOptions';
import {PushRowModal} from '@/components/kit/pickers/PushRowWithModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getCountryNames, getShortCountryNames, getStateNames} from './placeNames';

export type PlaceOption = {value: string; text: string};

type SelectorModalProps = {
    isVisible: boolean;
    /** Title of the panel. */
    label: string;
    onClose: () => void;
    onBackdropPress?: () => void;
};

type PlaceModalProps = SelectorModalProps & {names: Record<string, string>; current: string; onSelected: (option: PlaceOption) => void};

/**
 * Replaces the list's own matching once something is typed. For the code GB the searched text is
 * the code, the translated name, then UK, RU and the rest, joined without separators and
 * sanitized. The typed text is passed on as it is.
 */
function searchPlaces<Option extends PlaceOption>(options: readonly Option[], searchText: string): readonly Option[] {
    return searchOptions(
        searchText,
        options.map((option) => ({
            ...option,
            searchValue: StringUtils.sanitizeString([option.value, option.text, ...getShortCountryNames(option.value)].join('')),
        })),
    );
}

function PlaceModal({isVisible, label, onClose, onBackdropPress, names, current, onSelected}: PlaceModalProps) {
    const {translate} = useLocalize();
    return (
        <PushRowModal
            isVisible={isVisible}
            selectedOption={current}
            onOptionChange={(value) => onSelected({value, text: names[value] ?? ''})}
            onClose={onClose}
            onBackdropPress={onBackdropPress}
            optionsList={names}
            headerTitle={label}
            search={searchPlaces}
            searchInputTitle={translate('common.search')}
        />
    );
}

export function CountrySelectorModal({
    currentCountry,
    onCountrySelected,
    ...props
}: SelectorModalProps & {currentCountry: string; onCountrySelected: (option: PlaceOption) => void}) {
    const {translate, localeCompare} = useLocalize();
    // The list derives its rows from this object, so it is kept until the language functions
    // change. A new one on each render would sort and rebuild everything again.
    const names = useMemo(() => getCountryNames(translate, localeCompare), [translate, localeCompare]);
    return <PlaceModal {...props} names={names} current={currentCountry} onSelected={onCountrySelected} />;
}

export function StateSelectorModal({
    currentState,
    onStateSelected,
    ...props
}: SelectorModalProps & {currentState: string; onStateSelected: (option: PlaceOption) => void}) {
    const {translate, localeCompare} = useLocalize();
    const names = useMemo(() => getStateNames(translate, localeCompare), [translate, localeCompare]);
    return <PlaceModal {...props} names={names} current={currentState} onSelected={onStateSelected} />;
}
