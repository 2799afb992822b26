/*
 * Lets the user pick how a report is exported to its accounting connection. The page finds the
 * connection and checks it against the route; ExportChoices then lists the choices and runs the
 * one that is pressed.
 */
import {useAccountingChoices} from '@/components/expenses/header/useAccountingChoices';
import {type ExportChoice, useAccountingExport} from '@/components/expenses/header/useAccountingExport';
import {Text} from '@/components/kit/basics/Text';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getExportConnection} from '@/libs/model/ReportSecondaryActionUtils';
import {canBeExported} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {type ChatPageProps, withChat} from '@/pages/chat/withChat';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {ConnectionName, Report} from '@/types';

/**
 * A component of its own because its hooks need a connection name, and the page may have none.
 */
function ExportChoices({report, connectionName}: {report: Report; connectionName: ConnectionName}) {
    const exportReport = useAccountingExport(report, connectionName);
    const choose = async (choice: ExportChoice) => {
        // The panel closes only after an export that reports success; otherwise the choices stay
        // in view.
        if (await exportReport(choice)) {
            Navigation.dismissModal();
        }
    };
    // The other properties are spread first, so the key, title and handler given here win.
    return useAccountingChoices(report, connectionName).map(({value, text, ...row}) => (
        <MenuItem {...row} key={value} title={text} onPress={() => choose(value)} />
    ));
}

function ReportDetailsExport({report, policy, route}: ChatPageProps<{connectionName?: string}>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Derived from the report and the policy, not taken from the route. The page is allowed only
    // if both name the same connection, so an old link to another one does not open the choices
    // for this one.
    const connectionName = useComputed(() => getExportConnection(report, policy), [report, policy]);
    return (
        <PanelPage
            testID="ReportDetailsExportPage"
            title={translate('common.export')}
            isAllowed={!!connectionName && connectionName === route.params.connectionName}
            onBackButtonPress={() => Navigation.goBack(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, route.params.backTo))}
        >
            {!canBeExported(report) && <Text style={[styles.textSupporting, styles.ph5, styles.pb3]}>{translate('reportHeader.notReadyForExport')}</Text>}
            {!!connectionName && <ExportChoices report={report} connectionName={connectionName} />}
        </PanelPage>
    );
}

export const ReportDetailsExportPage = withChat(ReportDetailsExport);
