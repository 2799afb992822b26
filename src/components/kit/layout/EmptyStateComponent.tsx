/*
 * Centres a card with a picture, a title and optional text, content and buttons in the room a list
 * would fill. An optional skeleton is laid over the whole area first, so the card, coming later,
 * is painted on top of it. The picture is left to SectionIllustration, which is why the type of
 * headerMedia is borrowed from there.
 */
import type {ComponentType, ReactNode} from 'react';
import {Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {SectionIllustration, type SectionIllustrationProps} from '@/components/kit/layout/Section';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * Fills a narrow parent and stops growing at 400: with 320 available the card is 320 wide, with
 * 900 it is 400.
 */
const CARD = {width: '100%', maxWidth: 400} as const;

export type EmptyStateComponentProps = {
    headerMedia: SectionIllustrationProps['illustration'];
    /**
     * Styles the container round the picture, while headerContentStyles goes to the picture
     * itself.
     */
    headerStyles?: StyleProp<ViewStyle>;
    headerContentStyles?: StyleProp<ViewStyle>;
    /**
     * Applied on web alone and after headerContentStyles, so it wins there where both set the same
     * property.
     */
    lottieWebViewStyles?: StyleProp<ViewStyle>;
    /** The rows that will be here one day, standing still behind the card. */
    SkeletonComponent?: ComponentType<{shouldAnimate?: boolean; gradientOpacityEnabled?: boolean}>;
    title: string;
    titleStyles?: StyleProp<TextStyle>;
    subtitle?: string;
    /**
     * The text doubles as the React key, so two buttons in one list must not share it. The first
     * gets a top margin on top of the gap between rows, to set the group off from the text.
     */
    buttons?: ReadonlyArray<{buttonText: string; buttonAction: () => void; success?: boolean}>;
    children?: ReactNode;
};

/** What a list shows before its first entry. */
export function EmptyStateComponent({
    headerMedia,
    headerStyles,
    headerContentStyles,
    lottieWebViewStyles,
    SkeletonComponent,
    title,
    titleStyles,
    subtitle,
    buttons = [],
    children,
}: EmptyStateComponentProps) {
    const styles = useThemeStyles();
    // The skeleton is hidden from screen readers and clipped to the area, since its rows stand for
    // no real entries and may be longer than the room there is.
    return (
        <View style={[styles.flexGrow1, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}>
            {!!SkeletonComponent && (
                <View aria-hidden style={[StyleSheet.absoluteFill, styles.overflowHidden]}>
                    <SkeletonComponent shouldAnimate={false} gradientOpacityEnabled />
                </View>
            )}
            <View style={[styles.sectionCard, styles.floatingShadow, CARD]}>
                <SectionIllustration
                    illustration={headerMedia}
                    illustrationContainerStyle={headerStyles}
                    illustrationStyle={[headerContentStyles, Platform.OS === 'web' && lottieWebViewStyles]}
                />
                <View style={[styles.p6, styles.gap2]}>
                    <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineH1, styles.textAlignCenter, titleStyles]}>
                        {title}
                    </Text>
                    {!!subtitle && <Text style={[styles.textSupportingNormal, styles.textAlignCenter]}>{subtitle}</Text>}
                    {children}
                    {buttons.map(({buttonText, buttonAction, success}, index) => (
                        <Button key={buttonText} large success={success} text={buttonText} onPress={() => buttonAction()} style={index === 0 && styles.mt3} />
                    ))}
                </View>
            </View>
        </View>
    );
}
