/*
 * Shows the label of the chosen item on a line and opens a menu with all items when it is pressed.
 * The press waits for calculatePopoverPosition and stores the result; that position is also the
 * sign that the menu is open, and onClose removes it. The choice itself stays with the parent: it
 * goes out through onInputChange and shows on the line once it returns as value.
 */
import {useRef, useState} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {PopoverMenu} from '@/components/kit/menus/PopoverMenu';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {LedgerraIcons} from '@/styles';

export type PickerItem<Value extends string> = {
    value: Value;
    label: string;
    /**
     * Key of the row in the menu. Without it the value is the key.
     */
    keyForList?: string;
    /**
     * Goes before the comparison with value, even when it is false, but for the check mark in the
     * menu alone. The text on the line still goes by value.
     */
    isSelected?: boolean;
};

export type PickerProps<Value extends string> = {
    items: ReadonlyArray<PickerItem<Value>>;
    /**
     * If no item has this value, the line has no text.
     */
    value?: Value;
    onInputChange: (value: Value) => void;
    label?: string;
    /** Small: one line of text without a frame. */
    size?: 'normal' | 'small';
    /**
     * Takes one of two forms: by default just the text, or with shouldShowOnlyTextWhenDisabled off
     * the usual line that can't be pressed. The disabled style matters for the second form alone.
     */
    isDisabled?: boolean;
    /** False: it looks the same when it cannot be used. */
    shouldAllowDisabledStyle?: boolean;
    /** Disabled, only the chosen value is there to read. */
    shouldShowOnlyTextWhenDisabled?: boolean;
    errorText?: string;
    containerStyles?: StyleProp<ViewStyle>;
    backgroundColor?: string;
    /**
     * Read out together with the chosen label, such as "Language, English". It falls back to
     * label, and an empty part is left out along with its comma.
     */
    accessibilityLabel?: string;
};

/**
 * The measuring and the menu both use this. With different alignments the menu would be placed by
 * a point that was measured for another corner.
 */
const ALIGNMENT = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM};

/** One value out of a few, on one line. */
export function Picker<Value extends string>({
    items,
    value,
    onInputChange,
    label = '',
    size = 'normal',
    isDisabled = false,
    shouldAllowDisabledStyle = true,
    shouldShowOnlyTextWhenDisabled = true,
    errorText,
    containerStyles,
    backgroundColor,
    accessibilityLabel = label,
}: PickerProps<Value>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {calculatePopoverPosition} = usePopoverPosition();
    const anchor = useRef<PressableInstance>(null);
    // Set after the measuring has finished, so the menu opens at the measured place. The zeros it
    // gets otherwise are passed while it is closed.
    const [position, setPosition] = useState<AnchorPosition | undefined>(undefined);
    const chosen = items.find((item) => item.value === value);
    const isSmall = size === 'small';
    const text = chosen?.label ?? '';

    // This return has to stay below the hooks: React needs the same ones in each render, and
    // isDisabled may change between two of them.
    if (isDisabled && shouldShowOnlyTextWhenDisabled) {
        return (
            <View style={containerStyles}>
                {!!label && <Text style={styles.textLabelSupporting}>{label}</Text>}
                <Text>{text}</Text>
            </View>
        );
    }
    return (
        <View>
            <PressableWithFeedback
                ref={anchor}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={[accessibilityLabel, text].filter(Boolean).join(', ')}
                accessibilityState={{expanded: !!position}}
                disabled={isDisabled}
                shouldUseAutoHitSlop
                onPress={async () => setPosition(await calculatePopoverPosition(anchor, ALIGNMENT))}
                style={[
                    styles.flexRow,
                    styles.alignItemsCenter,
                    !isSmall && [styles.border, styles.ph3, styles.justifyContentBetween, {minHeight: 52}],
                    isSmall && styles.gap1,
                    {backgroundColor},
                    isDisabled && shouldAllowDisabledStyle && styles.buttonOpacityDisabled,
                    containerStyles,
                ]}
            >
                <View>
                    {!!label && <Text style={styles.textMicroSupporting}>{label}</Text>}
                    <Text style={isSmall ? styles.textLabelSupporting : undefined}>{text}</Text>
                </View>
                <Icon src={LedgerraIcons.DownArrow} fill={theme.icon} small={isSmall} />
            </PressableWithFeedback>
            <FormHelpMessage message={errorText} />
            <PopoverMenu
                isVisible={!!position}
                onClose={() => setPosition(undefined)}
                anchorPosition={position ?? {horizontal: 0, vertical: 0}}
                anchorAlignment={ALIGNMENT}
                menuItems={items.map((item) => ({
                    key: item.keyForList ?? item.value,
                    text: item.label,
                    isSelected: item.isSelected ?? item.value === value,
                    // The parent gets the value of the item, not its key, which keyForList may
                    // have made different.
                    onSelected: () => onInputChange(item.value),
                }))}
                shouldShowSelectedItemCheck
            />
        </View>
    );
}
