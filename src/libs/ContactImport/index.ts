import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import type {AvatarSource} from '@/libs/UserAvatarUtils';
import {type ContactPermission, getAllContacts, getContactPermission, type PhoneContact} from '@/platform/contacts';
import {LedgerraIcons, PRESET_AVATAR_CATALOG} from '@/styles';
import type {LoginList, OptionData} from '@/types';

export {type ContactPermission, getContactPermission, type PhoneContact, requestContactPermission} from '@/platform/contacts';

type Compare = (a: string, b: string) => number;

export type ImportResult = {contactList: readonly PhoneContact[]; permissionStatus: ContactPermission};

/** What an option of a list is made of. */
export type InviteeDetails = {
    searchValue: string;
    firstName: string;
    lastName: string;
    email: string;
    phone: string;
    avatar: AvatarSource;
    countryCode: number;
    loginList: LoginList;
};

/** Makes the row for somebody who is not in the app yet; null for somebody who can't be invited. */
export type BuildInviteOption = (details: InviteeDetails) => OptionData | null;

export const mayReadContacts = (permission: ContactPermission): boolean => permission === 'granted' || permission === 'limited';

/** Reads the address book, where the user allows it. Never fails: without an answer there are no contacts. */
export async function contactImport(): Promise<ImportResult> {
    let permissionStatus: ContactPermission = 'unavailable';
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

const DEFAULT_AVATARS = Object.values(PRESET_AVATAR_CATALOG).map(({local}) => local);

/** The same creature at every import. */
export function getAvatarForContact(seed: string): AvatarSource {
    const position = seed ? StringUtils.hash(seed, DEFAULT_AVATARS.length) : 0;
    return DEFAULT_AVATARS[position] ?? LedgerraIcons.FallbackAvatar;
}

/** The contacts as rows of a list, without those whom nobody can invite. */
export function getContacts(
    contactList: readonly PhoneContact[],
    localeCompare: Compare,
    countryCode: number,
    loginList: LoginList,
    buildOption: BuildInviteOption,
): OptionData[] {
    return contactList.flatMap(({firstName = '', lastName = '', phoneNumbers, emailAddresses, imageData}) => {
        const [email = ''] = sortEmailObjects(emailAddresses, localeCompare);
        const phone = phoneNumbers?.[0]?.value ?? '';
        const option = buildOption({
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
