/*
 * German wording for an identity check that compares an ID document with the user's face,
 * including texts for a check that fails or is unavailable. beginText is the one entry with
 * markup, and its privacy link is filled in when the module loads. It also explains that going on
 * permits use of the images, which is why the button text in begin speaks of accepting.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: 'Akzeptieren und beginnen',
    beginText: html`Onfido vergleicht einen Ausweis mit deinem Foto mit deinem Gesicht. Du brauchst einen Reisepass, Führerschein oder Personalausweis und eine Kamera. Wenn du fortfährst, darf Onfido die Bilder für diese Prüfung verwenden, wie in unserer <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Datenschutzerklärung</a> beschrieben.`,
    beginTitle: 'Zeig uns, dass du es bist',
    genericError: 'Bei diesem Schritt ist ein Fehler aufgetreten. Bitte versuche es erneut.',
    notVerified: 'Deine Identität konnte mit diesen Bildern nicht verifiziert werden. Bitte versuche es bei besserem Licht erneut.',
    unavailable: 'Deine Identität kann hier nicht geprüft werden.',
    verifyIdentity: 'Identität verifizieren',
};
