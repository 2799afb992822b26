/*
 * Lays out the link columns at the bottom of the page, with the social links and the licenses
 * added to two of them. The titles and rows come from columns(), which is handed navigateFocus;
 * the footer never calls it directly. Each title and label is a translation key that also serves
 * as the React key, so titles must differ from one another, and so must the labels within a
 * column.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Hoverable} from '@/components/kit/wrappers/Hoverable';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {columns} from './columns';
import {Licenses} from './Licenses';
import {Socials} from './Socials';

/**
 * Positions count from 0, so this is the third column and the next constant the fourth. Both must
 * follow if columns() changes its order.
 */
const SOCIALS_COLUMN = 2;
const LICENSES_COLUMN = 3;
/**
 * Limits the row of columns, not the background, which spans the full width. At the full 1200 a
 * quarter column is 300 wide.
 */
const MAX_WIDTH = 1200;

export function Footer({navigateFocus}: {navigateFocus?: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isMediumScreenWidth} = useResponsiveLayout();
    // Medium screens count as narrow here: columns take 50% and wrap two to a line, instead of
    // four at 25%.
    const isNarrow = shouldUseNarrowLayout || isMediumScreenWidth;

    return (
        <View role="contentinfo" style={[{backgroundColor: theme.signInPage}, isNarrow ? [styles.ph5, styles.pv8] : [styles.ph10, styles.pv12]]}>
            <View style={[styles.flexRow, styles.flexWrap, styles.w100, styles.alignSelfCenter, {maxWidth: MAX_WIDTH, rowGap: 40}]}>
                {columns(navigateFocus).map(({title, rows}, column) => (
                    <View key={title} style={[styles.pr5, {width: isNarrow ? '50%' : '25%'}]}>
                        <Text style={[styles.textHeadlineH2, styles.mb4, {color: theme.success}]}>{translate(title)}</Text>
                        {rows.map(({label, href, onPress}) => (
                            <Hoverable key={label}>
                                {(isHovered) => (
                                    <View style={styles.pv1}>
                                        <TextLink style={isHovered ? styles.linkHovered : styles.textSupporting} href={href} onPress={onPress}>
                                            {translate(label)}
                                        </TextLink>
                                    </View>
                                )}
                            </Hoverable>
                        ))}
                        {column === SOCIALS_COLUMN && (
                            <View style={styles.mt4}>
                                <Socials />
                            </View>
                        )}
                        {column === LICENSES_COLUMN && (
                            <View style={styles.mv4}>
                                <Licenses />
                            </View>
                        )}
                    </View>
                ))}
            </View>
        </View>
    );
}
