/*
 * Simplified Chinese sentence offering to reuse an earlier connection; the export is itself a
 * function, not an object of texts.
 */
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription: TranslationTable['workspace']['existingConnectionsDescription'] = ({connectionName}) =>
    `由于您之前连接过 ${nameConnection(connectionName)}，您可以选择重复使用现有连接或创建新连接。`;
