/*
 * Builds the sentence offering someone who connected to a system before the choice between reusing
 * that connection and creating a new one.
 */
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `Como você já se conectou ao ${nameConnection(connectionName)} antes, pode reutilizar uma conexão existente ou criar uma nova.`;
