export const workspaceList = {
    joinNow: 'Join now',
    askToJoin: 'Ask to join',
};
