import {View} from 'react-native';
import {BlockingView} from '@/components/BlockingViews';
import {Button} from '@/components/Button';
import {DotIndicatorMessage} from '@/components/DotIndicatorMessage';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {getLatestErrorMessage} from '@/libs/ErrorUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';

const ILLUSTRATIONS = ['LockOpen'] as const;

/** For a link that signs nobody in any more. */
export function SessionExpiredPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {LockOpen} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const error = getLatestErrorMessage(account);

    return (
        <View style={[styles.flex1, styles.appBG]}>
            <BlockingView
                icon={LockOpen}
                iconWidth={StyleVariables.errorPageIconWidth}
                iconHeight={StyleVariables.errorPageIconHeight}
                title={translate('session.linkExpired')}
                subtitle={translate('session.linkExpiredDescription')}
            >
                {!!error && <DotIndicatorMessage type="error" messages={{error}} style={styles.mt4} />}
                <Button success large text={translate('session.signIn')} style={styles.mt6} onPress={() => Navigation.goBack(ROUTES.HOME)} />
            </BlockingView>
        </View>
    );
}
