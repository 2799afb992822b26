import {View} from 'react-native';
import {Rect} from 'react-native-svg';
import {CONST} from '@/CONST';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Text} from '@/components/kit/basics/Text';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {ItemListSkeletonView} from '@/components/kit/status/Skeletons';
import {useMemoizedLazyIllustrations, useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getAddExpenseDropdownOptions} from '@/libs/actions/IOU';
import {canAddTransaction, isReportIDArchived} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {LedgerraIcons} from '@/styles';

const ICONS = ['Location', 'ReceiptPlus'] as const;
const PICTURES = ['FolderOpen'] as const;
const PICTURE_SIZE = 112;
const EMPTY_HEIGHT = {minHeight: 380};
const SKELETON_ROWS = {usual: 3, most: 8};

export function SearchMoneyRequestReportEmptyState({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const pictures = useMemoizedLazyIllustrations(PICTURES);
    const canAdd = useComputed(() => canAddTransaction(getReport(reportID), isReportIDArchived(reportID)), [reportID]);
    const options = useComputed(
        () => getAddExpenseDropdownOptions({Location: icons.Location, ReceiptPlus: icons.ReceiptPlus, Plus: LedgerraIcons.Plus}, reportID, undefined, reportID),
        [icons, reportID],
    );
    return (
        <View style={[EMPTY_HEIGHT, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap2, styles.p5]}>
            <ImageSVG src={pictures.FolderOpen} width={PICTURE_SIZE} height={PICTURE_SIZE} />
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineH1, styles.textAlignCenter]}>
                {translate('expenseTable.emptyTitle')}
            </Text>
            <Text style={[styles.textSupportingNormal, styles.textAlignCenter, styles.mb3]}>
                {translate(canAdd ? 'expenseTable.emptySubtitle' : 'expenseTable.emptyReadOnlySubtitle')}
            </Text>
            {canAdd && (
                <ButtonWithDropdownMenu
                    options={options}
                    customText={translate('iou.addExpense')}
                    isSplitButton={false}
                    shouldAlwaysShowDropdownMenu
                    onPress={() => {}}
                />
            )}
        </View>
    );
}

/** As many rows as are to come. Offline it stands still and says why. */
export function ReportTableSkeleton({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const count = useComputed(() => Math.min(getReport(reportID)?.transactionCount || SKELETON_ROWS.usual, SKELETON_ROWS.most), [reportID]);
    return (
        <View testID="ReportTableSkeleton" style={styles.pt3}>
            <ItemListSkeletonView
                fixedNumItems={count}
                shouldAnimate={!isOffline}
                style={styles.flex0}
                itemViewStyle={[styles.highlightBG, styles.mb2, styles.br2, styles.ml5]}
                renderSkeletonItem={() => (
                    <>
                        <Rect x={12} y={12} width={36} height={40} rx={4} />
                        <Rect x={60} y={20} width={124} height={8} />
                        <Rect x={60} y={36} width={60} height={8} />
                    </>
                )}
            />
            {isOffline && <Text style={[styles.textLabelSupporting, styles.textAlignCenter, styles.p3]}>{translate('expenseTable.notLoadedOffline')}</Text>}
        </View>
    );
}
