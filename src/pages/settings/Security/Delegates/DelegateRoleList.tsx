import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {DelegateRole} from '@/types';
import {DELEGATE_ROLES} from './types';

/** The descriptions are worth reading to the end. */
const RoleRow: typeof RadioListItem = (props) => <RadioListItem {...props} isAlternateTextMultilineSupported alternateTextNumberOfLines={5} />;

/** How much a copilot may do. */
export function DelegateRoleList({selectedRole, onSelect}: {selectedRole?: string; onSelect: (role: DelegateRole) => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const rows = DELEGATE_ROLES.map((role) => ({
        role,
        keyForList: role,
        text: translate('delegate.role', {role}),
        alternateText: translate('delegate.roleDescription', {role}),
        isSelected: role === selectedRole,
    }));
    return (
        <>
            <View style={[styles.ph5, styles.pb3]}>
                <Text style={styles.textSupportingNormal}>{translate('delegate.accessLevelDescription')}</Text>
            </View>
            <SelectionList data={rows} ListItem={RoleRow} shouldSingleExecuteRowSelect onSelectRow={({role}) => onSelect(role)} />
        </>
    );
}
