/*
 * Holds the French words for the identity check, from consent through to the messages for a failed
 * or unavailable check.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * beginText is the one entry built with the html tag, because it carries a link. Its address is
 * read from CONST when the module loads, so the entry is a finished value and not a function.
 */
export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: 'Accepter et commencer',
    beginText: html`Onfido compare une pièce d’identité avec photo à votre visage. Il vous faut un passeport, un permis de conduire ou une carte d’identité, et un appareil photo. En continuant, vous autorisez Onfido à utiliser les images pour cette vérification, comme l’indique notre <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">politique de confidentialité</a>.`,
    beginTitle: 'Montrez-nous que c’est bien vous',
    genericError: 'Une erreur est survenue pendant cette étape. Veuillez réessayer.',
    notVerified: 'Ces images n’ont pas permis de vérifier votre identité. Réessayez dans un endroit plus lumineux.',
    unavailable: 'Votre identité ne peut pas être vérifiée ici.',
    verifyIdentity: 'Vérifier l’identité',
};
