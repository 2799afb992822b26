/*
 * Provides the German texts for adding, verifying, removing and choosing a default contact method.
 * Plain strings serve the fixed labels and failures, while functions fill in addresses known when
 * the text is shown. The help text also mixes in a fixed number from CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const contacts: TranslationTable['contacts'] = {
    contactMethod: 'Kontaktmethode',
    contactMethods: 'Kontaktmethoden',
    // The code went to the contact method itself, so one value is enough here; enterOwnMagicCode
    // covers the case where it went somewhere else.
    enterMagicCode: ({contactMethod}) => `Bitte gib den Magic-Code ein, der an ${contactMethod} gesendet wurde. Er sollte in ein bis zwei Minuten ankommen.`,
    // Two addresses are involved: contactMethod is the one being added, login the one that
    // received the code. Swapping them would send the user to the wrong inbox.
    enterOwnMagicCode: ({contactMethod, login}) => `Um ${contactMethod} hinzuzufügen, gib bitte den Magic-Code ein, den wir an ${login} gesendet haben.`,
    forgetRefused: 'Diese Kontaktmethode wurde nicht hinzugefügt. Du kannst sie entfernen und es erneut versuchen.',
    failedNewContact: 'Diese Kontaktmethode konnte nicht hinzugefügt werden.',
    genericFailureMessages: {
        contactMethodRequired: 'Kontaktmethode ist erforderlich.',
        deleteContactMethod: 'Diese Kontaktmethode konnte nicht gelöscht werden. Bitte wende dich an Dovetta.',
        enteredMethodIsAlreadySubmitted: 'Diese Kontaktmethode existiert bereits.',
        invalidContactMethod: 'Ungültige Kontaktmethode.',
        requestContactMethodValidateCode: 'Ein neuer Magic-Code konnte nicht gesendet werden. Bitte warte kurz und versuche es erneut.',
        setDefaultContactMethod: 'Eine neue Standard-Kontaktmethode konnte nicht festgelegt werden. Bitte wende dich an Dovetta.',
        validateSecondaryLogin: 'Falscher oder ungültiger Magic-Code. Bitte versuche es erneut oder fordere einen neuen Code an.',
    },
    getInTouch: 'Wir nutzen diese Kontaktmethode, wenn wir dich erreichen müssen.',
    // The email is used twice, as the mailto target and as the visible link text, so it must be a
    // bare address without a display name. The text message number is taken from CONST instead of
    // the caller.
    helpText: ({email}) =>
        html`Füge weitere Möglichkeiten hinzu, dich anzumelden und Belege an Ledgerra zu senden.<br/><br/>Füge eine E-Mail-Adresse hinzu, um Belege an <a href="mailto:${email}">${email}</a> weiterzuleiten, oder eine Telefonnummer, um Belege per SMS an ${CONST.SMS.RECEIPT_SHORT_CODE} zu senden (nur US-Nummern).`,
    newContactMethod: 'Neue Kontaktmethode',
    pleaseVerify: 'Bitte verifiziere diese Kontaktmethode.',
    removeAreYouSure: 'Möchtest du diese Kontaktmethode wirklich entfernen? Das kann nicht rückgängig gemacht werden.',
    removeContactMethod: 'Kontaktmethode entfernen',
    setAsDefault: 'Als Standard festlegen',
    yourDefaultContactMethod: 'Das ist deine Standard-Kontaktmethode. Um sie zu entfernen, lege zuerst eine andere als Standard fest.',
};
