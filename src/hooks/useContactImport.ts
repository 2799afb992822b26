import {useCallback, useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type BuildInviteOption, type ContactPermission, contactImport, getContactPermission, getContacts, mayReadContacts} from '@/libs/ContactImport';
import type {OptionData} from '@/types';
import {useAppState} from './useAppState';
import {useIsScreenFocused} from './useIsScreenFocused';
import {useKorundWithSnapshot} from './useKorundWithSnapshot';
import {useLocalize} from './useLocalize';

const CAN_BE_MISSING = {canBeMissing: true};

/**
 * The people of the phone's address book as rows to invite, for as long as the user lets the app read it.
 *
 * @param buildOption makes a row; hand over the same function each time
 */
export function useContactImport(buildOption: BuildInviteOption) {
    const [contactPermissionState, setContactPermissionState] = useState<ContactPermission>('unavailable');
    const [contacts, setContacts] = useState<OptionData[]>([]);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorundWithSnapshot(KORUNDKEYS.COUNTRY_CODE, CAN_BE_MISSING);
    const [loginList = CONST.EMPTY_OBJECT] = useKorundWithSnapshot(KORUNDKEYS.LOGIN_LIST, CAN_BE_MISSING);
    const {localeCompare} = useLocalize();
    const isFocused = useIsScreenFocused();

    const importAndSaveContacts = useCallback(async () => {
        const {contactList, permissionStatus} = await contactImport();
        setContactPermissionState(permissionStatus);
        setContacts(getContacts(contactList, localeCompare, countryCode, loginList, buildOption));
    }, [buildOption, countryCode, localeCompare, loginList]);

    // The user may have been in the system's settings meanwhile.
    const checkPermission = useCallback(async () => {
        try {
            const permission = await getContactPermission();
            if (mayReadContacts(permission)) {
                await importAndSaveContacts();
                return;
            }
            setContactPermissionState(permission);
            setContacts((current) => (current.length > 0 ? [] : current));
        } catch (error) {
            console.warn('Failed to check contact permission:', error);
        }
    }, [importAndSaveContacts]);

    useEffect(() => {
        if (isFocused) {
            checkPermission();
        }
    }, [isFocused, checkPermission]);

    const checkWhenActive = useCallback((state: string) => state === CONST.APP_STATE.ACTIVE && void checkPermission(), [checkPermission]);
    useAppState({onAppStateChange: checkWhenActive});

    return {contacts, contactPermissionState, importAndSaveContacts, setContactPermissionState};
}
