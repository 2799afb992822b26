import {PressableWithFeedback} from '@/components/Pressable';
import {SelectCircle} from '@/components/SelectCircle';
import {TextWithTooltip} from '@/components/TextWithTooltip';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import type {ListItem, ListItemProps} from '../types';
import {BaseListItem, RowTexts} from './BaseListItem';

/** A title with a circle to tick. */
export function SelectableListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const styles = useThemeStyles();
    const {item, showTooltip, isDisabled, onSelectRow, onCheckboxPress} = props;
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
