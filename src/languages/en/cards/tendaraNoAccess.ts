/**
 * Supplies the English refusal for an action closed to support logins, naming the command.
 */
export const tendaraNoAccess = {
    title: 'Not so fast...',
    descriptionWithCommand: ({command}: {command: string}) =>
        `You are not authorized to take this action when support logged in (command: ${command}). Only the owner of the account can do this.`,
};
