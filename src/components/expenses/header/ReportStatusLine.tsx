/*
 * Shows one line under a report's header: its status if the caller has one, otherwise a
 * placeholder during the first load, otherwise nothing. The status comes in ready made; this
 * component picks the icon and turns the text, the HTML or the broken connection into a
 * description. The hooks all run before the early return, because React needs the same hooks in
 * the same order on each render.
 */
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import {getReportMetadata} from '@/libs/records/reports';
import {type ImageAsset, LedgerraIcons} from '@/styles';
import type {Report} from '@/types';
import {BrokenConnectionDescription} from './BrokenConnectionDescription';
import type {ReportStatus} from './describeReportStatus';
import {MoneyReportHeaderStatusBarSkeleton} from './MoneyReportHeaderStatusBarSkeleton';
import {MoneyRequestHeaderStatusBar} from './MoneyRequestHeaderStatusBar';
import type {ReportOffers} from './useReportOffers';

const ICONS = ['Flag', 'Hourglass', 'ReceiptScan', 'Stopwatch'] as const;

export function ReportStatusLine({report, offers, status}: {report: Report; offers: ReportOffers; status: ReportStatus | undefined}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {Flag, Hourglass, ReceiptScan, Stopwatch} = useMemoizedLazyLedgerraIcons(ICONS);
    const {isOffline} = useNetwork();
    // Both flags count: a report that is loading again after an earlier load has
    // hasOnceLoadedReportActions set and so gets no placeholder. Without metadata this is false.
    const isFirstLoad = useComputed(() => {
        const metadata = getReportMetadata(report.reportID);
        return !!metadata?.isLoadingInitialReportActions && !metadata.hasOnceLoadedReportActions;
    }, [report.reportID]);
    // Offline the placeholder is left out, since the load it stands for cannot finish. A false
    // condition here makes React render nothing.
    if (!status) {
        return (
            isFirstLoad &&
            !isOffline &&
            isExpenseReport(report) && (
                <View style={[styles.ph5, styles.pb2]}>
                    <MoneyReportHeaderStatusBarSkeleton />
                </View>
            )
        );
    }

    // Keyed by the icon names a status can carry. A name that is not in the table, or an icon that
    // is still undefined, ends up as Hourglass below.
    const icons: Record<string, ImageAsset | undefined> = {checkmark: LedgerraIcons.Checkmark, flag: Flag, scan: ReceiptScan, stopwatch: Stopwatch};
    // The variants of ReportStatus have no tag, so the key that is present tells them apart. What
    // is left after text and html is the broken connection.
    const describe = (shown: ReportStatus) => {
        if ('text' in shown) {
            return shown.text;
        }
        if ('html' in shown) {
            return <RenderHTML html={shown.html} />;
        }
        return <BrokenConnectionDescription transactionID={shown.brokenTransactionID} policy={offers.policy} report={report} />;
    };

    return (
        <View style={[styles.ph5, styles.pb2]}>
            <MoneyRequestHeaderStatusBar icon={<Icon small src={icons[status.icon ?? ''] ?? Hourglass} fill={theme.icon} />} description={describe(status)} />
        </View>
    );
}
