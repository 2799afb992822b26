export const groupChat = {
    defaultReportName: ({displayName}: {displayName: string}) => `${displayName}'s group chat`,
    lastMemberTitle: 'Leave this group?',
    lastMemberWarning: "You're its last member. Once you leave, nobody can open this chat again.",
};
