/*
 * Renders a button that stands for the selected option, with a popover menu that lists the
 * options. The number of options and the split setting decide together whether a press runs the
 * selected option or toggles the menu. Opening measures the anchor row first and shows the menu
 * afterwards; an item picked there usually closes it, and a top-level option may then take its
 * place on the button. Selection, visibility and position are local state, so the caller hears of
 * changes through the callbacks.
 */
import {useRef, useState} from 'react';
import {type GestureResponderEvent, View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {PopoverMenu} from '@/components/kit/menus/PopoverMenu';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type AnchorAlignment, type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {LedgerraIcons} from '@/styles';
import type {ButtonWithDropdownMenuProps, DropdownOption} from './types';

const {DROPDOWN_BUTTON_SIZE, MODAL} = CONST;
const DEFAULT_ALIGNMENT: AnchorAlignment = {horizontal: MODAL.ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: MODAL.ANCHOR_ORIGIN_VERTICAL.TOP};
/**
 * Holds the place until openMenu has measured the anchor for the first time.
 */
const NOWHERE: AnchorPosition = {horizontal: 0, vertical: 0};

/** A button for what people usually want, with a menu of what else there is. */
export function ButtonWithDropdownMenu<Value>({
    options,
    onPress,
    onOptionSelected,
    onSubItemSelected,
    onOptionsMenuShow,
    onOptionsMenuHide,
    customText,
    menuHeaderText,
    menuButtonLabel = menuHeaderText,
    defaultSelectedIndex = 0,
    isSplitButton = true,
    shouldAlwaysShowDropdownMenu = false,
    shouldUseOptionIcon = false,
    shouldUseShortForm = false,
    isIconOnly = false,
    shouldShowSelectedItemCheck = false,
    buttonSize = DROPDOWN_BUTTON_SIZE.MEDIUM,
    extraSmall = buttonSize === DROPDOWN_BUTTON_SIZE.EXTRA_SMALL,
    anchorAlignment = DEFAULT_ALIGNMENT,
    shouldPopoverUseScrollView = false,
    shouldUseModalPaddingStyle = true,
    containerStyles,
    style,
    wrapperStyle,
    useKeyboardShortcuts = false,
    success = true,
    isDisabled = false,
    isLoading = false,
    pressOnEnter = false,
    secondLineText,
    sentryLabel,
    testID,
    buttonRef,
    ref,
    ...buttonProps
}: ButtonWithDropdownMenuProps<Value>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {calculatePopoverPosition} = usePopoverPosition();
    const anchor = useRef<ViewInstance>(null);
    const joinedRef = useMergedRefs(buttonRef, ref);
    // The default counts for the first render only; a later change of the prop does not move the
    // selection.
    const [selectedIndex, setSelectedIndex] = useState(defaultSelectedIndex);
    const [isMenuVisible, setIsMenuVisible] = useState(false);
    const [anchorPosition, setAnchorPosition] = useState<AnchorPosition>(NOWHERE);

    // The list can shrink below the stored index: with index 3 and two options left, the first
    // option takes over. An empty list leaves this undefined, which is why later reads are
    // guarded.
    const selectedOption = options[selectedIndex] ?? options[0];
    // The copies keep the order of the options, so an index means the same in both lists. The item
    // handler below depends on that.
    const menuItems = shouldShowSelectedItemCheck ? options.map((option) => ({...option, isSelected: option === selectedOption})) : options;
    // One option normally gives a plain button, and two or more give a menu.
    const hasMenu = options.length > 1 || shouldAlwaysShowDropdownMenu;
    const isSplit = hasMenu && isSplitButton;
    // A button that only opens the menu stands for no option, so the others must stay within reach.
    const isButtonDisabled = isDisabled || ((isSplit || !hasMenu) && !!selectedOption?.disabled);

    // The position is awaited before the menu becomes visible; the other way round it would first
    // be drawn at the previous position, or at 0, 0.
    const openMenu = async () => {
        setAnchorPosition(await calculatePopoverPosition(anchor, anchorAlignment));
        setIsMenuVisible(true);
        onOptionsMenuShow?.();
    };
    const closeMenu = () => {
        setIsMenuVisible(false);
        onOptionsMenuHide?.();
    };

    // Three outcomes: a button that only opens the menu toggles it, a lone option with its own
    // handler runs that handler, and everything else reports the selected value to the caller. A
    // split button with two options takes the last path, even if the option has a handler.
    const press = (event?: GestureResponderEvent) => {
        if (hasMenu && !isSplit) {
            return isMenuVisible ? closeMenu() : openMenu();
        }
        // With no options there is no value to hand to the caller.
        if (!selectedOption) {
            return;
        }
        // An option that stands alone is no choice any more: the button does what it does.
        if (!hasMenu && selectedOption.onSelected) {
            selectedOption.onSelected();
            return;
        }
        onPress(event, selectedOption.value);
    };

    // The shortcut calls press without an event, so the caller's onPress must cope with undefined.
    // It follows the same three outcomes as a pointer press, which means it can also open or close
    // the menu.
    useKeyboardShortcut(
        CONST.KEYBOARD_SHORTCUTS.CTRL_ENTER,
        useStableCallback(() => press()),
        {
            isActive: useKeyboardShortcuts && !isButtonDisabled && !isLoading,
            captureOnInputs: true,
        },
    );

    // The caller is told first, then the index moves. Only an explicit false keeps the button as
    // it was; leaving the flag out counts as true.
    const choose = (option: DropdownOption<Value>, index: number) => {
        onOptionSelected?.(option);
        if (option.shouldUpdateSelectedIndex !== false) {
            setSelectedIndex(index);
        }
    };

    // At most one of these is true, and extraSmall wins: with extraSmall set and buttonSize left
    // at medium, the other three are all false.
    const size = {
        extraSmall,
        small: !extraSmall && buttonSize === DROPDOWN_BUTTON_SIZE.SMALL,
        medium: !extraSmall && buttonSize === DROPDOWN_BUTTON_SIZE.MEDIUM,
        large: !extraSmall && buttonSize === DROPDOWN_BUTTON_SIZE.LARGE,
    };
    // An icon given as a string is not passed on to the button; the menu still receives it with
    // the option.
    const optionIcon = typeof selectedOption?.icon === 'string' ? undefined : selectedOption?.icon;
    // Only null or undefined falls through, so an empty customText leaves the button without a
    // text.
    const text = customText ?? selectedOption?.text ?? '';

    return (
        <View style={wrapperStyle}>
            <View ref={anchor} collapsable={false} style={[styles.flexRow, styles.w100, containerStyles]}>
                <Button
                    {...buttonProps}
                    {...size}
                    ref={joinedRef}
                    success={success}
                    text={isIconOnly ? '' : shouldUseShortForm ? text.split(' ')[0] : text}
                    accessibilityLabel={shouldUseShortForm || isIconOnly ? text : undefined}
                    secondLineText={secondLineText}
                    innerStyles={isIconOnly ? [styles.headerIconButton, styles.bgTransparent] : !!secondLineText && styles.pv0}
                    hoverStyles={isIconOnly && styles.buttonHoveredBG}
                    iconFill={isIconOnly ? theme.icon : undefined}
                    icon={isIconOnly ? LedgerraIcons.ThreeDots : shouldUseOptionIcon ? optionIcon : undefined}
                    iconRight={LedgerraIcons.DownArrow}
                    shouldShowRightIcon={hasMenu && !isSplit && !isIconOnly}
                    isContentCentered
                    isDisabled={isButtonDisabled}
                    isLoading={isLoading}
                    pressOnEnter={pressOnEnter}
                    onPress={press}
                    aria-expanded={hasMenu && !isSplit ? isMenuVisible : undefined}
                    shouldRemoveRightBorderRadius={isSplit}
                    isSplitButton={isSplit}
                    style={[!isIconOnly && [styles.flexGrow1, styles.flexShrink1], style]}
                    sentryLabel={sentryLabel}
                    testID={testID}
                />
                {isSplit && (
                    <>
                        <View style={styles.buttonDivider} />
                        <Button
                            {...buttonProps}
                            {...size}
                            success={success}
                            icon={LedgerraIcons.DownArrow}
                            accessibilityLabel={menuButtonLabel ?? translate('common.more')}
                            aria-expanded={isMenuVisible}
                            isDisabled={isDisabled || isLoading}
                            onPress={isMenuVisible ? closeMenu : openMenu}
                            shouldRemoveLeftBorderRadius
                            testID={testID ? `${testID}-menu` : undefined}
                        />
                    </>
                )}
            </View>
            {hasMenu && (
                <PopoverMenu
                    isVisible={isMenuVisible}
                    onClose={closeMenu}
                    onItemSelected={(item, index, event) => {
                        // Closing comes before the selection callbacks, so the caller gets
                        // onOptionsMenuHide ahead of onOptionSelected. An item stays open only
                        // with an explicit false.
                        if (item.shouldCloseModalOnSelect !== false) {
                            closeMenu();
                        }
                        const option = options[index];
                        // The index alone is not enough: a sub-item at index 0 would pass for the
                        // first option. The comparison is with menuItems, because the items may be
                        // copies, while choose receives the caller's own option without the added
                        // isSelected.
                        if (option && item === menuItems[index]) {
                            choose(option, index);
                        } else {
                            onSubItemSelected?.(item, index, event);
                        }
                    }}
                    menuItems={menuItems}
                    headerText={menuHeaderText}
                    anchorRef={anchor}
                    anchorPosition={anchorPosition}
                    anchorAlignment={anchorAlignment}
                    shouldShowSelectedItemCheck={shouldShowSelectedItemCheck}
                    shouldUseScrollView={shouldPopoverUseScrollView}
                    shouldUseModalPaddingStyle={shouldUseModalPaddingStyle}
                    accessibilityLabel={menuHeaderText ?? text}
                />
            )}
        </View>
    );
}
