/*
 * Holds the Italian texts for managing the emails and phone numbers of an account: adding one,
 * proving it with a magic code, making it the default and removing it. Failures of these steps are
 * grouped under genericFailureMessages. Only the help text carries markup, so it alone goes
 * through html.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const contacts: TranslationTable['contacts'] = {
    contactMethod: 'Metodo di contatto',
    contactMethods: 'Metodi di contatto',
    // Here the code went to the contact method itself, so one value is enough.
    enterMagicCode: ({contactMethod}) => `Inserisci il codice magico inviato a ${contactMethod}. Dovrebbe arrivare entro uno o due minuti.`,
    // Two addresses with different roles: contactMethod is the one being added, login is the one
    // that received the code. Swapping them would send the user to the wrong inbox.
    enterOwnMagicCode: ({contactMethod, login}) => `Per aggiungere ${contactMethod}, inserisci il codice magico che abbiamo inviato a ${login}.`,
    forgetRefused: 'Questo metodo di contatto non è stato aggiunto. Puoi rimuoverlo e riprovare.',
    failedNewContact: 'Non è stato possibile aggiungere questo metodo di contatto.',
    genericFailureMessages: {
        contactMethodRequired: 'Il metodo di contatto è obbligatorio.',
        deleteContactMethod: 'Non è stato possibile eliminare questo metodo di contatto. Scrivi a Dovetta per ricevere aiuto.',
        enteredMethodIsAlreadySubmitted: 'Questo metodo di contatto esiste già.',
        invalidContactMethod: 'Metodo di contatto non valido.',
        requestContactMethodValidateCode: 'Non è stato possibile inviare un nuovo codice magico. Aspetta un momento e riprova.',
        setDefaultContactMethod: 'Non è stato possibile impostare un nuovo metodo di contatto predefinito. Scrivi a Dovetta per ricevere aiuto.',
        validateSecondaryLogin: 'Codice magico errato o non valido. Riprova o richiedi un nuovo codice.',
    },
    getInTouch: 'Useremo questo metodo di contatto ogni volta che dovremo raggiungerti.',
    // The email is used twice, as the mailto target and as the visible link text. html encodes the
    // inserted values only; the line breaks and the link survive because they belong to the
    // literal part. For example, an address with '&' is written with '&amp;' in both places.
    helpText: ({email}) =>
        html`Aggiungi altri modi per accedere e per inviare ricevute a Ledgerra.<br/><br/>Aggiungi un indirizzo email per inoltrare ricevute a <a href="mailto:${email}">${email}</a>, oppure un numero di telefono per inviarle per SMS al ${CONST.SMS.RECEIPT_SHORT_CODE} (solo numeri degli Stati Uniti).`,
    newContactMethod: 'Nuovo metodo di contatto',
    pleaseVerify: 'Verifica questo metodo di contatto.',
    removeAreYouSure: 'Vuoi davvero rimuovere questo metodo di contatto? Non si può annullare.',
    removeContactMethod: 'Rimuovi metodo di contatto',
    setAsDefault: 'Imposta come predefinito',
    yourDefaultContactMethod: 'Questo è il tuo metodo di contatto predefinito. Per rimuoverlo, prima rendi predefinito un altro metodo.',
};
