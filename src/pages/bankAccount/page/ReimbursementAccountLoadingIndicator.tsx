/*
 * Fills the screen while the set-up is being fetched, and turns into a retry page when the parent
 * passes onTryAgain. It holds no state and starts no request itself, so the parent decides when
 * loading has failed and what trying again does.
 */
import {View} from 'react-native';
import {Lottie} from '@/components/kit/basics/Lottie';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LottieAnimations} from '@/styles';

/**
 * onTryAgain works as a flag as well as a handler. Pass it only after a failed load, since its
 * mere presence changes the text and adds the button.
 */
type ReimbursementAccountLoadingIndicatorProps = {
    onBackButtonPress: () => void;
    /** Given once the server has answered without a set-up. */
    onTryAgain?: () => void;
};

export function ReimbursementAccountLoadingIndicator({onBackButtonPress, onTryAgain}: ReimbursementAccountLoadingIndicatorProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The header stands outside the offline view, so the back button stays usable without a
    // connection. The wrapper's own offline indicator is turned off because that view already
    // deals with being offline.
    return (
        <ScreenWrapper testID="ReimbursementAccountLoadingIndicator" shouldShowOfflineIndicator={false}>
            <HeaderWithBackButton title={translate('reimbursementAccountLoadingAnimation.oneMoment')} onBackButtonPress={onBackButtonPress} />
            <FullPageOfflineBlockingView>
                <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.ph5, styles.gap5]}>
                    <Lottie source={LottieAnimations.ReviewingBankInfo} loop style={{width: LottieAnimations.ReviewingBankInfo.w}} />
                    <Text style={[styles.textSupporting, styles.textAlignCenter]}>
                        {translate(onTryAgain ? 'bankAccount.setUpFailedToLoad' : 'reimbursementAccountLoadingAnimation.explanationLine')}
                    </Text>
                    {!!onTryAgain && <Button large text={translate('bankAccount.tryAgain')} onPress={onTryAgain} />}
                </View>
            </FullPageOfflineBlockingView>
        </ScreenWrapper>
    );
}
