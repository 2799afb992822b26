/*
 * Words the listing, adding, verifying and removing of contact methods. Texts that name an address
 * or number are functions, and the rest are fixed strings. Failures of single steps are grouped
 * under genericFailureMessages, so that a refused code reads differently from a failed deletion.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

export const contacts = {
    contactMethod: 'Contact method',
    contactMethods: 'Contact methods',
    // Here the code goes to the contact method itself, so one value is enough.
    enterMagicCode: ({contactMethod}: {contactMethod: string}) =>
        `Please enter the magic code sent to ${contactMethod}. It should arrive within a minute or two.`,
    // Two logins meet here: contactMethod is the one being added, while login is where the code
    // was sent. Swapping them would send the user to the wrong inbox.
    enterOwnMagicCode: ({contactMethod, login}: {contactMethod: string; login: string}) =>
        `To add ${contactMethod}, please enter the magic code that we sent to ${login}.`,
    forgetRefused: 'This contact method was not added. You can remove it and try again.',
    failedNewContact: 'Failed to add this contact method.',
    genericFailureMessages: {
        contactMethodRequired: 'Contact method is required.',
        deleteContactMethod: 'Failed to delete this contact method. Please reach out to Dovetta for help.',
        enteredMethodIsAlreadySubmitted: 'This contact method already exists.',
        invalidContactMethod: 'Invalid contact method.',
        requestContactMethodValidateCode: 'Failed to send a new magic code. Please wait a bit and try again.',
        setDefaultContactMethod: 'Failed to set a new default contact method. Please reach out to Dovetta for help.',
        validateSecondaryLogin: 'Incorrect or invalid magic code. Please try again or request a new code.',
    },
    getInTouch: "We'll use this contact method whenever we need to reach you.",
    // The address is used twice, as the mailto target and as the visible text, so both always
    // agree. The number for texted receipts comes from CONST.
    helpText: ({email}: {email: string}) =>
        html`Add more ways to sign in and to send receipts to Ledgerra.<br/><br/>Add an email address to forward receipts to <a href="mailto:${email}">${email}</a>, or add a phone number to text receipts to ${CONST.SMS.RECEIPT_SHORT_CODE} (US numbers only).`,
    newContactMethod: 'New contact method',
    pleaseVerify: 'Please verify this contact method.',
    removeAreYouSure: "Are you sure you want to remove this contact method? This action can't be undone.",
    removeContactMethod: 'Remove contact method',
    setAsDefault: 'Set as default',
    yourDefaultContactMethod: 'This is your default contact method. To remove it, first make another contact method the default.',
};
