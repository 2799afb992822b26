/*
 * Shows the label of the present value in a menu row and lets the user change it in a side panel.
 * The value belongs to the caller: a choice is handed to `onChoose`, and the row changes when the
 * caller passes the new value back. The component itself remembers just whether the panel is open.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {MenuItemWithTopDescription, type MenuItemWithTopDescriptionProps} from '@/components/kit/menus/MenuItem';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * These three are handed on to the row, but `rightLabel` appears there only as long as there is no
 * value.
 */
export type ChoiceFieldProps<Value extends string> = Pick<MenuItemWithTopDescriptionProps, 'brickRoadIndicator' | 'rightLabel' | 'wrapperStyle'> & {
    /** Of the panel. */
    testID: string;
    /** Names the row, and the panel that it opens. */
    label?: string;
    /** Above the choices. */
    subtitle?: string;
    /**
     * A plain string, wider than `Value`, so something outside the choices can be passed. The row
     * then has an empty title and no choice is marked.
     */
    value?: string;
    /**
     * `value` is also the key of the list row, so two choices must not share one.
     */
    choices: ReadonlyArray<{value: Value; label: string; description?: string}>;
    /**
     * An empty string counts as no error.
     */
    errorText?: string;
    /** The present value can be chosen too. */
    onChoose: (value: Value) => void;
    /**
     * Leads to the row, not to the panel.
     */
    ref?: Ref<PressableInstance>;
};

/** A row that shows one of a few values, and opens them beside the page. */
export function ChoiceField<Value extends string>({
    testID,
    label = '',
    subtitle,
    value,
    choices,
    errorText,
    rightLabel,
    onChoose,
    ref,
    ...row
}: ChoiceFieldProps<Value>) {
    const styles = useThemeStyles();
    const [isVisible, setIsVisible] = useState(false);
    // Used for the close button, the backdrop, the end of the hiding and a finished choice;
    // calling it again on a closed panel changes nothing.
    const close = () => setIsVisible(false);
    // The error dot is set before `row` is spread, so a `brickRoadIndicator` from the caller
    // replaces it. The properties after the spread cannot be replaced that way.
    return (
        <>
            <MenuItemWithTopDescription
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                {...row}
                ref={ref}
                rightLabel={value ? undefined : rightLabel}
                shouldShowRightIcon
                description={label}
                title={choices.find((choice) => choice.value === value)?.label ?? ''}
                errorText={errorText || undefined}
                onPress={() => setIsVisible(true)}
            />
            <PanelModal title={label} isVisible={isVisible} onClose={close} onModalHide={close} onBackdropPress={close} testID={testID}>
                {!!subtitle && <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{subtitle}</Text>}
                <SelectionList
                    data={choices.map((choice) => ({
                        value: choice.value,
                        keyForList: choice.value,
                        text: choice.label,
                        alternateText: choice.description,
                        isSelected: choice.value === value,
                    }))}
                    ListItem={RadioListItem}
                    initiallyFocusedItemKey={value}
                    onSelectRow={(choice) => {
                        // The caller hears of the choice first, then the panel closes without
                        // waiting for what the caller does with it. Choosing the value that is
                        // already set takes the same path.
                        onChoose(choice.value);
                        close();
                    }}
                    shouldSingleExecuteRowSelect
                    isRowMultilineSupported
                    addBottomSafeAreaPadding
                />
            </PanelModal>
        </>
    );
}
