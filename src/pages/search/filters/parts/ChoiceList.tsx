/*
 * Lets the user pick one or several of a fixed set of choices. Presses and the reset change a
 * local copy of the values, and nothing leaves the component until the footer's apply button hands
 * that copy to onSave.
 */
import {useState} from 'react';
import {Text} from '@/components/kit/basics/Text';
import {MultiSelectListItem, SelectionList, SingleSelectListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {SearchOption} from '@/libs/model/SearchUIUtils';
import {toggleValue} from '../form/values';
import {SearchFilterPageFooterButtons} from './SearchFilterPageFooterButtons';

type ChoiceListProps = {
    choices: readonly SearchOption[];
    /** A value that is no choice here is not shown, and stays. */
    initialValues: string[];
    /**
     * What the reset goes back to. It may differ from the initial values and is empty by default.
     */
    resetValues?: string[];
    isSingle: boolean;
    /** A second press on the one chosen row takes the choice back. */
    canUntick?: boolean;
    onSave: (values: string[]) => void;
};

export function ChoiceList({choices, initialValues, resetValues = [], isSingle, canUntick = false, onSave}: ChoiceListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The initial values are read on the first render only, so a later change of the prop doesn't
    // overwrite what was picked.
    const [values, setValues] = useState(initialValues);
    const press = (value: string) => {
        if (isSingle) {
            // A new choice replaces the whole list, including a stored value that has no row.
            setValues(canUntick && values.includes(value) ? [] : [value]);
        } else {
            setValues(toggleValue(values, value));
        }
    };
    return (
        <SelectionList
            data={choices.map(({text, value}) => ({text, keyForList: value, isSelected: values.includes(value)}))}
            ListItem={isSingle ? SingleSelectListItem : MultiSelectListItem}
            canSelectMultiple={!isSingle}
            onSelectRow={({keyForList}) => press(keyForList)}
            listEmptyContent={<Text style={[styles.textSupporting, styles.ph5]}>{translate('common.noResultsFound')}</Text>}
            footerContent={<SearchFilterPageFooterButtons resetChanges={() => setValues(resetValues)} applyChanges={() => onSave(values)} />}
        />
    );
}
