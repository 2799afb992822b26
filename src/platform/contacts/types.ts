/** `denied` covers every way in which the address book stays closed. */
export type ContactPermission = 'unavailable' | 'granted' | 'limited' | 'denied';

export type PhoneContact = {
    firstName?: string;
    lastName?: string;
    phoneNumbers?: ReadonlyArray<{value?: string}>;
    emailAddresses?: ReadonlyArray<{value?: string}>;
    /** The address of the contact's picture. */
    imageData?: string;
};
