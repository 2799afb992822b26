/*
 * Builds the two menu rows for entering a report in the accounting system or noting it as entered.
 * Both spread one base row, so they share logo, size and disabled state and differ only in value
 * and text. The values are the choices that the function from `useAccountingExport` takes.
 */
import {CONST} from '@/CONST';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {canBeExported, getIntegrationIcon} from '@/libs/model/ReportUtils';
import {StyleVariables} from '@/styles';
import type {ConnectionName, Maybe, Report} from '@/types';

const {EXPORT_TO_INTEGRATION, MARK_AS_EXPORTED} = CONST.REPORT.EXPORT_OPTIONS;
const LOGOS = ['XeroSquare', 'QBOSquare', 'NetSuiteSquare', 'IntacctSquare', 'QBDSquare'] as const;

/** The two ways into the books as rows, with the logo of the accounting system. */
export function useAccountingChoices(report: Maybe<Report>, connectionName: ConnectionName) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const logos = useMemoizedLazyLedgerraIcons(LOGOS);
    // One check governs both rows: when `canBeExported` says no, marking by hand is disabled along
    // with the export.
    const row = {
        icon: getIntegrationIcon(connectionName, logos),
        displayInDefaultIconColor: true,
        iconWidth: StyleVariables.iconSizeMenuItem,
        iconHeight: StyleVariables.iconSizeMenuItem,
        additionalIconStyles: styles.integrationIcon,
        disabled: !canBeExported(report),
    };
    return [
        {...row, value: EXPORT_TO_INTEGRATION, text: translate('workspace.common.exportIntegrationSelected', {connectionName})},
        {...row, value: MARK_AS_EXPORTED, text: translate('workspace.common.markAsEntered')},
    ];
}
