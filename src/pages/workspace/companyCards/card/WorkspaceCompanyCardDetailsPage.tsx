/*
 * Shows one assigned card and starts what can be done with it: renaming, choosing the export
 * account, updating from the bank, opening its expenses and taking it away from its holder. Name
 * and export account are edited on pages of their own, and their rows get error and pending marks
 * from the same nameValuePairs. Updating and unassigning are called from here and are disabled
 * while offline.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {CardFeedIcon} from '@/components/cards/CardFeedIcon';
import {Button} from '@/components/kit/buttons/Button';
import {MenuItem, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {clearCompanyCardErrorField, unassignWorkspaceCompanyCard, updateWorkspaceCompanyCard} from '@/libs/actions/Card';
import {inCompanyCard} from '@/libs/actions/settings';
import {getExportMenuItem, maskCardNumber} from '@/libs/model/CardUtils';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {buildCannedSearchQuery} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import {type CompanyCardPageProps, withCompanyCard} from './withCompanyCard';

/**
 * The size of the feed's picture at the top of the page.
 */
const PICTURE = {width: 160, height: 104};

/** One assigned card: who has it, what it is called, where its expenses go. */
function CompanyCardDetails({policy, feed, accountID, feedKey, card, backTo}: CompanyCardPageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, datetimeToCalendarTime} = useLocalize();
    const {isOffline} = useNetwork();
    const {showConfirmModal} = useConfirmModal();
    const hasOwnerAccess = useOwnerAccess();
    // isLoadingLastUpdated is false until an update has been asked for; it drives the button's
    // spinner as well as the scene change below. lastScrapeResult is passed along with the request
    // for an update.
    const {cardID, errorFields, isLoadingLastUpdated = false, lastScrape, lastScrapeResult, nameValuePairs} = card;
    // Routes, the search query and the update calls take the ID as text, while inCompanyCard gets
    // cardID as it is.
    const id = String(cardID);
    // The bank may answer between the two halves of a double press.
    useSceneChange(isLoadingLastUpdated);
    // marks is a function: given the name of a field, it returns the props that a SettingRow needs
    // for it. It is used for cardTitle and for the export field, whose name is known only at run
    // time.
    const marks = readMarks(nameValuePairs, inCompanyCard(accountID, feed, cardID));
    const exported = getExportMenuItem(policy);
    // Undefined when there is no export item, when no account is stored, or when the stored ID is
    // not among the accounts. In the last two cases the row shows the text for the default
    // account. If exported is undefined, the optional chain ends before the callback could read
    // its exportField.
    const exportAccount = exported?.accounts.find((account) => account.id === nameValuePairs?.[exported.exportField]);
    // card.accountID is the holder. The accountID from the props is another one: it goes with the
    // feed into the calls that change the card. Mixing them up would show the wrong person or
    // address the wrong card list.
    const holder = useComputed(() => formatPhoneNumber(getDisplayNameOrDefault(getPersonalDetail(card.accountID))), [card.accountID, formatPhoneNumber]);
    // Used by the back button and after unassigning. Without a backTo it falls back to the
    // policy's list of company cards.
    const goBack = () => Navigation.goBack(backTo ?? ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy.id));

    const unassign = async () => {
        // Checked before the question is asked, so that nobody confirms something that is then
        // refused.
        if (!hasOwnerAccess()) {
            return;
        }
        // The function waits here until the modal is answered; the holder's name in the question
        // is the one from the time of the press.
        const {action} = await showConfirmModal({
            title: translate('workspace.companyCards.card.unassign'),
            prompt: translate('workspace.companyCards.card.unassignPrompt', {name: holder}),
            confirmText: translate('workspace.companyCards.card.unassign'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Only an explicit confirmation goes on. Any other way of closing the modal leaves the
        // card and the page as they are.
        if (action === ModalActions.CONFIRM) {
            // Leaving comes first, so that the page is already on its way out when the card it
            // shows is unassigned.
            goBack();
            // This call gets the whole card, unlike the update and the clearing of errors, which
            // get its ID.
            unassignWorkspaceCompanyCard(accountID, feed, card);
        }
    };
    // The name the user gives is nameValuePairs.cardTitle, whereas card.cardName holds the number
    // and is shown masked. An empty cardTitle gives the header a general title, but its row stays
    // empty. Without a lastScrape the row says that the card was never updated; an error from
    // updating stands below it and is cleared by dismissing.
    return (
        <ConnectionLayout
            testID="WorkspaceCompanyCardDetailsPage"
            title={nameValuePairs?.cardTitle || translate('workspace.companyCards.card.title')}
            onBackButtonPress={goBack}
        >
            <View style={[styles.alignItemsCenter, styles.pv5]}>
                <CardFeedIcon selectedFeed={feed} iconProps={PICTURE} />
            </View>
            <MenuItemWithTopDescription description={translate('workspace.companyCards.assignment.assignee')} title={holder} interactive={false} />
            <SettingRow
                {...marks('cardTitle')}
                description={translate('workspace.companyCards.cardName')}
                title={nameValuePairs?.cardTitle}
                route={ROUTES.WORKSPACE_COMPANY_CARD_NAME.getRoute(policy.id, feedKey, id)}
            />
            <MenuItemWithTopDescription
                description={translate('workspace.companyCards.card.number')}
                title={maskCardNumber(card.cardName, feed)}
                interactive={false}
                forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
            />
            {!!exported && (
                <SettingRow
                    {...marks(exported.exportField)}
                    description={translate('workspace.companyCards.card.exportAccount')}
                    title={exportAccount?.name ?? translate('workspace.companyCards.card.defaultAccount')}
                    route={ROUTES.WORKSPACE_COMPANY_CARD_EXPORT.getRoute(policy.id, feedKey, id)}
                />
            )}
            <MenuItemWithTopDescription
                description={translate('workspace.companyCards.card.lastUpdated')}
                title={lastScrape ? datetimeToCalendarTime(lastScrape, false, false) : translate('workspace.companyCards.card.never')}
                interactive={false}
                shouldShowRightComponent
                rightComponent={
                    <Button
                        small
                        text={translate('workspace.companyCards.card.updateNow')}
                        isLoading={isLoadingLastUpdated}
                        isDisabled={isOffline}
                        onPress={() => updateWorkspaceCompanyCard(accountID, id, feed, lastScrapeResult)}
                    />
                }
            />
            <ErrorMessageRow
                errors={errorFields?.lastScrape}
                errorRowStyles={[styles.ph5, styles.pb2]}
                onDismiss={() => clearCompanyCardErrorField(accountID, id, feed, 'lastScrape', true)}
            />
            <MenuItem
                icon="Receipt"
                title={translate('workspace.companyCards.card.expenses')}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery({cardID: id})}))}
            />
            <MenuItem icon="Trashcan" title={translate('workspace.companyCards.card.unassign')} disabled={isOffline} onPress={() => void unassign()} />
        </ConnectionLayout>
    );
}

/**
 * The component reads the card's fields at once and has no branch for an absent card, so it
 * depends on withCompanyCard to supply one along with feed, accountID and feedKey.
 */
export const WorkspaceCompanyCardDetailsPage = withCompanyCard(CompanyCardDetails);
