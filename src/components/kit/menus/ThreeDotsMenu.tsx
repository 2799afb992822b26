/*
 * Draws an icon button that opens and closes a popover menu, and works out where that menu stands.
 * A press or a call through `ref` leads to `open`, which settles the position and turns the
 * visibility on. The place comes from the caller's function, from measuring around the button, or
 * from a fixed prop. Visibility is held here, so closing from the popover and from a chosen item
 * both come back to this component.
 */
import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {PopoverMenu, type PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {EducationalTooltip} from '@/components/kit/overlays/EducationalTooltip';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type AnchorAlignment, type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {type ImageAsset, LedgerraIcons} from '@/styles';

/**
 * Offers opening alone; closing stays with the button and the menu.
 */
export type ThreeDotsMenuHandle = {open: () => void};

export type ThreeDotsMenuProps = {
    menuItems: readonly PopoverMenuItem[];
    /** What the button is called. */
    iconTooltip?: string;
    icon?: ImageAsset;
    iconFill?: string;
    iconStyles?: StyleProp<ViewStyle>;
    /**
     * Runs on each opening, also one through `ref`, but not when a press closes the menu.
     */
    onIconPress?: () => void;
    disabled?: boolean;
    /**
     * Used both to calculate the place and to lay out the menu there, so the two match.
     */
    anchorAlignment?: AnchorAlignment;
    /**
     * Giving this turns `shouldSelfPosition` off unless that is set as well. A position found at
     * opening still takes precedence over it.
     */
    anchorPosition?: AnchorPosition;
    /** Finds the place of the menu when it opens. */
    getAnchorPosition?: () => Promise<AnchorPosition>;
    /** The menu opens from the button itself. It does so too when nobody gives a place. */
    shouldSelfPosition?: boolean;
    shouldShowProductTrainingTooltip?: boolean;
    renderProductTrainingTooltipContent?: () => ReactNode;
    hideProductTrainingTooltip?: () => void;
    sentryLabel?: string;
    testID?: string;
    /** For a row that opens its menu in other ways too. */
    ref?: Ref<ThreeDotsMenuHandle>;
};

/**
 * Serves as the menu's default and as the alignment of the teaching tooltip. Standing outside the
 * component, it remains the same object on every render.
 */
const DEFAULT_ALIGNMENT: AnchorAlignment = {
    horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.RIGHT,
    vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP,
};
/**
 * Fills the required `anchorPosition` of the popover as long as no place is known.
 */
const NOWHERE: AnchorPosition = {horizontal: 0, vertical: 0};

/** The button for everything that has no button of its own. */
export function ThreeDotsMenu({
    menuItems,
    iconTooltip,
    icon = LedgerraIcons.ThreeDots,
    iconFill,
    iconStyles,
    onIconPress,
    disabled = false,
    anchorAlignment = DEFAULT_ALIGNMENT,
    anchorPosition,
    getAnchorPosition,
    shouldSelfPosition = !anchorPosition,
    shouldShowProductTrainingTooltip = false,
    renderProductTrainingTooltipContent,
    hideProductTrainingTooltip,
    sentryLabel,
    testID = 'ThreeDotsMenu',
    ref,
}: ThreeDotsMenuProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {calculatePopoverPosition} = usePopoverPosition();
    const button = useRef<PressableInstance>(null);
    // The place around the button: the button itself is drawn anew when its teaching tooltip goes.
    const anchor = useRef<ViewInstance>(null);
    const [isMenuVisible, setIsMenuVisible] = useState(false);
    // Not cleared on closing, so the next opening starts from the last place found until a new one
    // arrives.
    const [foundPosition, setFoundPosition] = useState<AnchorPosition>();

    const openMenu = () => setIsMenuVisible(true);
    // The teaching tooltip is dismissed and the button gives up its focus before the menu appears.
    // `onIconPress` comes last, yet with `getAnchorPosition` it still runs before the menu is
    // visible, since that waits for the promise.
    const open = () => {
        hideProductTrainingTooltip?.();
        button.current?.blur();
        // The caller's function goes before measuring, whatever `shouldSelfPosition` says.
        // Position and visibility are set together once it answers, so the menu first appears in
        // its proper place.
        if (getAnchorPosition) {
            getAnchorPosition().then((position) => {
                setFoundPosition(position);
                openMenu();
            });
        } else {
            // Here the menu opens without waiting for the measurement. Until the result is in, it
            // gets the place found earlier, then `anchorPosition`, then `NOWHERE`.
            if (shouldSelfPosition) {
                calculatePopoverPosition(anchor, anchorAlignment).then(setFoundPosition);
            }
            openMenu();
        }
        onIconPress?.();
    };
    // The button toggles, whereas the handle below opens and never closes.
    const press = () => (isMenuVisible ? setIsMenuVisible(false) : open());
    // Without a dependency list the handle is renewed on every render, so a caller's `open` works
    // with the current props and not with those of the first render.
    useImperativeHandle(ref, () => ({open}));

    // Tooltip, button and menu all carry this name.
    const name = iconTooltip ?? translate('common.more');
    return (
        <>
            <View ref={anchor} collapsable={false}>
                <EducationalTooltip
                    shouldRender={shouldShowProductTrainingTooltip}
                    renderTooltipContent={renderProductTrainingTooltipContent}
                    anchorAlignment={DEFAULT_ALIGNMENT}
                    shouldHideOnNavigate
                >
                    <View>
                        <Tooltip text={name} shouldRender={!isMenuVisible}>
                            <PressableWithoutFeedback
                                ref={button}
                                role={CONST.ROLE.BUTTON}
                                accessibilityLabel={name}
                                aria-expanded={isMenuVisible}
                                disabled={disabled}
                                disabledStyle={styles.buttonOpacityDisabled}
                                onPress={press}
                                hoverStyle={styles.buttonHoveredBG}
                                style={[styles.headerIconButton, iconStyles]}
                                sentryLabel={sentryLabel}
                                testID={testID}
                            >
                                <Icon src={icon} fill={iconFill ?? theme.icon} />
                            </PressableWithoutFeedback>
                        </Tooltip>
                    </View>
                </EducationalTooltip>
            </View>
            <PopoverMenu
                isVisible={isMenuVisible}
                onClose={() => setIsMenuVisible(false)}
                onItemSelected={(item) => {
                    // With `onItemSelected` given, the menu leaves closing to its owner, so it has
                    // to happen here. Entering a sub-menu does not get this far, and items that
                    // set `shouldCloseModalOnSelect` to false keep the menu open.
                    if (item.shouldCloseModalOnSelect !== false) {
                        setIsMenuVisible(false);
                    }
                }}
                menuItems={menuItems}
                anchorRef={anchor}
                anchorPosition={foundPosition ?? anchorPosition ?? NOWHERE}
                anchorAlignment={anchorAlignment}
                accessibilityLabel={name}
            />
        </>
    );
}
