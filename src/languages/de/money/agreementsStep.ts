/*
 * German wording for the confirmations needed to use a business account, with error texts for
 * three of the four. The two sentences with links take their URLs from CONST when the module
 * loads, so they are plain strings that contain anchor markup and need a display that renders it.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: 'Vereinbarungen',
    error: {
        authorized: 'Du musst eine leitende Funktion haben und berechtigt sein, das Geschäftskonto zu führen.',
        certify: 'Bitte bestätige, dass die Angaben wahr und richtig sind.',
        consent: 'Bitte stimme den Datenschutzhinweisen zu.',
    },
    iAcceptTheTermsAndConditions: `Ich akzeptiere die <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">Geschäftsbedingungen</a>.`,
    iAmAuthorized: 'Ich bin berechtigt, das Geschäftskonto für geschäftliche Ausgaben zu verwenden.',
    iCertify: 'Ich bestätige, dass die gemachten Angaben wahr und richtig sind.',
    iConsentToThePrivacyNotice: `Ich stimme den <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Datenschutzhinweisen</a> zu.`,
};
