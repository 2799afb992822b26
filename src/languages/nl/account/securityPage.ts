/*
 * Title and subtitle for the security options, as two fixed Dutch strings.
 */
import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: 'Beveiligingsopties',
    subtitle: 'Schakel tweefactorauthenticatie in om je account veilig te houden.',
};
