/*
 * Builds the Polish sentence offering to reuse an existing connection to the named system or
 * create a new one.
 */
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `To nie pierwsze Twoje połączenie z ${nameConnection(connectionName)}, więc możesz użyć istniejącego lub utworzyć nowe.`;
