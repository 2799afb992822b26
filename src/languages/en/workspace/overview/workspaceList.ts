export const workspaceList = {
    joinNow: 'Join now',
    askToJoin: 'Ask to join',
    requested: 'Requested',
    menu: ({name}: {name: string}) => `More about ${name}`,
};
