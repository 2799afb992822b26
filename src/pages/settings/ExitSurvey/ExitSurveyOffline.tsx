/*
 * Shows a centred picture with a title and an explanation in place of the survey content while
 * there is no connection. Both exit survey pages render it inside their own panel, so it brings no
 * header or back button and takes no props.
 */
import {View} from 'react-native';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Text} from '@/components/kit/basics/Text';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

const PICTURES = ['TazzleBehindCloud'] as const;

/** The classic app doesn't work without a connection, so nobody is sent there. */
export function ExitSurveyOffline() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {TazzleBehindCloud} = useMemoizedLazyIllustrations(PICTURES);
    // The flex1 style lets the view fill the panel, which gives the vertical centring room to
    // work.
    return (
        <View style={[styles.flex1, styles.justifyContentCenter, styles.alignItemsCenter, styles.ph5]}>
            <ImageSVG src={TazzleBehindCloud} width={StyleVariables.modalTopIconWidth} height={StyleVariables.modalTopIconHeight} />
            <Text style={[styles.textHeadline, styles.textAlignCenter]}>{translate('exitSurvey.offlineTitle')}</Text>
            <Text style={[styles.textAlignCenter, styles.mt2]}>{translate('exitSurvey.offline')}</Text>
        </View>
    );
}
