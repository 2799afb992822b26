/*
 * Follows one stored value, the PDF's file name for this report, and derives the dialog's text,
 * spinner and button from it. No name means waiting, the failure marker means failed, and any
 * other name is a file to download. The dialog doesn't start the export: whoever opens it does
 * that. Since the state is read from the store, closing and reopening shows where things stand.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {Modal} from '@/components/kit/overlays/Modal';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {downloadReportPDF, PDF_FAILED} from '@/libs/actions/ExpenseReport';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';

const {BOTTOM_DOCKED, CONFIRM} = CONST.MODAL.MODAL_TYPE;

type ReportPDFModalProps = {report: Report; isVisible: boolean; onClose: () => void};

/** Waits for the server to make the PDF, and then offers it. */
export function ReportPDFModal({report, isVisible, onClose}: ReportPDFModalProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {isOffline} = useNetwork();
    const [fileName] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.NVP_LEDGERRA_REPORT_PDF_FILENAME, report.reportID));
    // The failure marker arrives in the same field as a real name, so a filled field alone doesn't
    // mean there is a file.
    const isReady = !!fileName && fileName !== PDF_FAILED;
    // Being offline matters only while there is no name. A name that has already arrived still
    // shows as ready or failed.
    const waiting = isOffline ? 'pdfOffline' : 'pdfWait';
    // The value is also the last part of a translation key. No name while online gives `pdfWait`,
    // the one state with a spinner; no name while offline gives `pdfOffline`; `PDF_FAILED` gives
    // `pdfFailed`.
    const state = fileName ? (isReady ? 'pdfReady' : 'pdfFailed') : waiting;
    const title = translate(isReady ? 'reportHeader.downloadAsPDF' : 'reportDetailsPage.generatingPDF');

    // One button serves every state: it downloads and closes once the file is ready, and before
    // that or after a failure it only closes. Closing sends nothing to the server, so an export
    // under way isn't called off.
    const press = () => {
        if (isReady) {
            // Not awaited, so the dialog closes at once and doesn't wait for the download. A
            // report without a name passes an empty string.
            void downloadReportPDF(fileName, report.reportName ?? '', translate);
        }
        onClose();
    };

    // The cross, the modal's own closing and the button all end in the same `onClose`. Visibility
    // belongs to the parent, which has to set `isVisible` to false in answer.
    return (
        <Modal isVisible={isVisible} type={isSmallScreenWidth ? BOTTOM_DOCKED : CONFIRM} accessibilityLabel={title} onClose={onClose}>
            <View style={[styles.p5, styles.gap3]}>
                <View style={[styles.flexRow, styles.alignItemsCenter]}>
                    <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadline, styles.flex1]}>
                        {title}
                    </Text>
                    <PressableWithFeedback role={CONST.ROLE.BUTTON} accessibilityLabel={translate('common.close')} onPress={onClose} style={styles.p1}>
                        <Icon src={LedgerraIcons.Close} fill={theme.icon} />
                    </PressableWithFeedback>
                </View>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                    <Text role="status" style={[styles.textSupporting, styles.flex1]}>
                        {translate(`reportHeader.${state}`)}
                    </Text>
                    {state === 'pdfWait' && <ActivityIndicator size="small" />}
                </View>
                <Button large success={isReady} text={translate(isReady ? 'common.download' : 'common.cancel')} onPress={press} style={styles.mt2} />
            </View>
        </Modal>
    );
}
