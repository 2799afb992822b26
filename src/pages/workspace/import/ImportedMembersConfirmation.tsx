/*
 * Lists the people of the imported sheet whose row names no role, lets one role be chosen for all
 * of them, and then sends the complete sheet. The rows come from the stored spreadsheet and are
 * only read here. The chosen role stays in component state and is filled into the rows at the
 * moment of submitting. The loading flag and the result dialog both come from the import hook, so
 * the submit handler only raises the flag and starts the action.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {WindowedList} from '@/components/kit/lists/WindowedList';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {listRoleChoices} from '@/components/workspace/members/listRoleChoices';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {importPolicyMembers} from '@/libs/actions/Policy/people';
import {ChoiceList} from '@/pages/frames/ChoiceList';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {WorkspacePageProps} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {PolicyRole} from '@/types';
import {useImportResult} from './useImportResult';

const {USER} = CONST.POLICY.ROLE;
/**
 * The list takes this number as the expected length of a row, whatever text stands in it.
 */
const ROW_HEIGHT = 36;

/** Asks which role those people of a sheet get who have none there. */
export function ImportedMembersConfirmation({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const [members, {status}] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {selector: (spreadsheet) => spreadsheet?.importedSpreadsheetMemberData});
    const {isImporting, setIsImporting, resultDialog} = useImportResult(ROUTES.WORKSPACE_MEMBERS.getRoute(policy.id));
    // Starting from the plain user role means there is a role to send even when the chooser is
    // never opened.
    const [role, setRole] = useState<PolicyRole>(USER);
    const [isChoosing, setIsChoosing] = useState(false);
    // Without this wait, isAllowed below would be false while the rows are still being loaded.
    // Once loading has ended without rows, the page does render, with isAllowed false.
    if (!members && status === 'loading') {
        return null;
    }
    // An empty string counts as no role, just like undefined. Of three rows with the roles
    // 'admin', '' and undefined, two are listed here, while the button still counts three.
    const newPeople = (members ?? []).filter((member) => !member.role);
    const choices = listRoleChoices(translate, policy);
    return (
        <PanelPage
            testID="ImportedMembersConfirmationPage"
            title={translate('workspace.people.importMembers')}
            backTo={ROUTES.WORKSPACE_MEMBERS_IMPORTED.getRoute(policy.id)}
            isAllowed={!!members}
        >
            <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>
                {translate('spreadsheet.importMemberConfirmation', {count: newPeople.length})}
            </Text>
            <MenuItemWithTopDescription
                description={translate('common.role')}
                title={choices.find(({value}) => value === role)?.label}
                shouldShowRightIcon
                onPress={() => setIsChoosing(true)}
            />
            <View style={styles.flex1}>
                <WindowedList
                    data={newPeople}
                    getExpectedLength={() => ROW_HEIGHT}
                    getKey={({email}) => email}
                    renderItem={({email}) => <Text style={[styles.ph5, styles.pv2]}>{formatPhoneNumber(email)}</Text>}
                />
            </View>
            <FixedFooter style={styles.pt3} addBottomSafeAreaPadding>
                <FormAlertWithSubmitButton
                    buttonText={translate('spreadsheet.importRows', {count: members?.length ?? 0})}
                    isLoading={isImporting}
                    onSubmit={() => {
                        setIsImporting(true);
                        // Sends the listed people together with those who brought a role. The ||
                        // matters: it replaces an empty string too, which ?? would let through,
                        // and a row with 'admin' keeps it.
                        importPolicyMembers(
                            policy.id,
                            (members ?? []).map((member) => ({...member, role: member.role || role})),
                        );
                    }}
                />
            </FixedFooter>
            <PanelModal
                testID="WorkspaceMemberDetailsRoleSelectionModal"
                isVisible={isChoosing}
                title={translate('common.role')}
                onClose={() => setIsChoosing(false)}
            >
                <ChoiceList
                    choices={choices}
                    value={role}
                    onChoose={(chosen) => {
                        // Only the state changes here. Nothing is sent until the button in the
                        // footer is pressed.
                        setRole(chosen);
                        setIsChoosing(false);
                    }}
                />
            </PanelModal>
            {resultDialog}
        </PanelPage>
    );
}
