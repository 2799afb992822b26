import type {ReactNode, Ref} from 'react';
import type {FocusEvent, GestureResponderEvent, PressableInstance, StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {CONST} from '@/CONST';
import type {PressHandler} from '@/components/kit/wrappers/Pressable';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import type {AvatarSource} from '@/libs/model/UserAvatarUtils';
import type {ImageAsset} from '@/styles';
import type {ValueOf} from '@/types';

type TitleProps = {
    title?: string;
    /** In place of the title, for one with more than text in it. */
    titleComponent?: ReactNode;
    /** People whose names the title lists. */
    titleWithTooltips?: ReadonlyArray<{displayName?: string; accountID?: number; login?: string}>;
    titleStyle?: StyleProp<TextStyle>;
    /** 0 lets the title take the lines that it needs. */
    numberOfLinesTitle?: number;
    /** The title in the look of plain text. */
    shouldShowBasicTitle?: boolean;
    /** The title is chat markup and is shown as text. */
    shouldParseTitle?: boolean;
};

type DescriptionProps = {
    description?: string;
    descriptionTextStyle?: StyleProp<TextStyle>;
    numberOfLinesDescription?: number;
    shouldShowDescriptionOnTop?: boolean;
};

type SurroundingTextProps = {
    /** Names the row, or the group that it begins. */
    label?: string;
    labelStyle?: StyleProp<TextStyle>;
    /** The label lights up together with the row and is pressed with it. */
    isLabelHoverable?: boolean;
    helperText?: string;
    helperTextStyle?: StyleProp<TextStyle>;
    shouldRenderHelperTextAsHTML?: boolean;
    hintText?: string;
    furtherDetails?: string;
    furtherDetailsIcon?: ImageAsset;
    rightLabel?: string;
    badgeText?: string;
    badgeStyle?: StyleProp<ViewStyle>;
    errorText?: string;
    errorTextStyle?: StyleProp<TextStyle>;
    shouldShowRedDotIndicator?: boolean;
    brickRoadIndicator?: ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>;
};

type IconProps = {
    /** The name of an icon, a picture, or what an avatar is made of. */
    icon?: AvatarSource;
    /** A value of `CONST.ICON_TYPE_...`; without one it is an icon. */
    iconType?: string;
    avatarID?: number | string;
    /** A value of `CONST.AVATAR_SIZE`. */
    avatarSize?: string;
    fallbackIcon?: ImageAsset;
    /** Address of a bank's own sign, in place of `icon`. */
    plaidUrl?: string;
    iconWidth?: number;
    iconHeight?: number;
    iconStyles?: StyleProp<ViewStyle>;
    additionalIconStyles?: StyleProp<ViewStyle>;
    iconFill?: string | ((isHovered: boolean) => string);
    /** The icon has colours of its own. */
    displayInDefaultIconColor?: boolean;
    /** The icon's box is as wide as the icon, not as those of the rows around it. */
    shouldIconUseAutoWidthStyle?: boolean;
    secondaryIcon?: ImageAsset;
    secondaryIconFill?: string;
    /** The second icon covers the edge of the first. */
    shouldStackHorizontally?: boolean;
    iconRight?: ImageAsset;
    shouldShowRightIcon?: boolean;
    rightIconReportID?: string;
    rightIconAccountID?: number;
};

type BehaviourProps = {
    onPress?: PressHandler;
    /** A long press, or the right mouse button. */
    onSecondaryInteraction?: (event: GestureResponderEvent) => void;
    onFocus?: (event: FocusEvent) => void;
    onBlur?: (event: FocusEvent) => void;
    disabled?: boolean;
    /** False: the row only shows something. */
    interactive?: boolean;
    success?: boolean;
    isSelected?: boolean;
    /** The keyboard is on this row. */
    focused?: boolean;
    /** The screen is in front. */
    isFocused?: boolean;
    /** The row's text cannot be marked, since a long press opens a menu. */
    shouldBlockSelection?: boolean;
    /** False: people without an account may use it too. */
    shouldCheckActionAllowedOnPress?: boolean;
    shouldGreyOutWhenDisabled?: boolean;
    shouldRemoveBackground?: boolean;
    shouldRemoveHoverBackground?: boolean;
    copyValue?: string;
    copyable?: boolean;
    /** Stands in the narrow column beside a page. */
    isPaneMenu?: boolean;
    isCompact?: boolean;
    role?: 'button' | 'menuitem' | 'link';
    accessibilityLabel?: string;
    pressableTestID?: string;
    sentryLabel?: string;
    forwardedFSClass?: string;
    ref?: Ref<PressableInstance>;
};

type RightSideProps = {
    rightComponent?: ReactNode;
    shouldShowRightComponent?: boolean;
    shouldShowSelectedItemCheck?: boolean;
    shouldShowLoadingSpinnerIcon?: boolean;
    hasSubMenuItems?: boolean;
};

type StyleProps = {
    style?: StyleProp<ViewStyle>;
    containerStyle?: StyleProp<ViewStyle>;
    wrapperStyle?: StyleProp<ViewStyle>;
    outerWrapperStyle?: StyleProp<ViewStyle>;
};

type TeachingTooltipProps = {
    shouldRenderTooltip?: boolean;
    renderTooltipContent?: () => ReactNode;
    tooltipAnchorAlignment?: AnchorAlignment;
    tooltipShiftHorizontal?: number;
    tooltipShiftVertical?: number;
    tooltipWrapperStyle?: StyleProp<ViewStyle>;
    shouldTeleportPortalToModalLayer?: boolean;
    onEducationTooltipPress?: () => void;
    shouldHideOnScroll?: boolean;
};

export type MenuItemProps = TitleProps &
    DescriptionProps &
    SurroundingTextProps &
    IconProps &
    BehaviourProps &
    RightSideProps &
    StyleProps &
    TeachingTooltipProps;
