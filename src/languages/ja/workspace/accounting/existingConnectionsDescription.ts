/*
 * Builds the sentence that offers a choice between reusing an existing connection and creating a
 * new one, with the system named through nameConnection.
 */
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `以前に ${nameConnection(connectionName)} に接続したことがあるため、既存の接続を再利用するか、新しい接続を作成するかを選択できます。`;
