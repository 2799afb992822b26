/*
 * Turns the stored spreadsheet and the roles of its columns into a readable sheet on each render,
 * and lets the given kind decide which columns there are and how rows are sent. Pressing import
 * checks the sheet first and stops at a fault. Otherwise the kind sends it and may return a route
 * to go on to; without one, the page shows that it is importing and leaves the outcome to the
 * result dialog.
 */
import {useEffect, useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {generateColumnNames, getColumnRoles, readSheet} from '@/libs/model/SpreadsheetUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {WorkspacePageProps} from '@/pages/guards';
import type {ImportedSpreadsheet} from '@/types';
import {findSheetFault} from './findSheetFault';
import {ImportSpreadsheetColumns} from './ImportSpreadsheetColumns';
import type {ImportKind} from './types';
import {useImportResult} from './useImportResult';

type ImportedSheetPageProps = WorkspacePageProps & {kind: ImportKind};

const NO_SHEET: ImportedSpreadsheet = {data: [], columns: {}, containsHeader: false};

/** Says what the columns of the chosen file hold, and imports its rows. */
export function ImportedSheetPage({kind, policy, route}: ImportedSheetPageProps) {
    const {translate} = useLocalize();
    const [spreadsheet, {status}] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {canBeMissing: true});
    const {isImporting, setIsImporting, resultDialog} = useImportResult(kind.getListRoute(route));
    // Faults stay hidden until the first press. After that they are worked out on each render, so
    // a message goes as soon as its cause does.
    const [hasTried, setHasTried] = useState(false);
    const hasSheet = !!spreadsheet?.data;
    const [hadSheet, setHadSheet] = useState(hasSheet);
    // Setting state while rendering makes React render again at once, and the condition ends that
    // after one turn. The flag never returns to false, so a sheet that is cleared while the page
    // is open does not count as lost.
    if (hasSheet && !hadSheet) {
        setHadSheet(true);
    }
    // Once the page has been loaded anew, a sheet is gone for which the browser had no room, or which a copy of this window has changed since.
    const isLost = status !== 'loading' && !hasSheet && !hadSheet;
    const startRoute = kind.getStartRoute(route);
    useEffect(() => {
        if (isLost) {
            Navigation.navigate(startRoute, {forceReplace: true});
        }
    }, [isLost, startRoute]);
    if (isLost || (!spreadsheet && status === 'loading')) {
        return null;
    }

    const current = spreadsheet?.data ? spreadsheet : NO_SHEET;
    const {data, columns} = current;
    // Filtering comes before the roles are worked out, so that getColumnRoles gets no role which
    // the plan of this policy leaves out.
    const options = kind.options.filter(({isOfUpperPlan}) => !isOfUpperPlan || isVorrantPolicy(policy));
    const roles = getColumnRoles(
        {data, columns},
        options.map(({role}) => role),
    );
    const sheet = readSheet(current, roles);
    const fault = hasTried ? findSheetFault(kind, sheet, roles, translate) : undefined;
    const importRows = () => {
        setHasTried(true);
        // The fault computed above cannot be used here: on the first press it is still undefined,
        // because hasTried was false in that render.
        if (findSheetFault(kind, sheet, roles, translate)) {
            return;
        }
        const wayAhead = kind.send(sheet, policy);
        if (wayAhead) {
            Navigation.navigate(wayAhead);
        } else {
            setIsImporting(true);
        }
    };

    return (
        <PanelPage testID={kind.testID} title={translate(kind.title)} isAllowed={data.length > 0}>
            <ImportSpreadsheetColumns
                spreadsheetColumns={data}
                columnNames={generateColumnNames(data.length)}
                columnRoles={roles}
                roleChoices={[...options.map(({role, text}) => ({role, text: translate(text)})), {role: '', text: translate('spreadsheet.columns.ignored')}]}
                fault={fault}
                importFunction={importRows}
                isButtonLoading={isImporting}
                learnMoreLink={kind.articleLink}
            />
            {resultDialog}
        </PanelPage>
    );
}
