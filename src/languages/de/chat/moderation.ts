/*
 * Holds the German texts for reporting a message as offensive and for hiding or showing a reported
 * one. The levels tell what happens to the message: it stays visible, is hidden during the check,
 * or is removed at once. The severities and their descriptions are two parallel groups with the
 * same six keys, so a new severity needs an entry in both.
 */
import type {TranslationTable} from '../../types';

export const moderation: TranslationTable['moderation'] = {
    flaggedContent: 'Diese Nachricht wurde als anstößig gemeldet und ist ausgeblendet.',
    hideMessage: 'Nachricht ausblenden',
    revealMessage: 'Nachricht einblenden',
    flagTitle: 'Als anstößig melden',
    flagDescription: 'Wähle aus, was an dieser Nachricht nicht in Ordnung ist. Die Moderation prüft sie.',
    flagged: 'Danke. Die Moderation sieht sich die Nachricht an.',
    levels: {
        warns: 'Die Nachricht bleibt während der Prüfung sichtbar',
        hides: 'Die Nachricht wird während der Prüfung ausgeblendet',
        removes: 'Die Nachricht wird sofort entfernt',
    },
    severities: {
        spam: 'Spam',
        inconsiderate: 'Rücksichtslosigkeit',
        intimidation: 'Einschüchterung',
        bullying: 'Mobbing',
        harassment: 'Belästigung',
        assault: 'Angriff',
    },
    severityDescriptions: {
        spam: 'Unerwünschte Werbung',
        inconsiderate: 'Unhöfliche oder respektlose Wortwahl',
        intimidation: 'Druck oder Drohungen, um etwas durchzusetzen',
        bullying: 'Gezieltes Schikanieren einer Person',
        harassment: 'Hasserfüllte oder diskriminierende Äußerungen',
        assault: 'Ein Angriff, der Schaden anrichten soll',
    },
};
