import {type Ref, useRef, useState} from 'react';
import type {PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {PushRowModal} from './PushRowModal';

export type PushRowWithModalProps = {
    /** Key of the chosen option. */
    value?: string;
    /** Texts of the options by their keys. */
    optionsList: Readonly<Record<string, string>>;
    /** Name of the field. */
    description?: string;
    wrapperStyles?: StyleProp<ViewStyle>;
    modalHeaderTitle: string;
    searchInputTitle?: string;
    /** False: the row only shows the value. */
    shouldAllowChange?: boolean;
    errorText?: string;
    onInputChange?: (value: string, inputID?: string) => void;
    /** Another input of the form, which is emptied with every choice. */
    stateInputIDToReset?: string;
    onBlur?: () => void;
    ref?: Ref<PressableInstance>;
};

/** A field whose value is one of many options. They open in a modal. */
export function PushRowWithModal({
    value = '',
    optionsList,
    description,
    wrapperStyles,
    modalHeaderTitle,
    searchInputTitle,
    shouldAllowChange = true,
    errorText = '',
    onInputChange = () => {},
    stateInputIDToReset,
    onBlur = () => {},
    ref,
}: PushRowWithModalProps) {
    const [isVisible, setIsVisible] = useState(false);
    // Leaving the list without a choice counts as leaving the field, and makes the form check it.
    const shouldBlurOnClose = useRef(true);

    const changeOption = (optionKey: string) => {
        onInputChange(optionKey);
        shouldBlurOnClose.current = false;
        if (stateInputIDToReset) {
            onInputChange('', stateInputIDToReset);
        }
    };
    const closeModal = () => {
        if (shouldBlurOnClose.current) {
            onBlur();
        }
        KeyboardUtils.dismiss().then(() => setIsVisible(false));
    };

    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                description={description}
                title={value ? (optionsList[value] ?? '') : ''}
                shouldShowRightIcon={shouldAllowChange}
                interactive={shouldAllowChange}
                onPress={() => setIsVisible(true)}
                wrapperStyle={wrapperStyles}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                errorText={errorText}
            />
            <PushRowModal
                isVisible={isVisible}
                selectedOption={value}
                onOptionChange={changeOption}
                onClose={closeModal}
                optionsList={optionsList}
                headerTitle={modalHeaderTitle}
                searchInputTitle={searchInputTitle}
            />
        </>
    );
}
