/*
 * Supplies the French texts of the help panel: its general labels, then one section each for the
 * inbox, reports, workspaces and the account. The four sections share one shape, a title, an intro
 * and three tips named first, second and third, so one layout can show them all.
 */
import type {TranslationTable} from '../../types';

/**
 * The tips describe what the app does, such as the green and red dots, the plus button or the
 * place of a setting under Sécurité or Préférences. When one of those changes, its tip has to
 * change too, because the type annotation checks the keys and not whether the sentences are true.
 */
export const helpPanel: TranslationTable['helpPanel'] = {
    title: 'Aide',
    openHelp: 'Ouvrir l’aide',
    exploreDocs: 'Parcourir les pages d’aide',
    chatWithDovetta: 'Discuter avec Dovetta',
    inbox: {
        title: 'Boîte de réception',
        intro: 'Toutes les discussions, dépenses et tâches qui ont besoin de vous sont réunies ici.',
        first: 'Un point vert signifie que quelque chose vous attend. Un point rouge signifie que quelque chose est à corriger.',
        second: 'Épinglez une discussion pour la garder en haut, quoi qu’il se passe dans les autres.',
        third: 'Commencez une discussion, une dépense ou une tâche avec le bouton plus.',
    },
    reports: {
        title: 'Rapports',
        intro: 'Trouvez toutes les dépenses, tous les rapports et toutes les discussions auxquels vous avez accès.',
        first: 'Choisissez sur le côté ce que vous cherchez, puis affinez avec des filtres.',
        second: 'Enregistrez une recherche que vous utilisez souvent. Elle reste dans la liste avec les autres.',
        third: 'Sélectionnez plusieurs lignes pour les approuver, les payer ou les exporter d’un coup.',
    },
    workspaces: {
        title: 'Espaces de travail',
        intro: 'Un espace de travail réunit les personnes, les règles et l’argent d’une équipe.',
        first: 'Invitez des membres par e-mail ou numéro de téléphone. Ils voient tout de suite l’espace de travail.',
        second: 'Les catégories et les tags indiquent à votre comptable à quoi a servi chaque dépense.',
        third: 'Activez d’autres fonctionnalités quand vous en avez besoin. Elles apparaissent dans le menu de l’espace de travail.',
    },
    account: {
        title: 'Compte',
        intro: 'Votre profil, votre argent et le comportement de l’application.',
        first: 'Ajoutez d’autres méthodes de contact : les reçus que vous envoyez depuis ces adresses seront aussi reconnus comme les vôtres.',
        second: 'Protégez votre compte avec la double authentification, sous Sécurité.',
        third: 'Changez la langue et le thème sous Préférences.',
    },
};
