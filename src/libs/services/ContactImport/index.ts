import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {getUserToInviteContactOption} from '@/libs/model/OptionsListUtils';
import {getAvatarURL} from '@/libs/model/UserAvatarUtils';
import {type ContactPermission, getAllContacts, getContactPermission, type PhoneContact} from '@/platform/contacts';
import {PRESET_AVATAR_CATALOG} from '@/styles';
import type {LoginList, OptionData} from '@/types';

export {type ContactPermission, canRequestContactPermission, getContactPermission, type PhoneContact, requestContactPermission} from '@/platform/contacts';

type Compare = (a: string, b: string) => number;

/** The answers about the permission. */
export const RESULTS = {UNAVAILABLE: 'unavailable', GRANTED: 'granted', LIMITED: 'limited', DENIED: 'denied'} as const satisfies Record<
    string,
    ContactPermission
>;

export type ImportResult = {contactList: readonly PhoneContact[]; permissionStatus: ContactPermission};

export const mayReadContacts = (permission: ContactPermission): boolean => permission === RESULTS.GRANTED || permission === RESULTS.LIMITED;

/** Reads the address book, where the user allows it. Never fails: without an answer there are no contacts. */
export async function contactImport(): Promise<ImportResult> {
    let permissionStatus: ContactPermission = RESULTS.UNAVAILABLE;
    try {
        permissionStatus = await getContactPermission();
        return {contactList: mayReadContacts(permissionStatus) ? await getAllContacts() : [], permissionStatus};
    } catch (error) {
        console.warn('Error importing contacts:', error);
        return {contactList: [], permissionStatus};
    }
}

/** The addresses of a contact. One of our own comes first, since it is certainly in use. */
export function sortEmailObjects(emails: PhoneContact['emailAddresses'], compare: Compare): string[] {
    const isOurs = (address: string) => address.toLowerCase().includes(CONST.EMAIL.LEDGERRA_EMAIL_DOMAIN);
    return (emails ?? []).flatMap(({value}) => (value ? [value] : [])).sort((a, b) => Number(isOurs(b)) - Number(isOurs(a)) || compare(a, b));
}

/** Gives somebody one and the same creature at every import. */
export function getAvatarForContact(seed: string): string {
    const presetIDs = Object.keys(PRESET_AVATAR_CATALOG);
    return getAvatarURL(presetIDs[StringUtils.hash(seed, presetIDs.length)] ?? '');
}

/** The contacts as rows of a list, without those whom nobody can invite. */
export function getContacts(contactList: readonly PhoneContact[], localeCompare: Compare, countryCode: number, loginList: LoginList): OptionData[] {
    return contactList.flatMap(({firstName = '', lastName = '', phoneNumbers, emailAddresses, imageData}) => {
        const [email = ''] = sortEmailObjects(emailAddresses, localeCompare);
        const phone = phoneNumbers?.[0]?.value ?? '';
        const option = getUserToInviteContactOption({
            searchValue: email || phone || firstName,
            firstName,
            lastName,
            email,
            phone,
            avatar: imageData || getAvatarForContact(`${firstName}${email}${lastName}`),
            countryCode,
            loginList,
        });
        return option ? [option] : [];
    });
}
