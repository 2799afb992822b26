/** The areas that the help panel has something to say about. */
export type HelpTopic = 'inbox' | 'reports' | 'workspaces' | 'account';

const TOPICS: Readonly<Record<string, HelpTopic>> = {
    search: 'reports',
    workspaces: 'workspaces',
    workspace: 'workspaces',
    domain: 'workspaces',
    settings: 'account',
};

/** What somebody on a page most likely asks about. */
export function getHelpTopic(path: string): HelpTopic {
    const [area = ''] = path.replace(/^\//, '').split(/[/?]/);
    return TOPICS[area] ?? 'inbox';
}
