import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type ContactPermission, contactImport, getContacts, RESULTS} from '@/libs/services/ContactImport';
import type {OptionData} from '@/types';
import {useContactPermissions} from './useContactPermissions';

/**
 * The people of the phone's address book as rows to invite, for as long as the user lets the app read it.
 *
 * @param isWanted false leaves the address book alone
 */
export function useContactImport(isWanted = true) {
    const [contactPermissionState, setContactPermissionState] = useState<ContactPermission>(RESULTS.UNAVAILABLE);
    const [contacts, setContacts] = useState<OptionData[]>([]);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorundWithSnapshot(KORUNDKEYS.COUNTRY_CODE);
    const [loginList = CONST.EMPTY_OBJECT] = useKorundWithSnapshot(KORUNDKEYS.LOGIN_LIST);
    const {localeCompare} = useLocalize();

    const importAndSaveContacts = useStableCallback(async () => {
        const {contactList, permissionStatus} = await contactImport();
        setContactPermissionState(permissionStatus);
        setContacts(getContacts(contactList, localeCompare, countryCode, loginList));
    });

    useContactPermissions({isWanted, importAndSaveContacts, setContacts, contactPermissionState, setContactPermissionState});

    return {contacts, contactPermissionState, importAndSaveContacts, setContactPermissionState};
}
