/*
 * Lets the user untick parts of a workspace and then starts the duplication. The parts on offer
 * come from listDuplicationItems, the component remembers those left out, and confirm joins the
 * remaining ones with the draft stored by the previous page. Without a policy ID in that draft
 * nothing is duplicated and the user goes back to name the copy. The outer component calls
 * openDuplicatePolicyPage for the workspace, while the form reads categories and tags from the
 * store.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {MultiSelectListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {duplicateWorkspace, openDuplicatePolicyPage} from '@/libs/actions/Policy/duplicateWorkspace';
import {listOwnBankAccountIDs} from '@/libs/model/BankAccountUtils';
import type {DuplicationPart} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {listDuplicationItems} from './duplicationItems';

/** The parts of a workspace, all ticked at first. What a workspace is always comes along. */
function WorkspaceDuplicateSelectFeaturesForm({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const [copy] = useKorundWithSnapshot(KORUNDKEYS.DUPLICATE_WORKSPACE);
    const [categories] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, policy.id));
    const [tags] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policy.id));
    // A reimbursement or invoice account of the workspace is listed as copyable only if its ID is
    // among these.
    const ownBankAccountIDs = useComputed(() => listOwnBankAccountIDs(Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST), getCurrentUserEmail()), []);
    // Holds what is unticked rather than what is ticked, so a part that turns up later, such as
    // tags reaching the store after the first render, starts out ticked.
    const [leftOut, setLeftOut] = useState<ReadonlySet<DuplicationPart>>(new Set());
    const leaveAfter = useLeaveAfter({onBackButtonPress: () => Navigation.dismissModal()});

    const items = listDuplicationItems({policy, categories, tags, ownBankAccountIDs}, translate);
    // Derived from the items of this render, so a part no longer on offer is not passed on. With
    // overview, members and tags on offer and tags left out, this is ['overview', 'members'].
    const parts = items.flatMap(({value}) => (leftOut.has(value) ? [] : [value]));
    // Builds a new set each time, since React compares state by identity and would skip the render
    // if the old set were changed in place.
    const toggle = (part: DuplicationPart) => setLeftOut(new Set(leftOut.has(part) ? [...leftOut].filter((other) => other !== part) : [...leftOut, part]));

    // Gives false on each way out that starts no duplication, and undefined once
    // duplicateWorkspace has been called. It is handed to leaveAfter uncalled, so the modal below
    // is awaited within it.
    const confirm = async () => {
        const {policyID, name = '', fileURI, fileName, fileType} = copy ?? {};
        if (!policyID) {
            // The page was opened by its address, and the copy has no name yet
            Navigation.goBack(ROUTES.WORKSPACE_DUPLICATE.getRoute(policy.id));
            return false;
        }
        // Copying members affects other people, so only then is a confirmation asked for and a
        // welcome note sent along.
        const isShared = parts.includes('members');
        if (isShared) {
            // One entry is taken off, so that a list of two gives 1. The members part is only on
            // offer with more than one member who is not deleted, so the result is at least 1
            // here.
            const totalMembers = Object.keys(policy.employeeList ?? {}).length - 1;
            const {action} = await showConfirmModal({
                title: translate('workspace.common.duplicateWorkspace'),
                prompt: [
                    translate('workspace.duplicateWorkspace.confirmTitle', {newWorkspaceName: name, totalMembers}),
                    translate('workspace.duplicateWorkspace.confirmDuplicate').trim(),
                ].join('\n\n'),
                confirmText: translate('common.yesContinue'),
                cancelText: translate('common.cancel'),
            });
            // Closing the modal in any way but confirming counts as a refusal. The ticks stay as
            // they were.
            if (action !== ModalActions.CONFIRM) {
                return false;
            }
        }
        // The first argument is the workspace to copy from; the policyID inside the object is the
        // new one, generated on the previous page. A file is only passed when the draft has its
        // URI, with empty texts for a missing name or type.
        duplicateWorkspace(policy.id, {
            policyID,
            policyName: name,
            file: fileURI ? {uri: fileURI, name: fileName ?? '', type: fileType ?? ''} : undefined,
            parts,
            welcomeNote: isShared ? translate('workspace.duplicateWorkspace.welcomeNote') : undefined,
        });
    };

    return (
        <>
            <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('workspace.duplicateWorkspace.whichFeatures')}</Text>
            <SelectionList
                data={items.map(({value, translation, alternateText}) => ({
                    value,
                    alternateText,
                    keyForList: value,
                    text: translation,
                    isSelected: !leftOut.has(value),
                    isDisabled: value === 'overview',
                }))}
                ListItem={MultiSelectListItem}
                canSelectMultiple
                isRowMultilineSupported
                alternateNumberOfSupportedLines={3}
                onSelectRow={({value}) => toggle(value)}
                confirmButtonOptions={{
                    showButton: true,
                    text: translate('workspace.common.duplicateWorkspace'),
                    // The promise is dropped on purpose with void, as the button expects no
                    // result.
                    onConfirm: () => void leaveAfter(confirm),
                }}
                addBottomSafeAreaPadding
            />
        </>
    );
}

function WorkspaceDuplicateSelectFeatures({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id} = policy;
    // Depends on the ID alone, so a new policy object with the same ID does not call it again.
    useEffect(() => openDuplicatePolicyPage(id), [id]);
    return (
        <PanelPage
            testID="WorkspaceDuplicateSelectFeaturesPage"
            title={translate('workspace.duplicateWorkspace.selectFeatures')}
            backTo={ROUTES.WORKSPACE_DUPLICATE.getRoute(id)}
        >
            <WorkspaceDuplicateSelectFeaturesForm policy={policy} />
        </PanelPage>
    );
}

export const WorkspaceDuplicateSelectFeaturesPage = withWorkspace(WorkspaceDuplicateSelectFeatures, {access: [CONST.POLICY.ACCESS_VARIANTS.ADMIN]});
