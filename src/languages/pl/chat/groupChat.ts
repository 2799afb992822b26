/*
 * Words the default name of a group chat and the warnings shown before leaving it, with a separate
 * one for the last member.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    defaultReportName: ({displayName}) => `Czat grupowy użytkownika ${displayName}`,
    leaveTitle: 'Opuścić tę grupę?',
    leaveWarning: 'Nie będziesz już widzieć wiadomości z tej grupy, a wrócić możesz tylko na zaproszenie jej członka.',
    lastMemberWarning: 'W tej grupie nie ma już nikogo poza Tobą. Gdy ją opuścisz, nikt nie otworzy ponownie tego czatu.',
};
