import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `Poiché hai già collegato ${nameConnection(connectionName)}, puoi scegliere se riutilizzare una connessione esistente o crearne una nuova.`;
