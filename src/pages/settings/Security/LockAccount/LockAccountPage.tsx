import {useState} from 'react';
import {CONST} from '@/CONST';
import {Button} from '@/components/Button';
import {ConfirmModal} from '@/components/ConfirmModal';
import {DelegateNoAccessWrapper} from '@/components/DelegateNoAccessWrapper';
import {FixedFooter} from '@/components/FixedFooter';
import {FormHelpMessage} from '@/components/FormHelpMessage';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {ScrollView} from '@/components/ScrollView';
import {Text} from '@/components/Text';
import {useLocalize} from '@/hooks/useLocalize';
import {useNetwork} from '@/hooks/useNetwork';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {lockAccount} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {accountIDSelector} from '@/libs/selectors';
import {ROUTES} from '@/ROUTES';

const READ_ACCOUNT_ID = {selector: accountIDSelector, canBeMissing: true};
const NOBODY = -1;

/** For people who think that somebody else is at their account. */
export function LockAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [accountID = NOBODY] = useKorund(KORUNDKEYS.SESSION, READ_ACCOUNT_ID);
    const [isQuestionVisible, setIsQuestionVisible] = useState(false);
    const [isLoading, setIsLoading] = useState(false);
    const [hasNoAnswer, setHasNoAnswer] = useState(false);

    const lock = async () => {
        setIsQuestionVisible(false);
        if (accountID === NOBODY) {
            return;
        }
        setIsLoading(true);
        setHasNoAnswer(false);
        const {jsonCode} = await lockAccount();
        setIsLoading(false);
        if (jsonCode === undefined) {
            setHasNoAnswer(true);
            return;
        }
        Navigation.navigate(jsonCode === CONST.JSON_CODE.SUCCESS ? ROUTES.SETTINGS_UNLOCK_ACCOUNT : ROUTES.SETTINGS_FAILED_TO_LOCK_ACCOUNT);
    };

    return (
        <ScreenWrapper testID="LockAccountPage" includeSafeAreaPaddingBottom>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
                <HeaderWithBackButton title={translate('lockAccountPage.reportSuspiciousActivity')} />
                <ScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.mt3, styles.gap4]}>
                    <Text>{translate('lockAccountPage.compromisedDescription')}</Text>
                    <Text style={styles.textSupportingNormal}>{translate('lockAccountPage.onceLocked')}</Text>
                </ScrollView>
                <FixedFooter>
                    <FormHelpMessage message={hasNoAnswer ? translate('common.genericErrorMessage') : ''} style={styles.mb3} />
                    <Button
                        danger
                        large
                        text={translate('lockAccountPage.lockAccount')}
                        isLoading={isLoading}
                        isDisabled={isOffline}
                        onPress={() => setIsQuestionVisible(true)}
                    />
                </FixedFooter>
                <ConfirmModal
                    isVisible={isQuestionVisible}
                    title={translate('lockAccountPage.reportSuspiciousActivity')}
                    prompt={translate('lockAccountPage.areYouSure')}
                    confirmText={translate('lockAccountPage.lockAccount')}
                    cancelText={translate('common.cancel')}
                    danger
                    onConfirm={lock}
                    onCancel={() => setIsQuestionVisible(false)}
                />
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
