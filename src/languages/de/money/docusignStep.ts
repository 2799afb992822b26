/*
 * Fixed German strings that lead through a signed form: open it on a separate page, sign it, come
 * back and upload it, with an error when the upload is missing.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: 'Bitte lade das unterschriebene Formular hoch.',
    openForm: 'Formular öffnen',
    subheader: 'Docusign-Formular',
    uploadForm: 'Unterschriebenes Formular hochladen',
    whatToDo: 'Fülle das Formular aus und unterschreibe es. Es öffnet sich auf einer eigenen Seite. Komm danach hierher zurück und lade es hoch.',
    whySigned: 'Die Bank braucht eine unterschriebene Vollmacht',
};
