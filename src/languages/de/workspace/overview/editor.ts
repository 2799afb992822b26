/*
 * Supplies the German wording for editing a workspace's name and currency.
 */
import type {TranslationTable} from '../../../types';

/**
 * The currency notes cover different situations: one explains that a connected account fixes the
 * currency, another asks for a currency in which an account can be connected.
 */
export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: 'Alle Ausgaben dieses Workspaces werden in diese Währung umgerechnet. Seine Entfernungssätze richten sich danach.',
    currencyLocked: 'Mit diesem Workspace ist ein Geschäftskonto verbunden. Seine Währung bleibt, solange das Konto verbunden ist.',
    currencyForced: 'Wähle eine Währung aus, in der ein Bankkonto verbunden werden kann.',
    genericFailureMessage: 'Beim Aktualisieren des Workspaces ist ein Fehler aufgetreten. Bitte versuche es erneut.',
    initialValueInputLabel: 'Anfangswert',
    nameInputLabel: 'Name',
    nameIsRequiredError: 'Du musst deinem Workspace einen Namen geben.',
    save: 'Speichern',
};
