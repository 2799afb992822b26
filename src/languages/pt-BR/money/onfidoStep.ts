/*
 * Introduces an identity check by photo and reports how it can fail. genericError and notVerified
 * both invite another try, while unavailable does not, since the check cannot be done there at
 * all. The privacy link in beginText is filled in once, at load.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: 'Aceitar e começar',
    beginText: html`A Onfido compara a foto do seu documento com o seu rosto. Você precisa de um passaporte, uma carteira de motorista ou um documento de identidade e de uma câmera. Ao continuar, você permite que a Onfido use as imagens para esta verificação, conforme nossa <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">política de privacidade</a>.`,
    beginTitle: 'Vamos confirmar que é você',
    genericError: 'Ocorreu um erro ao processar esta etapa. Tente novamente.',
    notVerified: 'Não foi possível verificar sua identidade com estas imagens. Tente novamente em um lugar com mais luz.',
    unavailable: 'Não é possível verificar sua identidade aqui.',
    verifyIdentity: 'Verificar identidade',
};
