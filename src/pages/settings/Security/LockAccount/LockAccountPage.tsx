/*
 * Explains what locking means and, after a question, sends the request to lock the account. The
 * button only opens the question. Confirming it runs lock, which closes the question, waits for
 * lockAccount and chooses the next page by the jsonCode of the answer. Local state follows that
 * path: whether the question is open, whether a request is under way and whether the last one
 * brought no code.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {lockAccount} from '@/libs/actions/User';
import {accountIDSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/**
 * One object for all renders, so that the options given to useKorund keep their identity.
 */
const READ_ACCOUNT_ID = {selector: accountIDSelector};
/**
 * Takes the place of an account ID that the session doesn't give, so that lock can recognise the
 * case.
 */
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
        // Without an account ID the question closes and no request goes out.
        if (accountID === NOBODY) {
            return;
        }
        setIsLoading(true);
        // Removes the message of an earlier try, which would otherwise stay above the button while
        // the new request runs.
        setHasNoAnswer(false);
        const {jsonCode} = await lockAccount();
        setIsLoading(false);
        // Without a code it isn't known whether the account was locked, so neither result page
        // would be right. The page stays open with a general message and the button can be pressed
        // again.
        if (jsonCode === undefined) {
            setHasNoAnswer(true);
            return;
        }
        // Only the success code leads to the page that says the account is locked. Any other code
        // counts as a refusal and opens the failure page.
        Navigation.navigate(jsonCode === CONST.JSON_CODE.SUCCESS ? ROUTES.SETTINGS_UNLOCK_ACCOUNT : ROUTES.SETTINGS_FAILED_TO_LOCK_ACCOUNT);
    };

    return (
        <ScreenWrapper testID="LockAccountPage" includeSafeAreaPaddingBottom>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
                <HeaderWithBackButton title={translate('lockAccountPage.reportSuspiciousActivity')} />
                <ScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                    <Text style={styles.textSupportingNormal}>{translate('lockAccountPage.compromisedDescription')}</Text>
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
