import {useEffect, useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setHasDeniedContactImportPrompt} from '@/libs/actions/App';
import {getContactPermission, mayReadContacts, RESULTS, requestContactPermission} from '@/libs/services/ContactImport';

type ContactPermissionModalProps = {
    /** The address book is open to the app. */
    onGrant: () => void;
};

/** Explains what the address book is good for, before the system asks. Whoever says no is not asked again. */
export function ContactPermissionModal({onGrant}: ContactPermissionModalProps) {
    const {translate} = useLocalize();
    const [hasDenied, {status}] = useKorundWithSnapshot(KORUNDKEYS.HAS_DENIED_CONTACT_IMPORT_PROMPT);
    const [isOpen, setIsOpen] = useState(false);
    const mayAsk = status === 'loaded' && !hasDenied;

    useEffect(() => {
        if (mayAsk) {
            getContactPermission().then((permission) => setIsOpen(permission === RESULTS.DENIED));
        }
    }, [mayAsk]);

    const ask = async () => {
        setIsOpen(false);
        if (mayReadContacts(await requestContactPermission())) {
            onGrant();
        } else {
            setHasDeniedContactImportPrompt(true);
        }
    };

    return (
        <ConfirmModal
            isVisible={isOpen}
            title={translate('contactPermissionModal.title')}
            prompt={translate('contactPermissionModal.prompt')}
            confirmText={translate('contactPermissionModal.allow')}
            cancelText={translate('contactPermissionModal.notNow')}
            onConfirm={ask}
            onCancel={() => {
                setIsOpen(false);
                setHasDeniedContactImportPrompt(true);
            }}
        />
    );
}
