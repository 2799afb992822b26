/*
 * German note offering to reuse an earlier connection or create a new one. The name comes from the
 * shared helper in `overview/common`, not the local one in `accounting.ts`.
 */
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `Da du dich schon einmal mit ${nameConnection(connectionName)} verbunden hast, kannst du eine bestehende Verbindung wiederverwenden oder eine neue erstellen.`;
