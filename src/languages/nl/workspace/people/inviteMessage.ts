import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} wil graag deelnemen aan ${workspaceName}`,
    title: 'Uitnodiging',
    invited: () => ({one: 'Uitgenodigd', other: (count: number) => `${count} mensen`}),
    heading: ({inviterName, workspaceName}) => `${inviterName} heeft je uitgenodigd voor ${workspaceName}`,
    message: 'Bericht',
    messageHint: 'Iedereen die je uitnodigt, vindt dit in de eigen onkostenchat.',
    send: 'Uitnodiging versturen',
    nobody: 'Er is niemand meer gekozen',
    nobodyDescription: 'Ga terug en kies wie je wilt uitnodigen.',
    chooseSomebody: 'Iemand kiezen',
};
