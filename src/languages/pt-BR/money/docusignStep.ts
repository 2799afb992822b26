/*
 * Leads through a signed authorisation form in order: open it, fill it in and sign it, then come
 * back and upload it.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: 'Envie o formulário assinado.',
    openForm: 'Abrir o formulário',
    subheader: 'Formulário Docusign',
    uploadForm: 'Enviar o formulário assinado',
    whatToDo: 'Preencha o formulário e assine-o. Ele abre em uma página própria. Depois, volte aqui e envie-o.',
    whySigned: 'O banco precisa de um formulário de autorização assinado',
};
