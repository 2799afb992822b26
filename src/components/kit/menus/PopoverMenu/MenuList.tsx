/*
 * Shows one level of a nested menu at a time and runs what the user picks. The path of entered
 * keys is the state that decides the level; the shown list, its depth and the icons to load are
 * derived from it on each render. Arrow keys, typing and focus events all move one shared
 * `focusedIndex`, which counts positions in the shown list and is therefore set anew when the
 * level changes. A choice goes through `selectItem`, which either enters a sub-menu or settles
 * closing and action in the right order.
 */
import {useMemo, useState} from 'react';
import {type GestureResponderEvent, View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FocusableMenuItem, MenuItem} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useArrowKeyFocusManager} from '@/hooks/input/useArrowKeyFocusManager';
import {useTypeAhead} from '@/hooks/input/useTypeAhead';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {close} from '@/libs/actions/Modal';
import {BrowserUtils} from '@/platform/browser';
import {LedgerraIcons, StyleVariables} from '@/styles';
import {getItemKey, resolveIndexPathByKeyPath} from './menuPath';
import type {PopoverMenuItem, PopoverMenuProps} from './types';

/**
 * `isVisible` is not among these: showing and hiding belongs to the frame around the list. `name`
 * is what the menu is called for screen readers.
 */
type MenuListProps = Pick<
    PopoverMenuProps,
    | 'containerStyles'
    | 'headerText'
    | 'menuItems'
    | 'onClose'
    | 'onItemSelected'
    | 'scrollContainerStyle'
    | 'shouldAvoidSafariException'
    | 'shouldShowSelectedItemCheck'
    | 'shouldUpdateFocusedIndex'
    | 'shouldUseModalPaddingStyle'
    | 'shouldUseScrollView'
> & {name: string};

/** The items of an open menu. Each opening begins with the first list again. */
export function MenuList({
    name,
    menuItems,
    onClose,
    onItemSelected,
    headerText,
    shouldUseScrollView = false,
    shouldUseModalPaddingStyle = true,
    containerStyles,
    scrollContainerStyle,
    shouldAvoidSafariException = false,
    shouldShowSelectedItemCheck = false,
    shouldUpdateFocusedIndex = true,
}: MenuListProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();

    // Kept by the items' keys: the lists may change while the menu is open.
    const [enteredPath, setEnteredPath] = useState<readonly string[]>([]);
    // A path that no longer leads anywhere falls back to the first list with depth 0. The stale
    // keys stay in the state until the user enters another sub-menu, so if the missing item
    // returns, its sub-menu is shown again.
    const resolved = resolveIndexPathByKeyPath(menuItems, enteredPath);
    const shownItems = resolved.found ? resolved.itemsAtLeaf : menuItems;
    const depth = resolved.found ? enteredPath.length : 0;

    // Names are gathered from the shown level alone, each once; icons given as assets are left
    // out. Those of a sub-menu are asked for when it is entered.
    const iconNames = [...new Set(shownItems.flatMap(({icon}) => (typeof icon === 'string' ? icon : [])))];
    // A string compares by its content, so the memoised list below changes only when the names or
    // their order do.
    const iconNamesKey = iconNames.join();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the list is new on every render, its names are what counts
    const lazyIcons = useMemoizedLazyLedgerraIcons(useMemo(() => iconNames, [iconNamesKey]));

    // Three items give a `maxIndex` of 2, an empty list gives -1. If the second of three is
    // disabled, `disabledIndexes` is [1].
    const {focusedIndex, setFocusedIndex} = useArrowKeyFocusManager({
        maxIndex: shownItems.length - 1,
        disabledIndexes: shownItems.flatMap(({disabled}, index) => (disabled ? index : [])),
    });

    // Disabled items yield undefined instead of being dropped. That keeps each name at the
    // position of its item, so the index passed to `onMatch` fits `shownItems`.
    useTypeAhead({
        getNames: () => shownItems.map(({text, disabled}) => (disabled ? undefined : text)),
        focusedIndex,
        isActive: true,
        onMatch: setFocusedIndex,
    });

    // Entering a sub-menu comes first and ends there: neither the owner nor the item's own action
    // is called, and the menu stays open. For other items the owner hears of the choice before the
    // action runs.
    const selectItem = (index: number, event?: GestureResponderEvent) => {
        const item = shownItems[index];
        if (!item) {
            return;
        }
        if (item.subMenuItems) {
            // Cutting at `depth` drops keys that no longer resolve. Inside "export", choosing
            // "Accounting" gives ['export', 'Accounting']; with a stale path the depth is 0 and
            // the new key stands alone.
            setEnteredPath([...enteredPath.slice(0, depth), getItemKey(item)]);
            // Starts on the selected item of the new list. Without one, `findIndex` gives -1,
            // which matches no row.
            setFocusedIndex(item.subMenuItems.findIndex(({isSelected}) => isSelected));
            return;
        }
        // This browser only opens files and windows in direct answer to a press.
        const mustRunAtOnce = BrowserUtils.isSafari() && !shouldAvoidSafariException;
        // In Safari an item with `shouldCallAfterModalHide` gives false here unless
        // `shouldAvoidSafariException` is set, so its action runs within the press. Elsewhere the
        // same item gives true.
        const waitsForHide = !!item.shouldCallAfterModalHide && !mustRunAtOnce;
        // An owner that passes `onItemSelected` takes over the closing, and `onClose` is not
        // called from here. An item that waits does not call it either; its closing is left to
        // `close` at the end.
        if (onItemSelected) {
            onItemSelected(item, index, event);
        } else if (item.shouldCloseModalOnSelect !== false && !waitsForHide) {
            // Nobody else closes the menu for its owner.
            onClose();
        }
        // Staying open takes precedence over waiting: such an item acts at once even if
        // `shouldCallAfterModalHide` is set, as there is no hiding to wait for.
        if (item.shouldCloseModalOnSelect === false) {
            item.onSelected?.();
            setFocusedIndex(-1);
            return;
        }
        if (!waitsForHide) {
            item.onSelected?.();
            return;
        }
        // The action is handed over as a callback instead of being called, so it runs after the
        // closing and not during this press.
        close(() => item.onSelected?.(), undefined, item.shouldCloseAllModals);
    };

    // Goes up one level. The focus is cleared because the old index would point at an unrelated
    // item of the outer list.
    const leaveSubMenu = () => {
        setEnteredPath(enteredPath.slice(0, -1));
        setFocusedIndex(-1);
    };

    // The list one level up, found with the last key left off. For ['export', 'Accounting'] that
    // is the sub-menu of "export", the list that holds "Accounting".
    const getPreviousSubMenu = (): readonly PopoverMenuItem[] => {
        const previous = resolveIndexPathByKeyPath(menuItems, enteredPath.slice(0, -1));
        return previous.found ? previous.itemsAtLeaf : menuItems;
    };

    const renderBackItem = () => {
        // The item that was chosen to get here supplies the texts of the way back. The depth is
        // tested too, since a stale path still holds keys while the first list is on screen.
        const parent = getPreviousSubMenu().find((item) => getItemKey(item) === enteredPath.at(-1));
        if (depth === 0 || !parent) {
            return null;
        }
        const hasOwnTitle = !!parent.backButtonText;
        return (
            <MenuItem
                key={parent.text}
                role={CONST.ROLE.MENUITEM}
                icon={LedgerraIcons.BackArrow}
                iconWidth={StyleVariables.iconSizeSmall}
                iconHeight={StyleVariables.iconSizeSmall}
                iconStyles={[styles.opacitySemiTransparent, styles.mr1]}
                iconFill={(isHovered) => (isHovered ? theme.iconHovered : theme.icon)}
                title={parent.backButtonText ?? parent.text}
                titleStyle={hasOwnTitle ? styles.createMenuHeaderText : undefined}
                shouldShowBasicTitle={hasOwnTitle}
                accessibilityLabel={`${translate('common.back')}, ${parent.backButtonText ?? parent.text}`}
                description={parent.description}
                shouldCheckActionAllowedOnPress={false}
                wrapperStyle={[styles.popoverMenuRow, hasOwnTitle && styles.pv0]}
                onPress={leaveSubMenu}
            />
        );
    };

    // Fields that steer the menu and not the row are taken out, so that they do not reach it with
    // the rest. What stands after the spread wins over the item's own props; `role` stands before
    // it and may be replaced. The index in the fallback key keeps two items with the same text
    // apart.
    const renderItem = (item: PopoverMenuItem, index: number) => {
        const {
            text,
            icon,
            rightIcon,
            subMenuItems,
            onSelected: _onSelected,
            backButtonText: _backButtonText,
            shouldCallAfterModalHide: _shouldCallAfterModalHide,
            shouldCloseAllModals: _shouldCloseAllModals,
            shouldCloseModalOnSelect: _shouldCloseModalOnSelect,
            pendingAction,
            key,
            testID: itemTestID,
            titleStyle,
            wrapperStyle,
            ...menuItemProps
        } = item;
        const isSelected = !!item.isSelected;
        // Compared by position, so a `focusedIndex` of -1 leaves all rows without focus.
        const isFocused = focusedIndex === index;
        return (
            <OfflineWithFeedback key={key ?? `${text}_${index}`} pendingAction={pendingAction}>
                <FocusableMenuItem
                    role={CONST.ROLE.MENUITEM}
                    {...menuItemProps}
                    title={text}
                    icon={typeof icon === 'string' ? lazyIcons[icon] : icon}
                    pressableTestID={itemTestID ?? `PopoverMenuItem-${text}`}
                    onPress={(event) => selectItem(index, event)}
                    focused={isFocused}
                    shouldShowSelectedItemCheck={shouldShowSelectedItemCheck}
                    shouldCheckActionAllowedOnPress={false}
                    iconRight={rightIcon ?? item.iconRight}
                    shouldShowRightIcon={item.shouldShowRightIcon ?? !!(rightIcon ?? item.iconRight)}
                    hasSubMenuItems={!!subMenuItems && subMenuItems.length > 0}
                    onFocus={shouldUpdateFocusedIndex ? () => setFocusedIndex(index) : undefined}
                    wrapperStyle={[
                        styles.popoverMenuRow,
                        StyleUtils.getItemBackgroundColorStyle(isSelected, isFocused, !!item.disabled, theme.activeComponentBG, theme.hoverComponentBG),
                        shouldUseScrollView && !shouldUseModalPaddingStyle && StyleUtils.getOptionMargin(index, shownItems.length - 1),
                        wrapperStyle,
                    ]}
                    shouldRemoveHoverBackground={isSelected}
                    titleStyle={[styles.flex1, titleStyle]}
                />
            </OfflineWithFeedback>
        );
    };

    // The way back is drawn outside `shownItems` and has no index: position 0 is the first real
    // item on every level. The header belongs to the first list alone and makes room for the way
    // back further in.
    return (
        // Long menus scroll on every screen, so that no item is out of reach.
        <ScrollView
            style={[styles.flexShrink1, containerStyles]}
            contentContainerStyle={[shouldUseModalPaddingStyle && styles.popoverMenuPadding, scrollContainerStyle]}
            keyboardShouldPersistTaps="handled"
        >
            {!!headerText && depth === 0 && <Text style={[styles.createMenuHeaderText, styles.ph3, styles.pv2]}>{headerText}</Text>}
            <View role={CONST.ROLE.MENU} aria-label={name}>
                {renderBackItem()}
                {shownItems.map(renderItem)}
            </View>
        </ScrollView>
    );
}
