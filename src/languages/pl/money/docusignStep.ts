/*
 * Guides the user in Polish through opening a Docusign form, signing it on a separate page and
 * uploading the signed copy.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: 'Prześlij podpisany formularz.',
    openForm: 'Otwórz formularz',
    subheader: 'Formularz Docusign',
    uploadForm: 'Prześlij podpisany formularz',
    whatToDo: 'Wypełnij formularz i podpisz go. Otworzy się na osobnej stronie. Potem wróć tutaj i go prześlij.',
    whySigned: 'Bank potrzebuje podpisanego formularza upoważnienia',
};
