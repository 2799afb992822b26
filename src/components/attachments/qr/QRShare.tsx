/*
 * Draws a card with a QR code and, below it, a title and subtitle where these are given. The code
 * has a fixed size on wide layouts and shrinks with the window on small ones.
 */
import {View} from 'react-native';
import {DARK_ON_WHITE, QRCode, type QRCodeProps} from '@/components/kit/basics/QRCode';
import {Text} from '@/components/kit/basics/Text';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * The upper limit for the side of the code, and its fixed side on wide layouts.
 */
const LARGEST_CODE = 240;
/** The margins of the page and of the card, on both sides. */
const AROUND_THE_CODE = 104;

export type QRShareProps = Pick<QRCodeProps, 'logo' | 'svgLogo' | 'svgLogoFillColor' | 'url'> & {title?: string; subtitle?: string};

/** A card with the code of a link, and what it leads to. */
export function QRShare({title, subtitle, ...code}: QRShareProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {windowWidth} = useWindowDimensions();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // A window 320 wide leaves 320 - 104 = 216 for the code. From 344 on, the limit of 240
    // applies.
    const size = isSmallScreenWidth ? Math.min(LARGEST_CODE, windowWidth - AROUND_THE_CODE) : LARGEST_CODE;
    // The colours and size come after the spread `code`, so they win over anything passed in under
    // the same names.
    return (
        <View style={[styles.highlightBG, styles.br4, styles.p8, styles.alignItemsCenter, styles.gap1]}>
            <QRCode {...code} {...DARK_ON_WHITE} size={size} accessibilityLabel={translate('qrCodes.codeOf', {name: title ?? code.url})} />
            {!!title && (
                <Text numberOfLines={2} style={[styles.textHeadline, styles.textAlignCenter, styles.mt4, styles.w100]}>
                    {title}
                </Text>
            )}
            {!!subtitle && (
                <Text numberOfLines={2} style={[styles.textSupporting, styles.textAlignCenter, styles.w100]}>
                    {subtitle}
                </Text>
            )}
        </View>
    );
}
