/*
 * Spanish texts for a signed authorization form that is opened on a separate page, filled in,
 * signed and then uploaded back here.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: 'Sube el formulario firmado.',
    openForm: 'Abrir el formulario',
    subheader: 'Formulario de Docusign',
    uploadForm: 'Subir el formulario firmado',
    whatToDo: 'Rellena el formulario y fírmalo. Se abre en una página aparte. Después, vuelve aquí y súbelo.',
    whySigned: 'El banco necesita un formulario de autorización firmado',
};
