/*
 * Holds the Italian texts for a form that the user opens on a separate page, signs, then returns
 * to upload.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: 'Carica il modulo firmato.',
    openForm: 'Apri il modulo',
    subheader: 'Modulo Docusign',
    uploadForm: 'Carica il modulo firmato',
    whatToDo: 'Compila il modulo e firmalo. Si apre in una pagina a parte. Poi torna qui e caricalo.',
    whySigned: 'La banca ha bisogno di un modulo di autorizzazione firmato',
};
