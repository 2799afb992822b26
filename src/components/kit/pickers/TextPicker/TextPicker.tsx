/*
 * Shows a text as a menu row and edits it in a modal that opens on press. The modal works on a
 * form of its own, so the owner's value changes only through the save step, which reports the text
 * and then closes. Only the open state is kept here, and closing without saving reports nothing.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {type MenuItemProps, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {TextSelectorModal, type TextSelectorModalProps} from './TextSelectorModal';

/**
 * The three props left out of the modal's are set by the picker itself. What it doesn't take out
 * by name goes on to the modal, such as inputID and maxLength.
 */
export type TextPickerProps = Omit<TextSelectorModalProps, 'isVisible' | 'onClose' | 'onValueSelected'> &
    Pick<MenuItemProps, 'furtherDetails' | 'rightLabel' | 'disabled' | 'interactive' | 'numberOfLinesTitle' | 'titleStyle' | 'descriptionTextStyle'> & {
        placeholder?: string;
        errorText?: string;
        onInputChange?: (value: string) => void;
        /** Called after the form has the new text. */
        onValueCommitted?: (value: string) => void;
        wrapperStyle?: StyleProp<ViewStyle>;
        ref?: Ref<PressableInstance>;
    };

/** A field whose text is written in a panel of its own. */
export function TextPicker({
    value,
    description,
    placeholder = '',
    errorText = '',
    onInputChange,
    onValueCommitted,
    furtherDetails,
    rightLabel,
    disabled = false,
    interactive = true,
    required = false,
    customValidate,
    wrapperStyle,
    numberOfLinesTitle,
    titleStyle,
    descriptionTextStyle,
    ref,
    ...modalProps
}: TextPickerProps) {
    const [isVisible, setIsVisible] = useState(false);
    const closeModal = () => {
        // The panel stays until the keyboard is dismissed. A repeated call only sets false again,
        // which matters because the modal gives this callback to its panel both for closing and
        // for being hidden.
        KeyboardUtils.dismiss().then(() => setIsVisible(false));
    };

    const save = (text: string) => {
        // Saving Ada over Ada reports no change, but onValueCommitted still runs. An undefined
        // value differs from an empty text, so saving nothing in a field without a value does
        // report a change.
        if (text !== value) {
            onInputChange?.(text);
        }
        onValueCommitted?.(text);
        closeModal();
    };

    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                shouldShowRightIcon={interactive && !disabled}
                title={value || placeholder}
                description={description}
                furtherDetails={furtherDetails}
                rightLabel={value ? undefined : rightLabel}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                errorText={errorText}
                disabled={disabled}
                interactive={interactive}
                numberOfLinesTitle={numberOfLinesTitle}
                titleStyle={titleStyle}
                descriptionTextStyle={descriptionTextStyle}
                wrapperStyle={wrapperStyle}
                onPress={() => setIsVisible(true)}
            />
            <TextSelectorModal
                {...modalProps}
                value={value}
                description={description}
                required={required}
                customValidate={customValidate}
                isVisible={isVisible}
                onClose={closeModal}
                onValueSelected={save}
            />
        </>
    );
}
