/*
 * Lays out a Section with a list of icon and text rows, then an optional button, then an optional
 * footer. Props that are not about these three go on to Section untouched, which draws the
 * illustration, title and subtitle.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {Section, type SectionIllustrationProps, type SectionProps} from '@/components/kit/layout/Section';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PlainTranslationKey} from '@/languages/types';
import {type ImageAsset, StyleVariables} from '@/styles';

export type FeatureListProps = SectionIllustrationProps &
    Pick<SectionProps, 'title' | 'subtitle' | 'renderSubtitle' | 'titleStyles'> & {
        /**
         * The translation key is the React key of the row too, so it may occur once in a list. A
         * row whose icon is undefined still shows its text.
         */
        menuItems: ReadonlyArray<{icon: ImageAsset | undefined; translationKey: PlainTranslationKey}>;
        /** Without it there is no button. */
        ctaText?: string;
        /**
         * Has no effect without ctaText, as the button is not drawn then.
         */
        onCtaPress?: () => void;
        footer?: ReactNode;
    };

/** Introduces a feature that is not in use yet: what it is good for, and how to begin. */
export function FeatureList({menuItems, ctaText, onCtaPress, footer, ...section}: FeatureListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The fixed props come after the spread and so win over anything of the same name in it.
    return (
        <Section {...section} isCentralPane subtitleMuted childrenStyles={[styles.gap3, styles.mt1]}>
            {menuItems.map(({icon, translationKey}) => (
                <View key={translationKey} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                    <Icon src={icon} width={StyleVariables.iconSizeExtraLarge} height={StyleVariables.iconSizeExtraLarge} />
                    <Text style={[styles.textStrong, styles.flex1]}>{translate(translationKey)}</Text>
                </View>
            ))}
            {!!ctaText && <Button large success text={ctaText} onPress={onCtaPress} style={styles.mt2} />}
            {footer}
        </Section>
    );
}
