/*
 * Wraps a sectioned list so that a long press on a phone can open an offer to select several rows,
 * and accepting it turns that mode on. The pressed row waits in state between the press and the
 * answer, because the offer itself knows nothing of rows. The remaining props go on to the inner
 * list as they came.
 */
import {useState} from 'react';
import {type ListItem, SelectionListWithSections, type SelectionListWithSectionsProps} from '@/components/kit/lists/SelectionList';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMobileSelectionMode} from '@/hooks/lists/useMobileSelectionMode';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {turnOnMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {SelectionOffer} from './SelectionOffer';

export type SelectionListWithModalProps<Item extends ListItem> = SelectionListWithSectionsProps<Item> & {
    /** On a phone a long press offers to select several rows. */
    turnOnSelectionModeOnLongPress?: boolean;
    /** The mode has been turned on from this row. */
    onTurnOnSelectionMode?: (item?: Item) => void;
    /** Keys of the selected rows, or their logins. */
    selectedItems?: readonly string[];
    /**
     * When given, this decides instead of the navigation hook, even when it is false.
     */
    isScreenFocused?: boolean;
};

/** A list whose rows get boxes to tick after a long press on a phone. */
export function SelectionListWithModal<Item extends ListItem>({
    turnOnSelectionModeOnLongPress = false,
    onTurnOnSelectionMode,
    onLongPressRow,
    selectedItems,
    isSelected,
    isScreenFocused,
    ...props
}: SelectionListWithModalProps<Item>) {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const isFocused = useIsScreenFocused();
    const isSelecting = useMobileSelectionMode();
    const [pressedItem, setPressedItem] = useState<Item>();
    const [isModalVisible, setIsModalVisible] = useState(false);

    // The caller's handler runs on each long press, whether or not the offer then opens.
    const offerSelection = (item: Item) => {
        onLongPressRow?.(item);
        const canOffer = turnOnSelectionModeOnLongPress && isSmallScreenWidth && !isSelecting && (isScreenFocused ?? isFocused);
        if (canOffer && !item.isDisabled && !item.isDisabledCheckbox) {
            // The row is kept for turnOn, which hands it to the caller once the offer is accepted.
            setPressedItem(item);
            setIsModalVisible(true);
        }
    };
    const turnOn = () => {
        turnOnMobileSelectionMode();
        setIsModalVisible(false);
        onTurnOnSelectionMode?.(pressedItem);
    };
    const selectedKeys = new Set(selectedItems);
    // A caller's isSelected replaces the whole test, and selectedItems then has no effect.
    // Otherwise one match is enough: ['sam'] ticks the row with key '12' and login 'sam'.
    const isItemSelected =
        isSelected ?? ((item: Item) => !!item.isSelected || selectedKeys.has(item.keyForList) || (!!item.login && selectedKeys.has(item.login)));

    return (
        <>
            <SelectionListWithSections {...props} isSelected={isItemSelected} onLongPressRow={offerSelection} />
            <SelectionOffer isVisible={isModalVisible} onClose={() => setIsModalVisible(false)} onSelect={turnOn} />
        </>
    );
}
