/*
 * Tells that text messages to the phone number fail and lets the person ask for a new attempt,
 * once no waiting time is left. The account record supplies the waiting time, the loading state
 * and the error, so the outcome of a press comes back through the store.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearSignInData, resetSMSDeliveryFailureStatus} from '@/libs/actions/Session';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ChangeLedgerraLoginLink} from './ChangeLedgerraLoginLink';
import {readWaitingTime} from './readWaitingTime';

/** Shown in place of a code form when text messages do not reach the phone number. */
export function SMSDeliveryFailurePage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {isOffline} = useNetwork();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [credentials] = useKorund(KORUNDKEYS.CREDENTIALS);
    const login = credentials?.login ?? '';
    // Read from the stored message. While it yields a time, that time is shown and the button is
    // disabled; without one, the button depends just on the network.
    const waitingTime = readWaitingTime(account?.smsDeliveryFailureStatus?.message);
    const serverError = getLatestErrorMessage(account);

    // The spinner follows the loading state of the delivery status and not that of the account, so
    // another request of the account does not set it turning.
    return (
        <View style={styles.gap4}>
            <Text>{translate('smsDeliveryFailurePage.smsFailed', {login: formatPhoneNumber(login)})}</Text>
            {!!waitingTime && <Text>{translate('smsDeliveryFailurePage.validationFailed', {timeData: waitingTime})}</Text>}
            {!!serverError && <DotIndicatorMessage type="error" messages={{error: serverError}} />}
            <Button
                success
                large
                text={translate('smsDeliveryFailurePage.tryAgain')}
                isLoading={!!account?.smsDeliveryFailureStatus?.isLoading}
                isDisabled={isOffline || !!waitingTime}
                onPress={() => resetSMSDeliveryFailureStatus(login)}
            />
            <ChangeLedgerraLoginLink onPress={clearSignInData} />
        </View>
    );
}
