/*
 * Shows a title and a circle that can be pressed by itself, inside the common row frame. A press
 * on the row calls `onSelectRow`, one on the circle prefers `onCheckboxPress`. The item's
 * `isSelected` fills the circle and makes the title bold.
 */
import {SelectCircle} from '@/components/kit/buttons/SelectCircle';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ListItem, ListItemProps} from '../types';
import {BaseListItem, RowTexts} from './BaseListItem';

/** A title with a circle to tick. */
export function SelectableListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const styles = useThemeStyles();
    const {item, showTooltip, isDisabled, onSelectRow, onCheckboxPress} = props;
    // The highlight is switched off after the spread, so a caller can't turn it on. The circle is
    // no Tab stop; from the keyboard, Space on the row does its work where `onCheckboxPress` is
    // given.
    return (
        <BaseListItem {...props} shouldHighlightSelectedItem={false}>
            <RowTexts>
                <TextWithTooltip
                    shouldShowTooltip={showTooltip}
                    text={item.text ?? ''}
                    style={[styles.optionDisplayName, item.isSelected && styles.optionDisplayNameBold]}
                />
            </RowTexts>
            <PressableWithFeedback isNested tabIndex={-1} disabled={isDisabled} onPress={() => (onCheckboxPress ?? onSelectRow)(item)} style={styles.ml3}>
                <SelectCircle isChecked={!!item.isSelected} />
            </PressableWithFeedback>
        </BaseListItem>
    );
}
