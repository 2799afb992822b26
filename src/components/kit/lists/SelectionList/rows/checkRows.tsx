/*
 * Adds a check mark at the right end to a radio row, in a round form for one choice and a
 * square-cornered or indeterminate-capable form for several. The exported components only choose
 * the mark and the `Row` that draws the rest. The mark travels as `rightHandSideComponent`, which
 * makes the radio row leave out its own tick.
 */
import type {ComponentType} from 'react';
import {View} from 'react-native';
import {Checkbox, CheckboxMark} from '@/components/kit/buttons/Checkbox';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ListItem, ListItemProps} from '../types';
import {RadioListItem, SectionedRadioListItem} from './RadioListItem';

/**
 * A radius far beyond half of the box's side, so the corners meet in a circle.
 */
const ROUND = 999;

type CheckRowProps<Item extends ListItem> = ListItemProps<Item> & {Row: ComponentType<ListItemProps<Item>>};

/** A round check at the right, pressed with its row. In a disabled row it can still be pressed by itself. */
function SingleCheckRow<Item extends ListItem>({Row, wrapperStyle, ...props}: CheckRowProps<Item>) {
    const styles = useThemeStyles();
    const {item, onSelectRow, isDisabled} = props;
    // In an enabled row the mark has no press handler, so the row's own `onSelectRow` does the
    // work. The props set after the spread replace the caller's `rightHandSideComponent`, and
    // `optionRowCompact` comes after the caller's `wrapperStyle`, so it wins where they clash.
    return (
        <Row
            {...props}
            wrapperStyle={[wrapperStyle, styles.optionRowCompact]}
            rightHandSideComponent={
                <View style={styles.ml3}>
                    {isDisabled ? (
                        <Checkbox
                            isPartOfRow
                            style={styles.p0}
                            shouldSelectOnPressEnter
                            containerBorderRadius={ROUND}
                            accessibilityLabel="SingleSelectListItem"
                            isChecked={!!item.isSelected}
                            onPress={() => onSelectRow(item)}
                        />
                    ) : (
                        <CheckboxMark containerBorderRadius={ROUND} isChecked={!!item.isSelected} />
                    )}
                </View>
            }
        />
    );
}

/** A checkbox at the right, for any number of choices. */
function MultiCheckRow<Item extends ListItem>({Row, wrapperStyle, ...props}: CheckRowProps<Item>) {
    const styles = useThemeStyles();
    const {item, isDisabled, isAlternateTextMultilineSupported} = props;
    // The mark takes no presses, in a disabled row either. The padded style is for a second line
    // that may wrap; other rows get the compact one. The tint for selected rows stays off whatever
    // the caller passes.
    return (
        <Row
            {...props}
            shouldHighlightSelectedItem={false}
            wrapperStyle={[wrapperStyle, isAlternateTextMultilineSupported ? styles.optionRowWithPadding : styles.optionRowCompact]}
            rightHandSideComponent={
                <View style={styles.ml3}>
                    <CheckboxMark isChecked={!!item.isSelected} isIndeterminate={!!item.isIndeterminate} disabled={!!isDisabled} />
                </View>
            }
        />
    );
}

export function SingleSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    // The key is read from the item and replaces a `keyForList` among the props; the search
    // variants pass theirs on as given.
    return <SingleCheckRow {...props} keyForList={props.item.keyForList} Row={RadioListItem} />;
}

export function SearchSingleSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <SingleCheckRow {...props} Row={SectionedRadioListItem} />;
}

export function MultiSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <MultiCheckRow {...props} keyForList={props.item.keyForList} Row={RadioListItem} />;
}

export function SearchMultiSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <MultiCheckRow {...props} Row={SectionedRadioListItem} />;
}
