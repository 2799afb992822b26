/*
 * Supplies the Dutch texts for adding, verifying, removing and choosing the contact methods of an
 * account. Texts that name a login or an address are functions, and the rest are fixed strings.
 * The failure messages are grouped by the step that failed, so that each tells the user what to do
 * next.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The default method can't be removed directly: yourDefaultContactMethod tells the user to make
 * another one the default first.
 */
export const contacts: TranslationTable['contacts'] = {
    contactMethod: 'Contactmethode',
    contactMethods: 'Contactmethoden',
    // The code goes to contactMethod itself, which is therefore the address or number being
    // verified.
    enterMagicCode: ({contactMethod}) => `Voer de magische code in die naar ${contactMethod} is gestuurd. Die komt binnen een minuut of twee aan.`,
    // Two logins take part here: the code was sent to login, while contactMethod is the one to be
    // added. Swapping them would send the user to the wrong inbox.
    enterOwnMagicCode: ({contactMethod, login}) => `Voer de magische code in die we naar ${login} hebben gestuurd om ${contactMethod} toe te voegen.`,
    forgetRefused: 'Deze contactmethode is niet toegevoegd. Je kunt de contactmethode verwijderen en het opnieuw proberen.',
    failedNewContact: 'Deze contactmethode kon niet worden toegevoegd.',
    genericFailureMessages: {
        contactMethodRequired: 'Contactmethode is verplicht.',
        deleteContactMethod: 'Deze contactmethode kon niet worden verwijderd. Neem contact op met Dovetta voor hulp.',
        enteredMethodIsAlreadySubmitted: 'Deze contactmethode bestaat al.',
        invalidContactMethod: 'Ongeldige contactmethode.',
        requestContactMethodValidateCode: 'Er kon geen nieuwe magische code worden verstuurd. Wacht even en probeer het opnieuw.',
        setDefaultContactMethod: 'Er kon geen nieuwe standaardcontactmethode worden ingesteld. Neem contact op met Dovetta voor hulp.',
        validateSecondaryLogin: 'Onjuiste of ongeldige magische code. Probeer het opnieuw of vraag een nieuwe code aan.',
    },
    getInTouch: 'We gebruiken deze contactmethode als we je moeten bereiken.',
    // The address is used twice, as the mailto target and as the visible link text, so both stay
    // the same. The short number for text messages comes from CONST.
    helpText: ({email}) =>
        html`Voeg meer manieren toe om in te loggen en bonnen naar Ledgerra te sturen.<br/><br/>Voeg een e-mailadres toe om bonnen door te sturen naar <a href="mailto:${email}">${email}</a>, of voeg een telefoonnummer toe om bonnen te sms'en naar ${CONST.SMS.RECEIPT_SHORT_CODE} (alleen Amerikaanse telefoonnummers).`,
    newContactMethod: 'Nieuwe contactmethode',
    pleaseVerify: 'Verifieer deze contactmethode.',
    removeAreYouSure: 'Weet je zeker dat je deze contactmethode wilt verwijderen? Dit kan niet ongedaan worden gemaakt.',
    removeContactMethod: 'Contactmethode verwijderen',
    setAsDefault: 'Instellen als standaard',
    yourDefaultContactMethod: 'Dit is je standaardcontactmethode. Stel eerst een andere contactmethode als standaard in om deze te verwijderen.',
};
