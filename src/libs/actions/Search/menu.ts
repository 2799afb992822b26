import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {setIsOpenConfirmNavigateLedgerraClassicModalOpen} from '@/libs/actions/App/flags';
import {startMoneyRequest} from '@/libs/actions/IOU/start';
import {interceptAnonymousUser} from '@/libs/actions/Session/anonymousGuards';
import {getActivePolicies, isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {generateReportID} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import type {IconAsset} from '@/types';

/** Companies that have no chats for expenses still work in the classic app. */
function isWorkInClassic(): boolean {
    const companies = getActivePolicies(getAllPolicies(), getCurrentUserEmail()).filter((policy) => isPaidGroupPolicy(policy) && !policy.isJoinRequestPending);
    return companies.length > 0 && companies.every(({isPolicyExpenseChatEnabled}) => isPolicyExpenseChatEnabled === false);
}

/** The button of a search for expenses that finds nothing. */
export function startExpenseFromSearch(): void {
    interceptAnonymousUser(() => {
        if (isWorkInClassic()) {
            setIsOpenConfirmNavigateLedgerraClassicModalOpen(true);
        } else {
            startMoneyRequest(CONST.IOU.TYPE.CREATE, generateReportID(), CONST.IOU.REQUEST_TYPE.SCAN);
        }
    });
}

type SavedSearchMenu = {
    icons: {Pencil?: IconAsset; Trashcan?: IconAsset};
    /** As the menu shows it. */
    name: string;
    hash: number;
    query: string;
    translate: Translate;
    showDeleteModal: (hash: number) => void;
    /** For a search that stands in a menu itself, which has to close first. */
    closeMenu?: () => void;
};

/** What can be done with a saved search. */
export function getOverflowMenu({icons, name, hash, query, translate, showDeleteModal, closeMenu}: SavedSearchMenu) {
    const entry = (text: string, icon: IconAsset | undefined, act: () => void) => ({
        text,
        icon,
        onSelected: () => {
            closeMenu?.();
            act();
        },
        shouldShowRightIcon: false,
        shouldShowRightComponent: false,
        shouldCallAfterModalHide: true,
    });
    return [
        entry(translate('common.rename'), icons.Pencil, () => Navigation.navigate(ROUTES.SEARCH_SAVED_SEARCH_RENAME.getRoute({name, jsonQuery: query}))),
        {...entry(translate('common.delete'), icons.Trashcan, () => showDeleteModal(hash)), shouldCloseAllModals: true},
    ];
}
