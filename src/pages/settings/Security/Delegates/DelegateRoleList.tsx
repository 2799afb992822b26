/*
 * Draws an explanatory text and one choice for each entry of DELEGATE_ROLES, with a label and a
 * description from translations that take the role as a parameter. It keeps no state: the current
 * role comes in as selectedRole and a choice goes out through onSelect, so the page around it
 * decides what follows.
 */
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ChoiceList} from '@/pages/frames/ChoiceList';
import type {DelegateRole} from '@/types';
import {DELEGATE_ROLES} from './types';

/** How much a copilot may do. */
export function DelegateRoleList({selectedRole, onSelect}: {selectedRole?: string; onSelect: (role: DelegateRole) => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <>
            <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('delegate.accessLevelDescription')}</Text>
            <ChoiceList
                choices={DELEGATE_ROLES.map((role) => ({
                    value: role,
                    label: translate('delegate.role', {role}),
                    description: translate('delegate.roleDescription', {role}),
                }))}
                value={selectedRole}
                onChoose={onSelect}
            />
        </>
    );
}
