/**
 * Builds a group chat's default English name from a display name.
 */
export const groupChat = {
    defaultReportName: ({displayName}: {displayName: string}) => `${displayName}'s group chat`,
};
