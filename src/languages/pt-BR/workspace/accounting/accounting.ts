/*
 * Supplies the general wording for connecting, synchronising and disconnecting accounting systems.
 * Connection keys are turned into readable names through one lookup map taken from CONST, which
 * most of the functions reach through a helper with a generic fallback. The sync errors bypass
 * that map and use fixed sentences chosen by connection key.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * Widening the type lets a plain string be used as an index and makes the compiler treat a missing
 * name as possible, which the fallbacks below rely on.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

/**
 * The fallback covers an empty name as well as a missing one. It brings its own determiner, so
 * sentences put no article before the name: "Conectar esta integração".
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'esta integração';

export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: 'Plano de contas',
    autoSync: 'Sincronização automática',
    autoSyncDescription: ({connectionName}) => `O Ledgerra sincroniza todos os dias com ${nameConnection(connectionName)}.`,
    // Used as a bare label, so an unknown key gives an empty string here instead of the generic
    // phrase.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `Conectar ${nameConnection(connectionName)}`,
    connectPrompt: ({connectionName}) =>
        `Tem certeza de que deseja conectar ${nameConnection(connectionName)}? Isso removerá todas as conexões de contabilidade existentes.`,
    disconnect: 'Desconectar',
    // The name goes in as passed, without a lookup here, so the caller has to supply the wording
    // it wants shown.
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>Para usar a conciliação contínua, ative a <a href="${accountingAdvancedSettingsLink}">sincronização automática</a> para ${connectionName}.</muted-text-label>`,
    enterCredentials: 'Insira suas credenciais',
    import: 'Importar',
    importAsCategory: 'Importado como categorias',
    importTypes: {
        TAG: 'Importado como tags',
        REPORT_FIELD: 'Importado como campos de relatório',
        DEFAULT: 'Não importado',
        NONE: 'Não importado',
        NETSUITE_DEFAULT: 'Padrão do funcionário no NetSuite',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'Não importado',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'Reinstalar conector',
    sap: 'SAP',
    setup: 'Conectar',
    syncNow: 'Sincronizar agora',
    xero: 'Xero',
    // Each case holds a whole sentence, so a newly supported connection gets the generic text of
    // the default branch until it has a case of its own.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return 'Não é possível conectar ao QuickBooks Online';
            case NAME.XERO:
                return 'Não é possível conectar ao Xero';
            case NAME.NETSUITE:
                return 'Não é possível conectar ao NetSuite';
            case NAME.QBD:
                return 'Não é possível conectar ao QuickBooks Desktop';
            default:
                return 'Não é possível conectar à integração';
        }
    },
    // Both defaults matter: the outer one allows a call with no argument, the inner one an object
    // without a name. The lookup then finds no entry for the empty key unless the map defines one,
    // and the question speaks of "esta integração".
    disconnectPrompt: ({connectionName = ''} = {}) => `Tem certeza de que deseja desconectar ${nameConnection(connectionName)}?`,
};
