/*
 * Shows that the set-up waits for directors and lets the person remind them, or answer if it is
 * their turn. Whether `onAnswer` is given and whether `emails` is empty decide the texts and
 * buttons between them. A reminder runs through useSaving, which watches the stored record; its
 * success is kept here and swaps the button for a message.
 */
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

/**
 * Kept outside the component so that the hook gets the same array on each render.
 */
const PICTURES = ['Pillow'] as const;

type HangTightProps = {
    /** Of the others who have yet to answer. */
    emails: readonly string[];
    bankAccountID: number;
    /** Where the person at the keyboard has yet to answer too. */
    onAnswer?: () => void;
};

/** A director has to answer first, who may be the person at the keyboard. */
export function HangTight({emails, bankAccountID, onAnswer}: HangTightProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Pillow} = useMemoizedLazyIllustrations(PICTURES);
    const {error} = useSetUp();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    // Held by this page alone: when it is opened anew, a reminder can be sent again.
    const [isReminded, setIsReminded] = useState(false);
    const {isLoading, save} = useSaving({
        state: record,
        isSaving: record?.isSendingReminderForCorpaySignerInformation,
        forget: clearReimbursementAccountSendReminderForCorpaySignerInformation,
        onSaved: () => setIsReminded(true),
    });
    // With `onAnswer` and no emails the person is the last one missing, so the text addresses
    // them. Without `onAnswer` it is about others, even if no email is known.
    const isForOthers = !onAnswer || emails.length > 0;
    // After one success the button goes away, which prevents a row of reminders from the same
    // page.
    const canRemind = !isReminded && isForOthers;
    const remind = () => save(() => sendReminderForCorpaySignerInformation({bankAccountID}));
    // Where the person can answer, that is the main button and the reminder comes second.
    // Otherwise the reminder takes the main place and shows its own loading state.
    const buttons = onAnswer
        ? {
              shouldShowButton: true,
              buttonText: translate('signerInfoStep.enterDetails'),
              onButtonPress: onAnswer,
              shouldShowSecondaryButton: canRemind,
              secondaryButtonText: translate('signerInfoStep.sendReminder'),
              onSecondaryButtonPress: remind,
          }
        : {shouldShowButton: canRemind, buttonText: translate('signerInfoStep.sendReminder'), isButtonLoading: isLoading, onButtonPress: remind};
    // Below the page, one line serves for both outcomes: the set-up's error, or after a reminder
    // the news that it was sent, which isn't styled as an error.
    return (
        <>
            <ConfirmationPage
                {...buttons}
                illustration={Pillow}
                heading={translate(isForOthers ? 'signerInfoStep.waiting' : 'signerInfoStep.waitingForYou')}
                description={
                    isForOthers
                        ? translate('signerInfoStep.waitingDescription', {email: emails.join(', ')})
                        : translate('signerInfoStep.waitingForYouDescription')
                }
            />
            <View style={[styles.ph5, styles.pb5]}>
                <FormHelpMessage message={isReminded ? translate('signerInfoStep.reminderSent') : error} isError={!isReminded} />
            </View>
        </>
    );
}
