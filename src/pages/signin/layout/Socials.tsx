/*
 * Draws a wrapping row of icon links from a constant list that pairs an icon name with an address.
 * The lazy icon hook takes its names from the same list, so an icon that is drawn has also been
 * asked for. A press is taken away from the link's default behaviour and goes through the app's
 * own link opener.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openTextLink} from '@/libs/ui/linkOpener';
import {StyleVariables} from '@/styles';

/**
 * The icon name serves as React key and accessibility label too, so it has to be unique in the
 * list. With `as const` the names stay literal types, which lets `icons[icon]` be checked.
 */
const SOCIALS = [
    {icon: 'Podcast', href: CONST.SOCIALS.PODCAST},
    {icon: 'Twitter', href: CONST.SOCIALS.TWITTER},
    {icon: 'Instagram', href: CONST.SOCIALS.INSTAGRAM},
    {icon: 'Facebook', href: CONST.SOCIALS.FACEBOOK},
    {icon: 'Linkedin', href: CONST.SOCIALS.LINKEDIN},
] as const;

/**
 * Built once when the module loads, so the hook receives the same array on every render.
 */
const ICON_NAMES = SOCIALS.map(({icon}) => icon);

export function Socials() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICON_NAMES);

    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
            {SOCIALS.map(({icon, href}) => (
                <PressableWithoutFeedback
                    key={icon}
                    href={href}
                    accessible={false}
                    accessibilityLabel={icon}
                    shouldUseAutoHitSlop={false}
                    onPress={(event) => {
                        // Without this a browser could follow the `href` as well, and the page
                        // would open twice. The event may be absent, hence the `?.`.
                        event?.preventDefault();
                        openTextLink(href);
                    }}
                >
                    {({hovered, pressed}) => (
                        <Icon
                            src={icons[icon]}
                            width={StyleVariables.iconSizeLarge}
                            height={StyleVariables.iconSizeLarge}
                            fill={hovered || pressed ? theme.link : theme.textLight}
                        />
                    )}
                </PressableWithoutFeedback>
            ))}
        </View>
    );
}
