/*
 * Words the identity check, from consent through to the failure messages. The consent text goes
 * through the html tag because it holds a link; its address is read from CONST once, when the
 * module loads.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

export const onfidoStep = {
    begin: 'Accept and begin',
    beginText: html`Onfido compares an ID that has your picture on it with your face. You need a passport, a driving licence or an ID card, and a camera. By going on you let Onfido use the pictures for this check, as our <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacy policy</a> tells.`,
    beginTitle: 'Let us see that it is you',
    genericError: 'An error occurred while processing this step. Please try again.',
    notVerified: "Your identity couldn't be verified with these pictures. Please try again where there is more light.",
    unavailable: "Your identity can't be checked here.",
    verifyIdentity: 'Verify identity',
};
