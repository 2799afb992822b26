/*
 * Confirms a reset and then carries it out in two stages. The stored record's shouldShowResetModal
 * opens the dialog, and both buttons call cancelResetBankAccount; confirming also sets a ref. Once
 * the dialog is hidden, the ref tells the two apart, and only a confirmed one closes the flows and
 * resets the account.
 */
import {useRef} from 'react';
import {CONST} from '@/CONST';
import {MessageText} from '@/components/kit/basics/MessageText';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {cancelResetBankAccount, resetNonUSDBankAccount, resetUSDBankAccount} from '@/libs/actions/BankAccounts';

type WorkspaceResetBankAccountModalProps = {
    policyID: string;
    isNonUSDWorkspace: boolean;
    /** The set-up is going to begin anew. */
    onReset: () => void;
};

/** Asks before a set-up starts over, or an open account is taken from the workspace. */
export function WorkspaceResetBankAccountModal({policyID, isNonUSDWorkspace, onReset}: WorkspaceResetBankAccountModalProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const {addressName, bankAccountID, bankName, state} = record?.achData ?? {};
    // Chooses the wording only. Which reset runs depends on the workspace's currency.
    const isOpen = state === CONST.BANK_ACCOUNT.STATE.OPEN;

    // The page's address changes with the reset. In a phone's browser the dialog would take that back as it closes, so it comes first.
    const isConfirmed = useRef(false);
    // The mark must be set first, since the hiding that follows reads it. A ref holds the new
    // value at once, without waiting for a render.
    const confirm = () => {
        isConfirmed.current = true;
        cancelResetBankAccount();
    };
    const reset = () => {
        // Hiding also follows a cancel, which must change nothing.
        if (!isConfirmed.current) {
            return;
        }
        // Cleared before the work, so that cancelling the dialog the next time doesn't reset
        // again.
        isConfirmed.current = false;
        onReset();
        // Abroad the second argument is true when there is no account yet; in dollars the
        // account's ID itself is passed, which may be undefined.
        if (isNonUSDWorkspace) {
            resetNonUSDBankAccount(policyID, !bankAccountID);
        } else {
            resetUSDBankAccount(policyID, bankAccountID);
        }
    };

    return (
        <ConfirmModal
            isVisible={!!record?.shouldShowResetModal}
            danger
            title={translate('workspace.bankAccount.areYouSure')}
            prompt={
                <MessageText
                    isHTML
                    message={
                        isOpen
                            ? translate('workspace.bankAccount.disconnectYourBankAccount', bankName || addressName || '')
                            : translate('workspace.bankAccount.clearProgress')
                    }
                    style={styles.textSupporting}
                />
            }
            confirmText={translate(isOpen ? 'workspace.bankAccount.yesDisconnectMyBankAccount' : 'workspace.bankAccount.yesStartOver')}
            cancelText={translate('common.cancel')}
            onConfirm={confirm}
            onModalHide={reset}
            onCancel={cancelResetBankAccount}
        />
    );
}
