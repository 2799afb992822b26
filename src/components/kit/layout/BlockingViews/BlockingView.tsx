import {type ReactNode, useMemo} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon, type IconProps} from '@/components/kit/basics/Icon';
import {Lottie} from '@/components/kit/basics/Lottie';
import {Text} from '@/components/kit/basics/Text';
import {useBottomSafeSafeAreaPaddingStyle} from '@/hooks/layout/useBottomSafeSafeAreaPaddingStyle';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type IllustrationName, type ImageAsset, type LottieAnimation, StyleVariables} from '@/styles';
import {BlockingViewSubtitle} from './BlockingViewSubtitle';
import {SubtitleWithBelowLink, type SubtitleWithBelowLinkProps} from './SubtitleWithBelowLink';

/** Longer lines are hard to read in the middle of a wide window. */
const MAX_TEXT_WIDTH = 420;
const ANIMATION_WIDTH = 280;

export type BlockingViewProps = SubtitleWithBelowLinkProps & {
    /** The name of an illustration, or a picture. */
    icon?: ImageAsset | IllustrationName;
    iconColor?: string;
    iconWidth?: number;
    iconHeight?: number;
    /** Shown in place of the icon. */
    animation?: LottieAnimation;
    animationStyles?: StyleProp<ViewStyle>;
    animationWebStyle?: StyleProp<ViewStyle>;
    title: string;
    titleStyles?: StyleProp<TextStyle>;
    /** 1 where the page has no other heading. */
    titleLevel?: 1 | 2;
    containerStyle?: StyleProp<ViewStyle>;
    /** Buttons below the text. */
    children?: ReactNode;
    addBottomSafeAreaPadding?: boolean;
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    testID?: string;
};

function NamedIllustration({name, ...props}: Omit<IconProps, 'src'> & {name: IllustrationName}) {
    const illustrations = useMemoizedLazyIllustrations(useMemo(() => [name], [name]));
    return <Icon {...props} src={illustrations[name]} />;
}

/** What a page shows when it is empty or cannot be used: a picture, what is the matter, and what to do about it. */
export function BlockingView({
    icon,
    iconColor,
    iconWidth = StyleVariables.iconSizeSuperLarge,
    iconHeight = StyleVariables.iconSizeSuperLarge,
    animation,
    animationStyles,
    animationWebStyle,
    title,
    titleStyles,
    titleLevel = 2,
    subtitle,
    subtitleStyle,
    linkTranslationKey,
    onLinkPress,
    subtitleKeyBelowLink,
    containerStyle,
    children,
    addBottomSafeAreaPadding = false,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
    testID,
}: BlockingViewProps) {
    const styles = useThemeStyles();
    const paddedContainerStyle = useBottomSafeSafeAreaPaddingStyle({addBottomSafeAreaPadding, addOfflineIndicatorBottomSafeAreaPadding, style: containerStyle});
    const iconProps = {fill: iconColor, width: iconWidth, height: iconHeight};
    const textProps = {subtitle, subtitleStyle: [styles.textSupporting, subtitleStyle], linkTranslationKey, onLinkPress};

    return (
        <View style={[styles.blockingErrorViewContainer, paddedContainerStyle]} testID={testID}>
            {animation ? (
                <Lottie source={animation} loop autoPlay style={[{width: ANIMATION_WIDTH}, styles.mw100, animationStyles]} webStyle={animationWebStyle} />
            ) : (
                !!icon && (typeof icon === 'string' ? <NamedIllustration {...iconProps} name={icon} /> : <Icon {...iconProps} src={icon} />)
            )}
            <View style={[styles.alignItemsCenter, styles.gap2, {maxWidth: MAX_TEXT_WIDTH}]}>
                <Text role={CONST.ROLE.HEADER} aria-level={titleLevel} style={[styles.notFoundTextHeader, titleStyles]}>
                    {title}
                </Text>
                {subtitleKeyBelowLink ? (
                    <SubtitleWithBelowLink {...textProps} subtitleKeyBelowLink={subtitleKeyBelowLink} />
                ) : (
                    <BlockingViewSubtitle {...textProps} />
                )}
            </View>
            {children}
        </View>
    );
}
