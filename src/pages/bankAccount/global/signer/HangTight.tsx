import {useState} from 'react';
import {View} from 'react-native';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearReimbursementAccountSendReminderForCorpaySignerInformation, sendReminderForCorpaySignerInformation} from '@/libs/actions/BankAccounts';
import {useSaving} from '../../form/useSaving';
import {useSetUp} from '../../form/useSetUp';

const PICTURES = ['Pillow'] as const;

/** Somebody else has to answer first. */
export function HangTight({emails, bankAccountID}: {emails: readonly string[]; bankAccountID: number}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Pillow} = useMemoizedLazyIllustrations(PICTURES);
    const {error} = useSetUp();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [isReminded, setIsReminded] = useState(false);
    const {isLoading, save} = useSaving({
        state: record,
        isSaving: record?.isSendingReminderForCorpaySignerInformation,
        forget: clearReimbursementAccountSendReminderForCorpaySignerInformation,
        onSaved: () => setIsReminded(true),
    });
    return (
        <>
            <ConfirmationPage
                illustration={Pillow}
                heading={translate('signerInfoStep.waiting')}
                description={translate('signerInfoStep.waitingDescription', {email: emails.join(', ')})}
                shouldShowButton={!isReminded}
                buttonText={translate('signerInfoStep.sendReminder')}
                isButtonLoading={isLoading}
                onButtonPress={() => save(() => sendReminderForCorpaySignerInformation({bankAccountID}))}
            />
            <View style={[styles.ph5, styles.pb5]}>
                <FormHelpMessage message={isReminded ? translate('signerInfoStep.reminderSent') : error} isError={!isReminded} />
            </View>
        </>
    );
}
