/*
 * Turns the filters in the table's context into a wrapping row of dropdown buttons.
 * buildFilterItems makes a label and a popup for each filter, and a choice in a popup goes back
 * through updateFilter to the table. The changed activeFilters then give new items with new
 * labels.
 */
import {useMemo} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {DropdownButton} from '@/components/kit/buttons/DropdownButton';
import {useTableContext} from '@/hooks/lists/useTableContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {buildFilterItems} from './buildFilterItems';

/** A button for each filter of the table. */
export function TableFilterButtons({style}: {style?: StyleProp<ViewStyle>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {filterConfig, activeFilters, tableMethods} = useTableContext();
    // Taken out on its own, so that the memo below depends on this function and not on the object
    // that holds it.
    const {updateFilter} = tableMethods;
    // Shown on a multi-select filter while nothing is chosen in it.
    const emptyLabel = translate('common.all');
    // The popups are components, so they must stay the same ones while they are open.
    const items = useMemo(
        () => buildFilterItems(filterConfig, activeFilters, (key, value) => updateFilter?.({key, value}), emptyLabel),
        [filterConfig, activeFilters, updateFilter, emptyLabel],
    );
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap2, style]}>
            {items.map(({key, label, value, PopoverComponent}) => (
                <DropdownButton key={key} label={label} value={value} PopoverComponent={PopoverComponent} testID={`table-filter-${key}`} />
            ))}
        </View>
    );
}
