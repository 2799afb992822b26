/*
 * Draws a banner with an icon, a title, a subtitle and optional controls, either in one row or
 * stacked. It measures its own width and chooses the arrangement by that, not by the screen,
 * because it may stand in a narrow column of a wide window. Until the first measurement the layout
 * of the screen decides.
 */
import {type ReactNode, useState} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ImageAsset, LedgerraIcons, StyleVariables} from '@/styles';
import type {ValueOf} from '@/types';

/** With less than this the control would leave the text no room. */
const ONE_ROW_WIDTH = 480;

type BillingBannerProps = {
    /**
     * Plain strings in title and subtitle are wrapped in Text here. Any other node is drawn as it
     * is and must bring its own text style.
     */
    title: ReactNode;
    subtitle: ReactNode;
    icon: ImageAsset | undefined;
    /** A dot: the user should look at this. */
    brickRoadIndicator?: ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>;
    /**
     * Applies only when the subtitle is a string.
     */
    subtitleStyle?: StyleProp<TextStyle>;
    style?: StyleProp<ViewStyle>;
    rightIcon?: ImageAsset;
    onRightIconPress?: () => void;
    /**
     * Needed whenever rightIcon is given: the button shows nothing but an icon, and without this
     * its label is empty.
     */
    rightIconAccessibilityLabel?: string;
    /** A control at its end, below the text where there is little room. */
    rightComponent?: ReactNode;
};

/** Tells somebody who pays what waits for them. */
export function BillingBanner({
    title,
    subtitle,
    icon,
    brickRoadIndicator,
    subtitleStyle,
    style,
    rightIcon,
    onRightIconPress,
    rightIconAccessibilityLabel = '',
    rightComponent,
}: BillingBannerProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Undefined until the banner has been laid out. A layout that reports a width of 0 keeps the
    // last known width, so it cannot flip the arrangement.
    const [width, setWidth] = useState<number>();
    // A measured 479 stacks the banner, 480 puts it in one row.
    const isNarrow = width ? width < ONE_ROW_WIDTH : shouldUseNarrowLayout;
    // Every status other than an error gets the colour of success. The dot is drawn only if a
    // status is given at all.
    const dotColor = brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR ? theme.danger : theme.success;
    // Built once and placed in one of two spots: beside the text when narrow, so that it stays at
    // the top, or at the very end, after rightComponent, when wide. Without an icon this is false,
    // which React draws as nothing.
    const rightIconButton = !!rightIcon && (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={rightIconAccessibilityLabel}
            style={styles.headerIconButton}
            hoverStyle={styles.buttonHoveredBG}
            onPress={onRightIconPress}
        >
            <Icon src={rightIcon} />
        </PressableWithoutFeedback>
    );
    return (
        <View
            style={[styles.gap3, styles.p4, !isNarrow && [styles.flexRow, styles.alignItemsCenter], style]}
            onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width || width)}
        >
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, !isNarrow && styles.flex1]}>
                <Icon src={icon} width={StyleVariables.menuIconSize} height={StyleVariables.menuIconSize} />
                <View style={[styles.flex1, styles.gap1]}>
                    {typeof title === 'string' ? <Text style={styles.textStrong}>{title}</Text> : title}
                    {typeof subtitle === 'string' ? <Text style={subtitleStyle}>{subtitle}</Text> : subtitle}
                </View>
                {!!brickRoadIndicator && <Icon small src={LedgerraIcons.DotIndicator} fill={dotColor} />}
                {isNarrow && rightIconButton}
            </View>
            {rightComponent}
            {!isNarrow && rightIconButton}
        </View>
    );
}
