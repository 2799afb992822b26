/*
 * Builds the sentence that offers to reuse an earlier connection, named through nameConnection.
 */
import {nameConnection} from '../overview/common';

export const existingConnectionsDescription = ({connectionName}: {connectionName: string}) =>
    `Since you've connected to ${nameConnection(connectionName)} before, you can choose to reuse an existing connection or create a new one.`;
