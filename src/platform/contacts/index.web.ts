/*
 * Answers each contacts call in a browser with a fixed value, so callers need no branch of their
 * own: the permission is unavailable, can't be requested, and the list is empty.
 */
import type {ContactPermission, PhoneContact} from './types';

export type {ContactPermission, PhoneContact} from './types';

/** A browser has no address book. */
export async function getContactPermission(): Promise<ContactPermission> {
    return 'unavailable';
}

export async function canRequestContactPermission(): Promise<boolean> {
    return false;
}

export async function requestContactPermission(): Promise<ContactPermission> {
    return 'unavailable';
}

export async function getAllContacts(): Promise<PhoneContact[]> {
    return [];
}
