import {type ContactsPermissionResponse, Fields, getContactsAsync, getPermissionsAsync, requestPermissionsAsync} from 'expo-contacts/legacy';
import type {ContactPermission, PhoneContact} from './types';

export type {ContactPermission, PhoneContact} from './types';

function readAnswer({granted, accessPrivileges}: ContactsPermissionResponse): ContactPermission {
    if (!granted) {
        return 'denied';
    }
    return accessPrivileges === 'limited' ? 'limited' : 'granted';
}

/** The permission as it stands, without asking anybody. */
export async function getContactPermission(): Promise<ContactPermission> {
    return readAnswer(await getPermissionsAsync());
}

/** False once the system has had its answer: from then on only its settings can change it. */
export async function canRequestContactPermission(): Promise<boolean> {
    return (await getPermissionsAsync()).canAskAgain;
}

export async function requestContactPermission(): Promise<ContactPermission> {
    return readAnswer(await requestPermissionsAsync());
}

/** Everybody in the phone's address book. */
export async function getAllContacts(): Promise<PhoneContact[]> {
    const {data} = await getContactsAsync({fields: [Fields.FirstName, Fields.LastName, Fields.PhoneNumbers, Fields.Emails, Fields.Image]});
    return data.map(({firstName, lastName, phoneNumbers = [], emails = [], image}) => ({
        firstName,
        lastName,
        phoneNumbers: phoneNumbers.map(({number}) => ({value: number})),
        emailAddresses: emails.map(({email}) => ({value: email})),
        imageData: image?.uri,
    }));
}
