/*
 * Builds the Dutch sentence that offers reuse of an existing accounting connection or a new one,
 * naming it through `nameConnection`.
 */
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `Omdat je eerder verbinding hebt gemaakt met ${nameConnection(connectionName)}, kun je ervoor kiezen een bestaande verbinding opnieuw te gebruiken of een nieuwe aan te maken.`;
