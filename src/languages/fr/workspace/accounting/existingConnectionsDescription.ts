/*
 * Builds the French sentence that offers to reuse an existing connection or create another, with
 * the connection named by nameConnection.
 */
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `Comme vous vous êtes déjà connecté(e) à ${nameConnection(connectionName)}, vous pouvez réutiliser une connexion existante ou en créer une nouvelle.`;
