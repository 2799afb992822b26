/*
 * Supplies the French wording of the profile page: what is public or private, the name fields, the
 * pronouns and the error for a birthday in the future.
 */
import type {TranslationTable} from '../../types';

/**
 * Fixed strings with no parameters. The typographic apostrophe ’ doesn't end a single-quoted
 * string, a straight one would.
 */
export const profilePage: TranslationTable['profilePage'] = {
    public: 'Public',
    publicSubtitle: 'Tout le monde peut voir ces informations.',
    private: 'Privé',
    privateSubtitle: 'Vous seul(e) pouvez voir ces informations.',
    displayName: 'Nom affiché',
    displayNameText: 'Votre nom tel que tout le monde le voit dans les discussions et les dépenses.',
    firstName: 'Prénom',
    lastName: 'Nom',
    legalName: 'Nom légal',
    legalNameText: 'Votre nom tel qu’il figure sur votre passeport ou votre pièce d’identité. Il sert aux réservations de voyage et aux cartes.',
    pronouns: 'Pronoms',
    pronounsText: 'Ils s’affichent à côté de votre nom. Appuyez sur ceux qui sont cochés pour n’en afficher aucun.',
    birthdayInFuture: 'La date de naissance ne peut pas être dans le futur.',
};
