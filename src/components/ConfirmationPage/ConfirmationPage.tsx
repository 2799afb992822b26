/*
 * Lays a page out in two parts: a centred block with picture, heading and description that takes
 * the free height, and a footer for up to two buttons. A description that is a string goes through
 * `MessageText` as HTML, while any other node is drawn as it is. The footer is there only when at
 * least one of the two flags asks for a button.
 */
import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, View} from 'react-native';
import {Button} from '@/components/Button';
import {FixedFooter} from '@/components/FixedFooter';
import {ImageSVG} from '@/components/ImageSVG';
import {MessageText} from '@/components/MessageText';
import {Text} from '@/components/Text';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {type ImageAsset, StyleVariables} from '@/styles';

export type ConfirmationPageProps = {
    /**
     * The property has to be given, but may be `undefined`, for instance while a picture is still
     * being loaded.
     */
    illustration: ImageAsset | undefined;
    heading: string;
    /** A text, which may have links in it, or content of its own. */
    description: ReactNode;
    /**
     * Reaches a string description only; a node brings its own style.
     */
    descriptionStyle?: StyleProp<TextStyle>;
    /**
     * Decides alone whether the main button is drawn: `buttonText` and `onButtonPress` without it
     * have no effect.
     */
    shouldShowButton?: boolean;
    buttonText?: string;
    onButtonPress?: () => void;
    /**
     * Goes to the main button only; the secondary one stays as it is meanwhile.
     */
    isButtonLoading?: boolean;
    /**
     * The secondary button stands above the main one and is not given `pressOnEnter`, so the two
     * don't compete for the key.
     */
    shouldShowSecondaryButton?: boolean;
    secondaryButtonText?: string;
    onSecondaryButtonPress?: () => void;
};

/** How something ended, on a page of its own. */
export function ConfirmationPage({
    illustration,
    heading,
    description,
    descriptionStyle,
    shouldShowButton = false,
    buttonText = '',
    onButtonPress,
    isButtonLoading = false,
    shouldShowSecondaryButton = false,
    secondaryButtonText = '',
    onSecondaryButtonPress,
}: ConfirmationPageProps) {
    const styles = useThemeStyles();
    return (
        <View style={styles.flex1}>
            <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.ph8, styles.pv5]}>
                <ImageSVG src={illustration} width={StyleVariables.errorPageIconWidth} height={StyleVariables.errorPageIconHeight} />
                <Text role="heading" aria-level={2} style={[styles.textHeadlineH1, styles.textAlignCenter, styles.mv3]}>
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
                    {shouldShowSecondaryButton && <Button large style={styles.mb3} text={secondaryButtonText} onPress={onSecondaryButtonPress} />}
                    {shouldShowButton && <Button success large pressOnEnter text={buttonText} isLoading={isButtonLoading} onPress={onButtonPress} />}
                </FixedFooter>
            )}
        </View>
    );
}
