/*
 * Draws a full page that reports an outcome: a picture, a heading and a description centred in the
 * free space, with up to two buttons in a FixedFooter below. The kind of illustration decides
 * whether Lottie or ImageSVG draws it, and the type of the description decides whether it goes
 * through MessageText or is placed as it is. The component keeps no state of its own, so loading
 * and visibility of the buttons are up to the caller.
 */
import type {ReactNode} from 'react';
import type {ViewStyle} from 'react-native';
import {type StyleProp, type TextStyle, View} from 'react-native';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Lottie} from '@/components/kit/basics/Lottie';
import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ImageAsset, isIllustrationLottieAnimation, type LottieAnimation, LottieAnimations, StyleVariables} from '@/styles';

/**
 * Lottie gets a width and no height from here, while still pictures get both from StyleVariables.
 */
const ANIMATION_WIDTH = 200;
const DEFAULT_ILLUSTRATION: LottieAnimation = LottieAnimations.Fireworks;

/**
 * Both buttons are off until their own flag is set; a text or a handler alone doesn't bring one
 * up.
 */
export type ConfirmationPageProps = {
    /** Absent while it is loading. A page that names none celebrates. */
    illustration?: ImageAsset | LottieAnimation;
    heading: string;
    /** 1 where the page has no other heading. */
    headingLevel?: 1 | 2;
    /** A text, which may have links in it, or content of its own. */
    description?: ReactNode;
    /**
     * Reaches a description that is a string. Content passed as elements has to bring its own
     * style.
     */
    descriptionStyle?: StyleProp<TextStyle>;
    containerStyle?: StyleProp<ViewStyle>;
    /**
     * The footer is drawn when this or shouldShowSecondaryButton is true, so a page without
     * buttons has no empty bar.
     */
    shouldShowButton?: boolean;
    buttonText?: string;
    onButtonPress?: () => void;
    /**
     * Concerns the main button; the second one has no loading state.
     */
    isButtonLoading?: boolean;
    shouldShowSecondaryButton?: boolean;
    secondaryButtonText?: string;
    onSecondaryButtonPress?: () => void;
};

/** How something ended, on a page of its own. */
export function ConfirmationPage({
    heading,
    headingLevel = 2,
    description,
    descriptionStyle,
    containerStyle,
    shouldShowButton = false,
    buttonText = '',
    onButtonPress,
    isButtonLoading = false,
    shouldShowSecondaryButton = false,
    secondaryButtonText = '',
    onSecondaryButtonPress,
    ...props
}: ConfirmationPageProps) {
    const styles = useThemeStyles();
    // Tells a missing prop from one passed as undefined, which a default value in the parameters
    // could not do. Without the prop the page shows the fireworks; with illustration={undefined},
    // as while an asset loads, it goes to ImageSVG with no source, so the fireworks don't flash up
    // first.
    const illustration = 'illustration' in props ? props.illustration : DEFAULT_ILLUSTRATION;
    const size = {width: StyleVariables.errorPageIconWidth, height: StyleVariables.errorPageIconHeight};
    // A string description is read as HTML, so characters such as < and & in it count as markup.
    return (
        <View style={[styles.flex1, containerStyle]}>
            <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.ph8, styles.pv5]}>
                {isIllustrationLottieAnimation(illustration) ? (
                    <Lottie source={illustration} style={[styles.br4, {width: ANIMATION_WIDTH}]} />
                ) : (
                    <ImageSVG src={illustration} {...size} />
                )}
                <Text role="heading" aria-level={headingLevel} style={[styles.textHeadlineH1, styles.textAlignCenter, styles.mv3]}>
                    {heading}
                </Text>
                {typeof description === 'string' ? (
                    <MessageText isHTML message={description} style={[styles.textSupportingNormal, styles.textAlignCenter, descriptionStyle]} />
                ) : (
                    description
                )}
            </View>
            {(shouldShowButton || shouldShowSecondaryButton) && (
                <FixedFooter>
                    {shouldShowButton && <Button success large pressOnEnter text={buttonText} isLoading={isButtonLoading} onPress={onButtonPress} />}
                    {shouldShowSecondaryButton && <Button large style={styles.mt3} text={secondaryButtonText} onPress={onSecondaryButtonPress} />}
                </FixedFooter>
            )}
        </View>
    );
}
