/*
 * Lets the user pick one of several items, either from a list in the page or from a menu row that
 * opens the list in a modal. The value belongs to the parent: a choice goes out through
 * `onInputChange` and shows once the new `value` comes back. The only state kept here is whether
 * the modal is open.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {Navigation} from '@/libs/Navigation';
import type {ValuePickerItem} from './types';
import {ValueSelectionList} from './ValueSelectionList';
import {ValueSelectorModal} from './ValueSelectorModal';

export type ValuePickerProps = {
    value?: string;
    /** Name of the field and of its modal. */
    label?: string;
    items?: readonly ValuePickerItem[];
    placeholder?: string;
    errorText?: string;
    onInputChange?: (value: string | undefined) => void;
    furtherDetails?: string;
    shouldShowTooltips?: boolean;
    /** False: the list stands in the page itself. */
    shouldShowModal?: boolean;
    forwardedFSClass?: string;
    ref?: Ref<PressableInstance>;
};

/** A field whose value is one of a few. */
export function ValuePicker({
    value,
    label,
    items = [],
    placeholder = '',
    errorText = '',
    onInputChange,
    furtherDetails,
    shouldShowTooltips = true,
    shouldShowModal = true,
    forwardedFSClass,
    ref,
}: ValuePickerProps) {
    const [isVisible, setIsVisible] = useState(false);
    // The first item with this value wins. The list marks its row by object identity, so this must
    // be an object out of `items`.
    const selectedItem = items.find((item) => item.value === value);
    const closeModal = () => setIsVisible(false);

    // Choosing the current value again reports nothing but still closes the modal. The argument is
    // a row built by the list and not the original item, so rely on `value` here.
    const choose = (item: ValuePickerItem) => {
        if (item.value !== value) {
            onInputChange?.(item.value);
        }
        closeModal();
    };
    const listProps = {items, selectedItem, onItemSelected: choose, shouldShowTooltips};

    if (!shouldShowModal) {
        return <ValueSelectionList {...listProps} />;
    }
    // An item without a label shows the placeholder, and a non-empty error text also switches on
    // the error indicator.
    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                shouldShowRightIcon
                title={selectedItem?.label || placeholder}
                description={label}
                furtherDetails={furtherDetails}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                errorText={errorText}
                forwardedFSClass={forwardedFSClass}
                onPress={() => setIsVisible(true)}
            />
            <ValueSelectorModal
                {...listProps}
                isVisible={isVisible}
                label={label}
                onClose={closeModal}
                onBackdropPress={() => {
                    // The field may stand on a page that is no panel, and so stays.
                    closeModal();
                    Navigation.dismissModal();
                }}
                shouldEnableKeyboardAvoidingView={false}
            />
        </>
    );
}
