/*
 * Asks whether the tags to import form one list or several levels, then leads to the import page
 * that fits where the user came from. Each choice first stores its kind. If the workspace already
 * has tags that the new file can't simply add to, a dialog asks before they go and offers them as
 * a download. `usePresentTags` supplies what is known of the present tags and the content of that
 * dialog, and `choose` decides whether to ask, to clear and to navigate.
 */
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {cleanPolicyTags, downloadMultiLevelTagsCSV, downloadTagsCSV, setImportedSpreadsheetIsImportingMultiLevelTags} from '@/libs/actions/Policy/coding';
import {getTagLists, hasAccountingConnections, hasDependentTags, isMultiLevelTags} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import type {WorkspacePageProps} from '@/pages/guards';
import {toNotice} from '@/pages/workspace/coding/toNotice';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {Policy} from '@/types';
import type {ImportRoute} from './types';

const ICONS = ['Tag', 'List'] as const;

/** Gives the link for whoever wants to keep the present tags, for a dialog that is about to take them away. */
function usePresentTags(policy: Policy) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {closeModal, showConfirmModal} = useConfirmModal();
    const [tagLists] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policy.id));
    const areMultiLevel = isMultiLevelTags(tagLists);
    // The link stands inside an open dialog, so that one is closed before the notice of the
    // failure opens.
    const tellFailure = () => {
        closeModal();
        void showConfirmModal(toNotice(translate, translate('common.downloadFailedTitle'), translate('common.downloadFailedDescription')));
    };
    // The form of the file follows the tags that are there now, not the kind that is about to be
    // imported.
    const download = () =>
        areMultiLevel
            ? downloadMultiLevelTagsCSV(policy.id, tellFailure, hasDependentTags(policy, tagLists), translate)
            : downloadTagsCSV(policy.id, tellFailure, translate);
    // A workspace can have lists without a single tag in them. Those don't count, so nothing is
    // asked when there is nothing to lose.
    return {
        areMultiLevel,
        hasTags: getTagLists(tagLists).some(({tags}) => Object.keys(tags ?? {}).length > 0),
        // Builds the prompt as elements and not as text, because it has to carry a link that can
        // be pressed.
        describe: (text: string) => (
            <>
                <Text style={styles.textSupporting}>{text}</Text>
                <TextLink onPress={download}>{translate('workspace.tagImport.download')}</TextLink>
            </>
        ),
    };
}

/** One list of tags or several levels: their files differ, and what the workspace has may have to go first. */
export function ImportTagsChoice({policy, route}: WorkspacePageProps & {route: ImportRoute}) {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {showConfirmModal} = useConfirmModal();
    const {areMultiLevel, hasTags, describe} = usePresentTags(policy);
    const {backTo} = route.params;
    // The same page is reached through two routes. The name of the route decides both where the
    // back button leads and which import page follows.
    const isFromExpense = route.name === SCREENS.SETTINGS_TAGS.SETTINGS_TAGS_IMPORT_CHOICE;

    const choose = async (isForMultiLevel: boolean) => {
        // Written for either choice, so that a true left by an earlier one doesn't carry over to a
        // single list.
        setImportedSpreadsheetIsImportingMultiLevelTags(isForMultiLevel);
        // Further rows go into the only list, beside the tags that are there.
        if (hasTags && (isForMultiLevel || areMultiLevel)) {
            // Levels over levels is a replacement. In the other two cases that get here, levels
            // over a single list or a single list over levels, the kind changes and the present
            // tags have to be cleared first.
            const isReplacing = isForMultiLevel && areMultiLevel;
            const {action} = await showConfirmModal(
                isReplacing
                    ? {
                          title: translate('workspace.tagImport.replaceTitle'),
                          prompt: describe(translate('workspace.tagImport.replacePrompt')),
                          confirmText: translate('common.continue'),
                          cancelText: translate('common.cancel'),
                      }
                    : {
                          title: translate('workspace.tagImport.clearTitle'),
                          prompt: describe(translate('workspace.tagImport.clearPrompt')),
                          confirmText: translate('workspace.tagImport.clearConfirm'),
                          cancelText: translate('common.cancel'),
                          danger: true,
                      },
            );
            // Any other way of closing the dialog counts as a no: the tags stay, and so does the
            // user.
            if (action !== ModalActions.CONFIRM) {
                return;
            }
            // Nothing is removed here for a replacement, so the present levels are still there if
            // the user gives up on the next page.
            if (!isReplacing) {
                // Happens before the import page opens, so going back from there doesn't bring the
                // tags back. The download in the dialog is the chance to keep them.
                cleanPolicyTags(policy.id);
            }
        }
        // From an expense, the import page also gets the address of the tag settings to return to,
        // which in turn carries the original `backTo`.
        Navigation.navigate(
            isFromExpense
                ? ROUTES.SETTINGS_TAGS_IMPORT.getRoute(policy.id, ROUTES.SETTINGS_TAGS_ROOT.getRoute(policy.id, backTo))
                : ROUTES.WORKSPACE_TAGS_IMPORT.getRoute(policy.id),
        );
    };

    // With an accounting connection the page isn't allowed, whichever route led to it.
    return (
        <ConnectionLayout
            testID="ImportTagsChoicePage"
            title={translate('workspace.tags.importTags')}
            isAllowed={!hasAccountingConnections(policy)}
            text={translate('workspace.tagImport.choose')}
            backTo={isFromExpense ? ROUTES.SETTINGS_TAGS_ROOT.getRoute(policy.id, backTo) : ROUTES.WORKSPACE_TAGS.getRoute(policy.id)}
            needsConnection
        >
            <MenuItem
                icon={icons.Tag}
                title={translate('workspace.tagImport.singleLevel')}
                description={translate('workspace.tagImport.singleLevelDescription')}
                numberOfLinesDescription={3}
                shouldShowRightIcon
                onPress={() => choose(false)}
            />
            <MenuItem
                icon={icons.List}
                title={translate('workspace.tagImport.multiLevel')}
                description={translate('workspace.tagImport.multiLevelDescription')}
                numberOfLinesDescription={3}
                shouldShowRightIcon
                onPress={() => choose(true)}
            />
        </ConnectionLayout>
    );
}
