/*
 * Shows one menu entry as a full row or, with `isMini`, as a button with an icon. Both forms share
 * one `press` function, and so does the handle given to the menu, so the same guards hold for
 * pointer and keyboard. After a press that has something to report, the throttled state leaves
 * normal for a while; icon, text and colours are derived from it, and further presses are ignored
 * until it is normal again.
 */
import {type Ref, useImperativeHandle} from 'react';
import type {GestureResponderEvent, PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {FocusableMenuItem} from '@/components/kit/menus/MenuItem';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useThrottledButtonState} from '@/hooks/react/useThrottledButtonState';
import {getButtonState} from '@/libs/ui/getButtonState';
import type {ImageAsset} from '@/styles';
import {BaseMiniContextMenuItem} from './BaseMiniContextMenuItem';

/** Lets the menu press its focused entry when Enter is pressed. */
export type ContextMenuItemHandle = {
    /**
     * Does nothing while the entry is disabled or still shows its success.
     */
    triggerPressAndUpdateSuccess: (event?: GestureResponderEvent) => void;
};

export type ContextMenuItemProps = {
    /** Absent while it is being loaded. */
    icon: ImageAsset | undefined;
    text: string;
    description?: string;
    /** Shown for a while after a press in place of icon and text. An entry without them has nothing to report. */
    successIcon?: ImageAsset;
    successText?: string;
    /** A button with the icon alone. */
    isMini?: boolean;
    onPress: (event?: GestureResponderEvent) => void;
    /** The menu asks for this before it calls `onPress`. */
    isAnonymousAction?: boolean;
    /**
     * Used by the full row alone, as are `onFocus`, `onBlur`, `description` and `wrapperStyle`.
     */
    isFocused?: boolean;
    onFocus?: () => void;
    onBlur?: () => void;
    shouldPreventDefaultFocusOnPress?: boolean;
    disabled?: boolean;
    /**
     * Changes the look only: presses are still accepted unless `disabled` is set too.
     */
    shouldShowLoadingSpinnerIcon?: boolean;
    wrapperStyle?: StyleProp<ViewStyle>;
    sentryLabel?: string;
    buttonRef?: Ref<PressableInstance>;
    ref?: Ref<ContextMenuItemHandle>;
};

/** An entry of the menu that a message, a chat or a link opens. */
export function ContextMenuItem({
    icon,
    text,
    description = '',
    successIcon,
    successText = '',
    isMini = false,
    onPress,
    isAnonymousAction = false,
    isFocused = false,
    onFocus,
    onBlur,
    shouldPreventDefaultFocusOnPress = true,
    disabled = false,
    shouldShowLoadingSpinnerIcon = false,
    wrapperStyle,
    sentryLabel,
    buttonRef,
    ref,
}: ContextMenuItemProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const [isNormal, showSuccess] = useThrottledButtonState();

    const press = (event?: GestureResponderEvent) => {
        if (!isNormal || disabled) {
            return;
        }
        // The action comes first, so an `onPress` that throws never reaches the success state. A
        // promise is not waited for: success shows as soon as the call returns.
        onPress(event);
        if (successIcon || successText) {
            showSuccess();
        }
    };
    // Without a dependency list the handle is renewed after each render. A fixed one would keep
    // the first `press`, with the `isNormal`, `disabled` and `onPress` of that render.
    useImperativeHandle(ref, () => ({triggerPressAndUpdateSuccess: press}));

    // Each part falls back by itself. An entry with `successText` "Copied" and no `successIcon`
    // keeps its icon after a press and changes its text; an empty `successText` leaves the text as
    // it was.
    const shownIcon = isNormal ? icon : (successIcon ?? icon);
    const shownText = isNormal ? text : successText || text;

    if (isMini) {
        return (
            <BaseMiniContextMenuItem
                ref={buttonRef}
                tooltipText={shownText}
                onPress={press}
                isDelayButtonStateComplete={!isNormal}
                shouldPreventDefaultFocusOnPress={shouldPreventDefaultFocusOnPress}
                disabled={disabled}
                sentryLabel={sentryLabel}
            >
                {({hovered, pressed}) =>
                    shouldShowLoadingSpinnerIcon ? (
                        <ActivityIndicator size={CONST.ACTIVITY_INDICATOR_SIZE.SMALL} />
                    ) : (
                        <Icon small src={shownIcon} fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed, !isNormal))} />
                    )
                }
            </BaseMiniContextMenuItem>
        );
    }
    return (
        <FocusableMenuItem
            ref={buttonRef}
            role={CONST.ROLE.MENUITEM}
            title={shownText}
            description={description}
            icon={shownIcon}
            success={!isNormal}
            onPress={press}
            wrapperStyle={[styles.popoverMenuRow, wrapperStyle]}
            disabled={disabled}
            focused={isFocused}
            onFocus={onFocus}
            onBlur={onBlur}
            shouldCheckActionAllowedOnPress={!isAnonymousAction}
            shouldShowLoadingSpinnerIcon={shouldShowLoadingSpinnerIcon}
            sentryLabel={sentryLabel}
        />
    );
}
