/*
 * Gathers everything the More menu can do into one map from action value to entry, then shows
 * those that `offers.secondaryActions` names, in that order. The hooks supply most entries, while
 * the PDF and delete entries are made here. Paying stands apart, because its entry needs the
 * trigger that KYCWall hands to its child. The dialogs are siblings of the menu, so they can stay
 * up after it has closed.
 */
import {useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {KYCWall} from '@/components/payments/KYCWall';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {exportReportToPDF} from '@/libs/actions/ExpenseReport';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';
import {confirmDeleteReport} from './actions/confirmDeleteReport';
import type {MenuEntry} from './actions/types';
import {useExpenseEntries} from './actions/useExpenseEntries';
import {useExportEntry} from './actions/useExportEntry';
import {usePageEntries} from './actions/usePageEntries';
import {usePayEntry} from './actions/usePayEntry';
import {useStepEntries} from './actions/useStepEntries';
import {ReportPDFModal} from './ReportPDFModal';
import type {ReportOffers} from './useReportOffers';
import type {ReportSteps} from './useReportSteps';

const {DELETE, DOWNLOAD_PDF, EXPORT, PAY} = CONST.REPORT.SECONDARY_ACTIONS;

/** Nearly all entries open a page or a dialog, and on a phone neither appears while the menu is still leaving. */
function afterMenu(entry: MenuEntry): MenuEntry {
    // Works through submenus as well, so an entry at any depth waits for the menu to hide. The
    // flag comes after the spread and therefore wins over a value the entry brought along. An
    // entry without a submenu keeps `subMenuItems` undefined.
    return {...entry, shouldCallAfterModalHide: true, subMenuItems: entry.subMenuItems?.map(afterMenu)};
}

type MoreMenuProps = {report: Report; offers: ReportOffers; steps: ReportSteps; backTo: string | undefined; isIconOnly: boolean; style: StyleProp<ViewStyle>};

/** All that can be done with a report beside its main action, in the order that the model gives. */
export function MoreMenu({report, offers, steps, backTo, isIconOnly, style}: MoreMenuProps) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {removeTransaction} = useSearchActions();
    // Kept here and not in the entry, since the entry's press runs when the menu is already gone.
    const [isPDFModalVisible, setIsPDFModalVisible] = useState(false);
    const {getPayEntry, wallProps} = usePayEntry(offers, steps);
    const {entries: expenseEntries, explanationModal} = useExpenseEntries(report, offers);

    // The map is filled whether or not an action is offered, because the hooks in it must run in
    // the same order on every render. What is shown is decided further down. When two sources use
    // the same key, the later one wins.
    const entries: Partial<Record<string, MenuEntry>> = {
        ...useStepEntries(report, offers, steps),
        ...usePageEntries(report, offers),
        ...expenseEntries,
        [EXPORT]: useExportEntry(report, offers),
        [DOWNLOAD_PDF]: {
            text: translate('reportHeader.downloadAsPDF'),
            icon: 'Document',
            onSelected: () => {
                // The request goes out first. The dialog takes no result from this call: it
                // follows the file name stored under the same report ID.
                exportReportToPDF({reportID: report.reportID});
                setIsPDFModalVisible(true);
            },
        },
        [DELETE]: {
            text: translate('common.delete'),
            icon: LedgerraIcons.Trashcan,
            // `offers.only` is handed on so that the question can take a report with a single
            // expense into account, and `removeTransaction` so that what is deleted can leave the
            // search selection too.
            onSelected: () => confirmDeleteReport({report, translate, showConfirmModal}, {only: offers.only, backTo, removeFromSelection: removeTransaction}),
        },
    };

    return (
        <>
            <KYCWall {...wallProps}>
                {(triggerKYCFlow, anchorRef) => (
                    <ButtonWithDropdownMenu
                        buttonRef={anchorRef}
                        testID="ReportMoreMenu"
                        success={false}
                        isSplitButton={false}
                        shouldAlwaysShowDropdownMenu
                        shouldPopoverUseScrollView
                        isIconOnly={isIconOnly}
                        customText={translate('common.more')}
                        options={offers.secondaryActions.flatMap((value) => {
                            // PAY is looked up here and not in the map, because `triggerKYCFlow`
                            // exists only inside this render function.
                            const entry = value === PAY ? getPayEntry(triggerKYCFlow) : entries[value];
                            // An offered action without an entry yields an empty list, which
                            // flatMap drops: three offered actions of which one has no entry give
                            // two options. `value` and `key` follow the spread, so they hold the
                            // action's own value whatever the entry contained.
                            return entry ? {...afterMenu(entry), value, key: value, shouldShowRightIcon: !!entry.subMenuItems} : [];
                        })}
                        onPress={() => {}}
                        wrapperStyle={style}
                    />
                )}
            </KYCWall>
            {explanationModal}
            <ReportPDFModal report={report} isVisible={isPDFModalVisible} onClose={() => setIsPDFModalVisible(false)} />
        </>
    );
}
