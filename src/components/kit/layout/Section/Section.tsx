/*
 * Lays out a card as a column: an optional picture band, then a padded body with a head, the
 * content and a list of menu rows. Parts whose props are missing are left out, so they take no
 * room in the column. The props of the picture are gathered with a rest pattern and handed on to
 * SectionIllustration as they are. Nothing is stored here, so what is drawn follows from the props
 * and the theme styles alone.
 */
import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {IconSection, MenuItemList, type MenuItemListEntry} from '@/components/kit/menus/MenuItem';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';
import {SectionIllustration, type SectionIllustrationProps} from './SectionIllustration';

/**
 * Taking in the props of the illustration here is what lets the rest pattern in Section pass them
 * on without naming them.
 */
export type SectionProps = SectionIllustrationProps & {
    title?: string;
    subtitle?: string;
    /** In place of a plain subtitle. */
    renderSubtitle?: () => ReactNode;
    /**
     * Acts on the plain subtitle only; what renderSubtitle returns has to bring its own look.
     */
    subtitleMuted?: boolean;
    /** Stands beside the title. */
    icon?: ImageAsset;
    /** On the wide page beside a sidebar the card does not grow beyond what can be read. */
    isCentralPane?: boolean;
    /** Rows below the content. */
    menuItems?: readonly MenuItemListEntry[];
    titleStyles?: StyleProp<TextStyle>;
    subtitleStyles?: StyleProp<TextStyle>;
    containerStyles?: StyleProp<ViewStyle>;
    /**
     * Lands on a wrapper that exists only when there are children.
     */
    childrenStyles?: StyleProp<ViewStyle>;
    children?: ReactNode;
};

/** A card with a title, for settings that belong together. */
export function Section({
    title,
    subtitle,
    renderSubtitle,
    subtitleMuted = false,
    icon,
    isCentralPane = false,
    menuItems,
    titleStyles,
    subtitleStyles,
    containerStyles,
    childrenStyles,
    children,
    ...picture
}: SectionProps) {
    const styles = useThemeStyles();
    // One of the four is enough for a head. With none of them the head has to go entirely, since
    // an empty view would still count as a child and get the gap of the body.
    const hasHead = !!title || !!subtitle || !!icon || !!renderSubtitle;
    return (
        <View style={[styles.sectionCard, isCentralPane && styles.workspaceSection, containerStyles]}>
            {(!!picture.illustration || !!picture.illustrationBackgroundColor) && <SectionIllustration {...picture} />}
            <View style={[styles.p5, styles.gap3]}>
                {hasHead && (
                    <View style={styles.gap2}>
                        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                            {!!title && (
                                <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.accountSettingsSectionTitle, styles.flexShrink1, titleStyles]}>
                                    {title}
                                </Text>
                            )}
                            {!!icon && <IconSection icon={icon} />}
                        </View>
                        {renderSubtitle
                            ? renderSubtitle()
                            : !!subtitle && <Text style={[subtitleMuted && styles.textSupportingNormal, subtitleStyles]}>{subtitle}</Text>}
                    </View>
                )}
                {!!children && <View style={childrenStyles}>{children}</View>}
                {!!menuItems?.length && (
                    <View>
                        <MenuItemList menuItems={menuItems} wrapperStyle={styles.sectionMenuItemTopDescription} />
                    </View>
                )}
            </View>
        </View>
    );
}
