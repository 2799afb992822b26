/*
 * Dutch wording for an identity check that compares a photo document with the user's face, from
 * consent to failure. The consent text takes the address of its privacy link from CONST while the
 * object is being built, so it needs no argument from the caller.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: 'Accepteren en beginnen',
    beginText: html`Onfido vergelijkt een identiteitsbewijs met foto met je gezicht. Je hebt een paspoort, rijbewijs of identiteitskaart en een camera nodig. Door verder te gaan sta je Onfido toe de foto's voor deze controle te gebruiken, zoals in ons <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacybeleid</a> staat.`,
    beginTitle: 'Laat zien dat jij het bent',
    genericError: 'Er is een fout opgetreden bij het verwerken van deze stap. Probeer het opnieuw.',
    notVerified: "Je identiteit kon met deze foto's niet worden geverifieerd. Probeer het opnieuw op een plek met meer licht.",
    unavailable: 'Je identiteit kan hier niet worden gecontroleerd.',
    verifyIdentity: 'Identiteit verifiëren',
};
