/*
 * Supplies the French labels shared across workspace pages, along with nameConnection, which turns
 * the key of an accounting connection into a readable name. The export and synchronization labels
 * pass their connection through that function, so they show the same name for the same key.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * Widening the type lets any string serve as a key and marks a lookup as possibly undefined, which
 * is why nameConnection falls back to the key itself.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common: TranslationTable['workspace']['common'] = {
    accounting: 'Comptabilité',
    authenticationError: (connectionName) => `Impossible de se connecter à ${connectionName} en raison d’une erreur d’authentification.`,
    categories: 'Catégories',
    createNewConnection: 'Créer une nouvelle connexion',
    customField1: 'Champ personnalisé 1',
    customField2: 'Champ personnalisé 2',
    delete: 'Supprimer l’espace de travail',
    distanceRates: 'Taux de distance',
    duplicateWorkspace: 'Dupliquer l’espace de travail',
    // A key without a friendly name still gives a usable label, with the raw key after "Exporter
    // vers".
    exportIntegrationSelected: ({connectionName}) => `Exporter vers ${nameConnection(connectionName)}`,
    goToWorkspace: 'Aller à l’espace de travail',
    invoices: 'Factures',
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} - Dernière synchronisation : ${formattedDate}`,
    learnMore: 'En savoir plus',
    markAsEntered: 'Marquer comme saisi à la main',
    markAsExported: 'Marquer comme exporté',
    members: 'Membres',
    notAuthorized: 'Vous n’avez pas accès à cette page. Si vous essayez de rejoindre cet espace de travail, demandez à son propriétaire de vous y ajouter.',
    perDiem: 'Indemnités journalières',
    planType: 'Type de forfait',
    policyExpenseChatName: ({displayName}) => `Dépenses de ${displayName}`,
    profile: 'Vue d’ensemble',
    reportFields: 'Champs de rapport',
    reports: 'Rapports',
    reuseExistingConnection: 'Réutiliser une connexion existante',
    // The default object allows a call without arguments; role is then undefined and the result is
    // "Membre". Passing null would still fail in the destructuring.
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return 'Admin';
            case CONST.POLICY.ROLE.AUDITOR:
                return 'Auditeur';
            // Also catches a missing or unknown role, so a new role reads "Membre" until it gets
            // its own case.
            default:
                return 'Membre';
        }
    },
    rules: 'Règles',
    unavailable: 'Espace de travail indisponible',
    // Here the forms are functions that receive the count later, unlike the finished sentences in
    // the company card texts: selected().other(3) gives "3 sélectionnés".
    selected: () => ({one: (count) => `${count} sélectionné`, other: (count) => `${count} sélectionnés`}),
    setAsDefault: 'Définir comme espace de travail par défaut',
    subscription: 'Abonnement',
    tags: 'Tags',
    taxes: 'Taxes',
    workflows: 'Workflows',
    workspace: 'Espace de travail',
    workspaceName: 'Nom de l’espace de travail',
    workspaceOwner: 'Propriétaire',
    workspaceType: 'Type d’espace de travail',
};
