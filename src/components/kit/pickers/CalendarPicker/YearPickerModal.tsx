/*
 * Lists the years of a range in a panel, newest first, and narrows them by typed digits. The
 * parent builds the entries with getYearEntries and owns the visibility; only the search text is
 * kept here. Choosing a row reports the year and leaves the closing to the parent.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {type ListItem, RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {softKeyboard} from '@/platform/softKeyboard';

const MOST_DIGITS = 4;

export type YearEntry = ListItem & {value: number; text: string};

/**
 * Both ends are included: 2024 to 2026 gives three entries. A maxYear below minYear gives an empty
 * list. keyForList is the year as text, which the modal uses to find the row to focus first.
 */
export function getYearEntries(minYear: number, maxYear: number, selectedYear: number): YearEntry[] {
    return Array.from({length: Math.max(0, maxYear - minYear + 1)}, (_year, index) => minYear + index).map((value) => ({
        value,
        text: String(value),
        keyForList: String(value),
        isSelected: value === selectedYear,
    }));
}

type YearPickerModalProps = {
    isVisible: boolean;
    years: readonly YearEntry[];
    currentYear?: number;
    onYearChange: (year: number) => void;
    onClose: () => void;
};

/** Finds a year that is far away from the one in the calendar. */
export function YearPickerModal({isVisible, years, currentYear = new Date().getFullYear(), onYearChange, onClose}: YearPickerModalProps) {
    const {translate} = useLocalize();
    const [searchText, setSearchText] = useState('');
    // Matches digits anywhere in the year: of 2019 to 2022, "02" leaves 2022, 2021 and 2020.
    // filter returns a new array, so sort does not reorder the years of the parent.
    const data = years.filter(({text}) => text.includes(searchText)).sort((a, b) => b.value - a.value);

    return (
        <PanelModal
            title={translate('yearPickerPage.year')}
            isVisible={isVisible}
            onClose={onClose}
            onModalHide={() => {
                // Clearing the search on hiding lets the next opening start with the full list.
                setSearchText('');
                onClose();
            }}
            testID="YearPickerModal"
        >
            <SelectionList
                data={data}
                ListItem={RadioListItem}
                onSelectRow={({value}) => {
                    softKeyboard.dismiss();
                    onYearChange(value);
                }}
                textInputOptions={{
                    label: translate('yearPickerPage.selectYear'),
                    value: searchText,
                    // The search is compared with years written in digits, so other characters are
                    // taken out before it is stored.
                    onChangeText: (text) => setSearchText(text.replace(CONST.REGEX.NON_NUMERIC, '').trim()),
                    headerMessage: data.length > 0 ? '' : translate('common.noResultsFound'),
                    maxLength: MOST_DIGITS,
                    inputMode: CONST.INPUT_MODE.NUMERIC,
                }}
                initiallyFocusedItemKey={String(currentYear)}
                disableMaintainingScrollPosition
                shouldStopPropagation
                addBottomSafeAreaPadding
            />
        </PanelModal>
    );
}
