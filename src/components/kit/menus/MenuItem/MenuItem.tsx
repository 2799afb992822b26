/*
 * Builds a pressable row from an icon, texts and a right side, with label, helper text, hint and
 * error around it. A press passes the guards in `press`, then the check for anonymous users unless
 * it is switched off, and ends in the caller's `onPress`. Hover, press, focus, success and
 * disabled flags are folded into a button state that colours the row and its parts. If the row
 * holds controls of its own, the pressable shrinks to the content and a plain view around it takes
 * over the look of the row.
 */
import {useId} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {CopyTextToClipboard} from '@/components/kit/buttons/CopyTextToClipboard';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {EducationalTooltip} from '@/components/kit/overlays/EducationalTooltip';
import {Hoverable} from '@/components/kit/wrappers/Hoverable';
import {PressableWithSecondaryInteraction, type PressHandler} from '@/components/kit/wrappers/Pressable';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {getButtonState} from '@/libs/ui/getButtonState';
import {MenuItemIcon} from './MenuItemIcon';
import {MenuItemRightSide} from './MenuItemRightSide';
import {MenuItemTexts} from './MenuItemTexts';
import type {MenuItemProps} from './types';

/** A click leaves the focus on the row, which then looks chosen although the pointer has gone on. */
function dropFocusOfClick() {
    // The platform is tested first because `document` belongs to the browser. Focus that came by
    // keyboard matches `:focus-visible` and stays, so keyboard users do not lose their place.
    if (Platform.OS === 'web' && document.activeElement instanceof HTMLElement && !document.activeElement.matches(':focus-visible')) {
        document.activeElement.blur();
    }
}

/** The row that settings, details and menus are made of. */
export function MenuItem(props: MenuItemProps) {
    const {
        label = '',
        labelStyle,
        isLabelHoverable = true,
        helperText = '',
        helperTextStyle,
        shouldRenderHelperTextAsHTML = false,
        hintText = '',
        errorText = '',
        errorTextStyle,
        icon,
        secondaryIcon,
        onPress,
        onSecondaryInteraction,
        onFocus,
        onBlur,
        disabled = false,
        interactive = true,
        success = false,
        isSelected = false,
        isPaneMenu = false,
        focused = false,
        isFocused = true,
        shouldCheckActionAllowedOnPress = true,
        shouldGreyOutWhenDisabled = true,
        shouldRemoveBackground = false,
        shouldRemoveHoverBackground = false,
        copyValue = '',
        copyable = false,
        isCompact = false,
        role = CONST.ROLE.BUTTON,
        accessibilityLabel,
        pressableTestID,
        sentryLabel,
        rightComponent,
        shouldShowRightComponent = false,
        style,
        containerStyle,
        wrapperStyle,
        outerWrapperStyle,
        ref,
    } = props;
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    // Ties the error message to the pressable: the same id is the `nativeID` of the message and,
    // while there is an error, the `aria-describedby` of the control.
    const messageID = useId();

    // Focus is dropped before the action runs, so an `onPress` that moves the focus elsewhere
    // keeps what it has set.
    const press: PressHandler = (event) => {
        if (disabled || !interactive) {
            return;
        }
        dropFocusOfClick();
        let result: unknown;
        // The result leaves through an outer variable because `run` may be called by
        // `interceptAnonymousUser`. It is there to return only if `run` is called before that
        // function returns; otherwise `press` gives back undefined.
        const run = () => {
            result = onPress?.(event);
        };
        if (shouldCheckActionAllowedOnPress) {
            interceptAnonymousUser(run);
        } else {
            run();
        }
        // The control waits for a promise before it takes the next press.
        return result;
    };

    // Later entries win over earlier ones, so `style` can override everything, and the hover
    // background lies over `wrapperStyle`. The button state gets `focused` where other callers
    // pass hover, since hover has its own entry further down. A row that is hovered but not
    // focused gets `hoveredComponentBG`; one that is both keeps the background of its state.
    const getRowStyle = (isHovered: boolean, isPressed: boolean) => [
        styles.menuItem,
        containerStyle,
        !interactive && styles.cursorDefault,
        isCompact && [styles.alignItemsCenter, styles.optionRowCompact],
        !shouldRemoveBackground && StyleUtils.getButtonBackgroundColorStyle(getButtonState(focused, isPressed, success, disabled, interactive), true),
        StyleSheet.flatten(wrapperStyle),
        shouldGreyOutWhenDisabled && disabled && styles.buttonOpacityDisabled,
        isHovered && interactive && !disabled && !focused && !isPressed && !shouldRemoveBackground && !shouldRemoveHoverBackground && styles.hoveredComponentBG,
        style,
    ];

    // Controls inside a control cannot be reached, so a row with controls of its own is pressed beside them.
    const isCopyShown = copyable && !!copyValue;
    // Depends on what is really drawn: `copyable` with an empty `copyValue` shows no copy button,
    // and so does not split the row.
    const hasOwnControls = isCopyShown || (shouldShowRightComponent && !!rightComponent);

    // Is `false` for an empty label, which the checks below rely on. A label that does not react
    // to hover stands outside the row, and so brings its own padding.
    const labelText = !!label && <Text style={[styles.textLabelSupporting, !isLabelHoverable && [styles.ph5, styles.pt3], labelStyle]}>{label}</Text>;

    const row = (
        <Hoverable isFocused={isFocused}>
            {(isHovered) => {
                // With neither `onPress` nor `onSecondaryInteraction` the pressable is told that
                // it is not interactive, even if `interactive` is left at true.
                const pressable = (
                    <PressableWithSecondaryInteraction
                        ref={ref}
                        onPress={press}
                        onSecondaryInteraction={onSecondaryInteraction}
                        onFocus={onFocus}
                        disabled={disabled}
                        interactive={interactive && (!!onPress || !!onSecondaryInteraction)}
                        role={role}
                        accessibilityLabel={accessibilityLabel}
                        aria-current={isSelected || (isPaneMenu && focused) || undefined}
                        aria-haspopup={props.hasSubMenuItems ? 'menu' : undefined}
                        aria-describedby={errorText ? messageID : undefined}
                        testID={pressableTestID}
                        sentryLabel={sentryLabel}
                        // Rows reach to the edge of the screen, where a ring around them would be cut off.
                        focusStyle={styles.focusRingInset}
                        style={({pressed}) =>
                            hasOwnControls ? [styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap3] : getRowStyle(isHovered, pressed)
                        }
                    >
                        {({pressed}) => {
                            // Unlike the background in `getRowStyle`, this state counts hover as
                            // well as focus, so the icon and the right side can react to the
                            // pointer.
                            const state = getButtonState(isHovered || focused, pressed, success, disabled, interactive);
                            const content = (
                                <>
                                    {(!!icon || !!secondaryIcon || !!props.plaidUrl) && <MenuItemIcon {...props} isHovered={isHovered} state={state} />}
                                    <MenuItemTexts {...props} />
                                    <MenuItemRightSide {...props} state={state} />
                                </>
                            );
                            if (!labelText || !isLabelHoverable) {
                                return content;
                            }
                            // The label turns the content into a column, so icon, texts and right
                            // side need a row of their own inside it. Without a label they are
                            // laid out directly by the pressable.
                            return (
                                <View style={[styles.flex1, styles.gap2]}>
                                    {labelText}
                                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>{content}</View>
                                </View>
                            );
                        }}
                    </PressableWithSecondaryInteraction>
                );
                if (!hasOwnControls) {
                    return pressable;
                }
                // Whether the pressable is pressed is known only inside it, so the outer view is
                // styled as not pressed. The parts inside still get the pressed state. Hover comes
                // from `Hoverable`, which surrounds both, so the whole row lights up even over the
                // copy button.
                return (
                    <View style={getRowStyle(isHovered, false)}>
                        {pressable}
                        {isCopyShown && <CopyTextToClipboard urlToCopy={copyValue} styles={styles.alignSelfCenter} />}
                        {shouldShowRightComponent && rightComponent}
                    </View>
                );
            }}
        </Hoverable>
    );

    // `onBlur` sits here while `onFocus` sits on the pressable: in React on the web blur bubbles,
    // so this view also hears it from the controls beside the pressable.
    return (
        <View onBlur={onBlur} style={outerWrapperStyle}>
            {!isLabelHoverable && labelText}
            <EducationalTooltip
                shouldRender={!!props.shouldRenderTooltip}
                anchorAlignment={props.tooltipAnchorAlignment}
                renderTooltipContent={props.renderTooltipContent}
                wrapperStyle={props.tooltipWrapperStyle}
                shiftHorizontal={props.tooltipShiftHorizontal}
                shiftVertical={props.tooltipShiftVertical}
                shouldTeleportPortalToModalLayer={props.shouldTeleportPortalToModalLayer}
                onTooltipPress={props.onEducationTooltipPress}
                shouldHideOnScroll={props.shouldHideOnScroll}
            >
                <View>
                    {row}
                    {!!helperText && (
                        <View style={[styles.ph5, styles.pb5]}>
                            {shouldRenderHelperTextAsHTML ? (
                                <MessageText isHTML message={helperText} style={[styles.textLabelSupporting, helperTextStyle]} />
                            ) : (
                                <Text style={[styles.mutedNormalTextLabel, helperTextStyle]}>{helperText}</Text>
                            )}
                        </View>
                    )}
                </View>
            </EducationalTooltip>
            <FormHelpMessage nativeID={messageID} message={errorText} style={[styles.ph5, styles.mtn2, styles.mb2, StyleSheet.flatten(errorTextStyle)]} />
            <FormHelpMessage message={hintText} isError={false} style={[styles.ph5, styles.mtn2, styles.mb2]} />
        </View>
    );
}
