/*
 * Holds the French words for a signed form that the user opens on a separate page, signs and then
 * comes back to upload.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: 'Veuillez ajouter le formulaire signé.',
    openForm: 'Ouvrir le formulaire',
    subheader: 'Formulaire Docusign',
    uploadForm: 'Ajouter le formulaire signé',
    whatToDo: 'Remplissez le formulaire et signez-le. Il s’ouvre dans une page à part. Revenez ensuite ici pour l’ajouter.',
    whySigned: 'La banque a besoin d’un formulaire d’autorisation signé',
};
