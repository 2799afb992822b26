/*
 * Spanish texts for the identity check that compares a face with a photo document, from consent to
 * the failure messages. The consent text carries a link and passes through the `html` tag, while
 * the other texts are plain strings.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * `beginText` is a value, not a function, so its privacy address is read from `CONST` once, when
 * the module loads.
 */
export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: 'Aceptar y empezar',
    beginText: html`Onfido compara tu cara con un documento de identidad que lleva tu foto. Necesitas un pasaporte, una licencia de conducir o un documento de identidad, y una cámara. Si continúas, permites que Onfido use las imágenes para esta comprobación, como explica nuestra <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">política de privacidad</a>.`,
    beginTitle: 'Déjanos comprobar que eres tú',
    genericError: 'Se ha producido un error al procesar este paso. Inténtalo de nuevo.',
    notVerified: 'No se ha podido verificar tu identidad con estas imágenes. Inténtalo de nuevo donde haya más luz.',
    unavailable: 'Aquí no se puede comprobar tu identidad.',
    verifyIdentity: 'Verificar identidad',
};
