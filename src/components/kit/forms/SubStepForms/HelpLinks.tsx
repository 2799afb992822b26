/*
 * Draws a small row with a shield icon and two links, one on why the data is asked for and one on
 * how it is protected. StepForm places it below the fields of a step when shouldShowHelpLinks is
 * set.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

/**
 * Added after the row's own styles, so it wins where both set the same property. StepForm uses it
 * for the space above.
 */
type HelpLinksProps = {containerStyles?: StyleProp<ViewStyle>};

/** Why the app asks for such things, and what happens to them. */
export function HelpLinks({containerStyles}: HelpLinksProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    // The links sit in a wrapping row of their own, so on a narrow screen they break onto a second
    // line beside the icon, not beneath it.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, containerStyles]}>
            <Icon src={LedgerraIcons.Shield} width={12} height={12} fill={theme.icon} />
            <View style={[styles.flexRow, styles.flexWrap, styles.ml2]}>
                <TextLink style={[styles.textMicro, styles.link]} href={CONST.HELP_LINK_URL}>
                    {translate('common.whyDoWeAskForThis')}
                </TextLink>
                <Text style={[styles.textMicroSupporting, styles.mh1]}>{CONST.DOT_SEPARATOR}</Text>
                <TextLink style={[styles.textMicro, styles.link]} href={CONST.PERSONAL_DATA_PROTECTION_INFO_URL}>
                    {translate('privatePersonalDetails.isMyDataSafe')}
                </TextLink>
            </View>
        </View>
    );
}
