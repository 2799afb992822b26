/*
 * Puts a menu's list into a popover placed at an anchor. Props for place, visibility and focus go
 * to the frame, and the rest pass through untouched to `MenuList`, which handles the choices. Both
 * get the same `onClose`, so leaving the popover and picking an item end in the same callback of
 * the owner, who holds the visibility.
 */
import {PopoverWithMeasuredContent} from '@/components/kit/overlays/Popover';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {MenuList} from './MenuList';
import type {PopoverMenuProps} from './types';

/** A list of actions beside the button that opened it. Items may lead to further lists. */
export function PopoverMenu({
    isVisible,
    onClose,
    onModalHide,
    anchorPosition,
    anchorRef,
    anchorAlignment,
    shouldSwitchPositionIfOverflow = true,
    innerContainerStyle,
    restoreFocusType,
    accessibilityLabel,
    testID,
    ...listProps
}: PopoverMenuProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Frame and list share this name. `headerText` is read here without being taken out of
    // `listProps`, because the list still has to show it.
    const name = accessibilityLabel ?? listProps.headerText ?? translate('common.more');

    return (
        <PopoverWithMeasuredContent
            isVisible={isVisible}
            onClose={onClose}
            onModalHide={onModalHide}
            anchorPosition={anchorPosition}
            anchorRef={anchorRef}
            anchorAlignment={anchorAlignment}
            shouldSwitchPositionIfOverflow={shouldSwitchPositionIfOverflow}
            innerContainerStyle={[!isSmallScreenWidth && styles.popoverMenu, innerContainerStyle]}
            restoreFocusType={restoreFocusType}
            accessibilityLabel={name}
            testID={testID}
        >
            <MenuList {...listProps} name={name} onClose={onClose} />
        </PopoverWithMeasuredContent>
    );
}
