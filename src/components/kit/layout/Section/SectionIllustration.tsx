/*
 * Draws a picture band in one of two ways, chosen by a type guard: an animation goes to the Lottie
 * player, anything else to ImageSVG. The same guard decides whether a background colour can be
 * read from the picture itself.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Lottie} from '@/components/kit/basics/Lottie';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ImageAsset, isIllustrationLottieAnimation, type LottieAnimation} from '@/styles';

/**
 * The animation takes the height of the band and finds its width from that, but never goes beyond
 * the band. The caller's style comes after it and can override each of these.
 */
const FILL = {height: '100%', width: 'auto', maxWidth: '100%', backgroundColor: undefined} as const;
const DRAWING_SIZE = 148;

export type SectionIllustrationProps = {
    illustration?: ImageAsset | LottieAnimation;
    /** An animation brings its own. */
    illustrationBackgroundColor?: string;
    illustrationStyle?: StyleProp<ViewStyle>;
    illustrationContainerStyle?: StyleProp<ViewStyle>;
};

/** The band at the top of a card. It keeps its height while the picture is loading. */
export function SectionIllustration({illustration, illustrationBackgroundColor, illustrationStyle, illustrationContainerStyle}: SectionIllustrationProps) {
    const styles = useThemeStyles();
    const isAnimation = isIllustrationLottieAnimation(illustration);
    // A colour from the caller wins over that of the animation. With neither, no override is added
    // and the band keeps activeComponentBG.
    const backgroundColor = illustrationBackgroundColor ?? (isAnimation ? illustration.backgroundColor : undefined);
    return (
        <View
            style={[styles.emptyStateCardIllustrationContainer, styles.activeComponentBG, !!backgroundColor && {backgroundColor}, illustrationContainerStyle]}
        >
            {isAnimation ? (
                <Lottie source={illustration} style={[FILL, illustrationStyle]} />
            ) : (
                <ImageSVG src={illustration} width={DRAWING_SIZE} height={DRAWING_SIZE} style={illustrationStyle} />
            )}
        </View>
    );
}
