import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {type ContactPermission, getContactPermission, mayReadContacts} from '@/libs/services/ContactImport';
import {addAppStateListener} from '@/platform/appState';
import type {OptionData} from '@/types';

type HeldContacts = {
    isWanted?: boolean;
    importAndSaveContacts: () => void;
    setContacts: (contacts: OptionData[]) => void;
    contactPermissionState: ContactPermission;
    setContactPermissionState: (permission: ContactPermission) => void;
};

/** Looks at the permission whenever the screen or the app comes to the front: the user may have been in the system's settings. */
export function useContactPermissions({
    isWanted = true,
    importAndSaveContacts,
    setContacts,
    contactPermissionState,
    setContactPermissionState,
}: HeldContacts): void {
    const isFocused = useIsScreenFocused();

    const applyPermission = useStableCallback((permission: ContactPermission) => {
        if (mayReadContacts(permission)) {
            importAndSaveContacts();
            return;
        }
        if (permission !== contactPermissionState) {
            setContactPermissionState(permission);
        }
        setContacts([]);
    });

    useEffect(() => {
        if (!isFocused || !isWanted) {
            return;
        }
        const check = () => getContactPermission().then(applyPermission, (error: unknown) => console.warn('Failed to check contact permission:', error));
        check();
        return addAppStateListener((state) => {
            if (state === CONST.APP_STATE.ACTIVE) {
                check();
            }
        });
    }, [isFocused, isWanted, applyPermission]);
}
