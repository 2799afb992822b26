/*
 * Offers the Apple and Google buttons beneath a divider with the word "or". The platform decides
 * which of them appear, and the network decides, together with the caller, whether they can be
 * pressed.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {canUseIdentityService} from '@/platform/identityServices';
import {AppleSignIn} from './AppleSignIn';
import {GoogleSignIn} from './GoogleSignIn';

/** The outside services that this build can use. */
export function OtherWaysToSignIn({isDisabled = false}: {isDisabled?: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // Asked for each service separately, so one button can appear without the other.
    const hasApple = canUseIdentityService('apple');
    const hasGoogle = canUseIdentityService('google');

    // Leaves the divider out too, which would otherwise stand above an empty row. The hooks come
    // before this return, because React needs them called in the same order on every render.
    if (!hasApple && !hasGoogle) {
        return null;
    }
    // Being offline or the caller's `isDisabled` is enough to disable both buttons; they stay
    // visible.
    return (
        <View style={[styles.gap4, styles.mt2]}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                <View style={[styles.borderBottom, styles.flex1]} />
                <Text style={styles.textLabelSupporting}>{translate('common.or')}</Text>
                <View style={[styles.borderBottom, styles.flex1]} />
            </View>
            <View style={[styles.flexRow, styles.justifyContentCenter, styles.gap4]}>
                {hasApple && <AppleSignIn isDisabled={isOffline || isDisabled} />}
                {hasGoogle && <GoogleSignIn isDisabled={isOffline || isDisabled} />}
            </View>
        </View>
    );
}
