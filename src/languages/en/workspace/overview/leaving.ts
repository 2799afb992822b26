type Workspace = {name: string};

export const deletion = {
    prompt: ({name}: Workspace) => `${name} and its settings will be gone for all its members. Its chats and reports stay, to be read only.`,
    refused: ({name}: Workspace) => `${name} wasn't deleted`,
};

export const leave = {
    title: ({name}: Workspace) => `Leave ${name}`,
};
