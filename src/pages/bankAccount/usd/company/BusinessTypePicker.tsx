/*
 * Offers the kinds of company as a menu row that opens a list in a panel. The form owns the value:
 * a new choice goes out through onInputChange and comes back as value, and only the panel's
 * visibility is kept here. Closing without a choice reports a blur.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {ValueSelectionList} from '@/components/kit/pickers/ValuePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';

type BusinessType = keyof typeof CONST.INCORPORATION_TYPES;
const TYPES = Object.keys(CONST.INCORPORATION_TYPES) as BusinessType[];
/**
 * Narrows plain text to a known type, so that a translation key can be built from it.
 */
const isBusinessType = (value: string): value is BusinessType => TYPES.some((type) => type === value);

type BusinessTypePickerProps = {
    /**
     * May be empty or a text that is no known type; the row then has no title.
     */
    value?: string;
    errorText?: string;
    label: string;
    wrapperStyle?: StyleProp<ViewStyle>;
    /**
     * Called only when the picked type differs from the present value.
     */
    onInputChange?: (type: string) => void;
    onBlur?: () => void;
    ref?: Ref<PressableInstance>;
};

export function BusinessTypePicker({value = '', errorText = '', label, wrapperStyle, onInputChange, onBlur, ref}: BusinessTypePickerProps) {
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    // The keys of the constant set the order of the list; the labels follow the current language.
    const items = TYPES.map((type) => ({value: type, label: translate(`businessInfoStep.incorporationType.${type}`)}));

    // Leaving the list without a choice counts as leaving the field.
    const close = () => {
        setIsVisible(false);
        onBlur?.();
    };

    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                shouldShowRightIcon
                title={isBusinessType(value) ? translate(`businessInfoStep.incorporationType.${value}`) : ''}
                description={label}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                errorText={errorText}
                wrapperStyle={wrapperStyle}
                onPress={() => setIsVisible(true)}
            />
            <PanelModal
                title={label}
                isVisible={isVisible}
                onClose={close}
                onBackdropPress={() => {
                    // The backdrop does more than the close button: after the panel is closed and
                    // the blur reported, the navigation is told to dismiss its modal too.
                    close();
                    Navigation.dismissModal();
                }}
                testID="BusinessTypeSelectorModal"
            >
                <ValueSelectionList
                    items={items}
                    selectedItem={items.find((item) => item.value === value)}
                    onItemSelected={(item) => {
                        // Picking the present type again closes the list without reporting a
                        // change.
                        if (item.value && item.value !== value) {
                            onInputChange?.(item.value);
                        }
                        // Visibility is set directly and not through close, because a choice made
                        // is not a field left, and close would report a blur.
                        setIsVisible(false);
                    }}
                />
            </PanelModal>
        </>
    );
}
