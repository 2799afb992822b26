/*
 * Shows a small question mark icon and a link to the help page, for use under a question such as
 * the date of birth.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** Why a bank asks for such things. */
export function WhyLink({containerStyles}: {containerStyles?: StyleProp<ViewStyle>}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // `containerStyles` comes last in the array, so a caller can override the row layout and the
    // top margin set here.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.mt6, containerStyles]}>
            <Icon src="QuestionMark" width={12} height={12} fill={theme.icon} />
            <View style={styles.ml2}>
                <TextLink style={[styles.textMicro, styles.link]} href={CONST.HELP_LINK_URL}>
                    {translate('common.whyDoWeAskForThis')}
                </TextLink>
            </View>
        </View>
    );
}
