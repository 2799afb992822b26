/*
 * Draws a card with an animated picture on top, then a heading, an optional subtitle and the rows
 * passed as children. The frame around the picture takes its colour from the illustration and its
 * height from the shared style variables.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Lottie} from '@/components/Lottie';
import {Text} from '@/components/Text';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {type LottieAnimation, StyleVariables} from '@/styles';

/**
 * Lets the animation fill the height of its frame, and sets no colour of its own.
 */
const FILL = {height: '100%', width: 'auto', backgroundColor: undefined} as const;

type SettingsCardProps = {
    illustration: LottieAnimation;
    title: string;
    /**
     * An empty text counts as none: the card then leaves out the whole text element.
     */
    subtitle?: string;
    children: ReactNode;
};

/** A group of settings under its picture. */
export function SettingsCard({illustration, title, subtitle, children}: SettingsCardProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.settingsCard, styles.overflowHidden]}>
            <View style={[styles.settingsCardPicture, {backgroundColor: illustration.backgroundColor, height: StyleVariables.sectionIllustrationHeight}]}>
                <Lottie source={illustration} style={FILL} />
            </View>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.accountSettingsSectionTitle}>
                {title}
            </Text>
            {!!subtitle && <Text style={[styles.textSupportingNormal, styles.mt2]}>{subtitle}</Text>}
            <View style={styles.mt3}>{children}</View>
        </View>
    );
}
