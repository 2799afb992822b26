/*
 * Asks the user in a dialog of the app's own before the system's question about contacts is
 * raised. Agreeing leads on to the system, whose answer either calls onGrant or is recorded as a
 * refusal; declining records the refusal at once. The stored refusal keeps the dialog away later,
 * the local state for now.
 */
import {useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setHasDeniedContactImportPrompt} from '@/libs/actions/App';
import {type ContactPermission, mayReadContacts, RESULTS, requestContactPermission} from '@/libs/services/ContactImport';

type ContactPermissionModalProps = {
    permission: ContactPermission;
    /** The address book is open to the app. */
    onGrant: () => void;
};

/** Explains what the address book is good for, before the system asks. Whoever says no is not asked again. */
export function ContactPermissionModal({permission, onGrant}: ContactPermissionModalProps) {
    const {translate} = useLocalize();
    // The status matters: before the record is loaded an earlier refusal can't be told from none,
    // and the dialog would flash up for somebody who had declined.
    const [hasDenied, {status}] = useKorundWithSnapshot(KORUNDKEYS.HAS_DENIED_CONTACT_IMPORT_PROMPT);
    const [isAnswered, setIsAnswered] = useState(false);

    const ask = async () => {
        // Set before the wait, so that this dialog is gone while the system shows its own.
        setIsAnswered(true);
        if (mayReadContacts(await requestContactPermission())) {
            onGrant();
        } else {
            setHasDeniedContactImportPrompt(true);
        }
    };

    return (
        <ConfirmModal
            isVisible={permission === RESULTS.DENIED && status === 'loaded' && !hasDenied && !isAnswered}
            title={translate('contactPermissionModal.title')}
            prompt={translate('contactPermissionModal.prompt')}
            confirmText={translate('contactPermissionModal.allow')}
            cancelText={translate('contactPermissionModal.notNow')}
            onConfirm={ask}
            onCancel={() => {
                setIsAnswered(true);
                setHasDeniedContactImportPrompt(true);
            }}
        />
    );
}
