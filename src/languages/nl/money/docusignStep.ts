/*
 * Dutch wording for a step in which a form is filled in and signed on a page of its own, then
 * uploaded back here.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: 'Upload het ondertekende formulier.',
    openForm: 'Formulier openen',
    subheader: 'Docusign-formulier',
    uploadForm: 'Ondertekend formulier uploaden',
    whatToDo: 'Vul het formulier in en onderteken het. Het opent op een eigen pagina. Kom daarna hier terug en upload het.',
    whySigned: 'De bank heeft een ondertekend machtigingsformulier nodig',
};
