/*
 * Texts for naming and leaving a group chat, with a separate warning for the last member, after
 * whom nobody can open it.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    // Fallback-style name built from one person's display name.
    defaultReportName: ({displayName}) => `Groepschat van ${displayName}`,
    leaveTitle: 'Deze groep verlaten?',
    leaveWarning: 'Je ziet de berichten dan niet meer en kunt alleen terugkomen als een lid je uitnodigt.',
    lastMemberWarning: 'Je bent het laatste lid. Als je weggaat, kan niemand deze chat nog openen.',
};
