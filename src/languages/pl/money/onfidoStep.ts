/*
 * Explains in Polish how Onfido compares an identity document with a photo of the user's face, and
 * words the start button and the failures.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * beginText carries the consent itself: by continuing, the user lets Onfido use the photos.
 * Changing the wording therefore changes what is agreed to.
 */
export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: 'Zaakceptuj i rozpocznij',
    beginText: html`Onfido porównuje dokument ze zdjęciem z Twoją twarzą. Potrzebujesz paszportu, prawa jazdy lub dowodu osobistego oraz aparatu. Kontynuując, zezwalasz Onfido na użycie zdjęć do tego sprawdzenia, zgodnie z naszą <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">polityką prywatności</a>.`,
    beginTitle: 'Potwierdź, że to Ty',
    genericError: 'Wystąpił błąd podczas przetwarzania tego kroku. Spróbuj ponownie.',
    notVerified: 'Na podstawie tych zdjęć nie udało się zweryfikować Twojej tożsamości. Spróbuj ponownie tam, gdzie jest jaśniej.',
    unavailable: 'Nie można tu sprawdzić Twojej tożsamości.',
    verifyIdentity: 'Zweryfikuj tożsamość',
};
