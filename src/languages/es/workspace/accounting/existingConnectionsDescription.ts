/*
 * Explains, for a system that was connected before, that a connection can be reused or created
 * anew, with nameConnection supplying its name.
 */
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `Como ya te has conectado antes a ${nameConnection(connectionName)}, puedes reutilizar una conexión existente o crear una nueva.`;
