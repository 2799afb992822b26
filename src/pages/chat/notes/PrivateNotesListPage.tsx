import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Text} from '@/components/kit/basics/Text';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {AttachmentContext} from '@/hooks/chat/AttachmentContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {goBackToDetailsPage} from '@/libs/actions/Report';
import {Navigation} from '@/libs/Navigation';
import {Parser} from '@/libs/text/Parser';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import {type PrivateNotesPageProps, withReportAndPrivateNotesOrNotFound} from './withReportAndPrivateNotesOrNotFound';

function PrivateNotesList({report, accountID, route}: PrivateNotesPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportID} = report;
    const {backTo} = route.params;
    const {note = '', pendingAction, errors} = report.privateNotes?.[accountID] ?? {};
    const text = useComputed(() => Parser.htmlToText(note), [note]);
    return (
        <PanelPage
            testID="PrivateNotesListPage"
            title={translate('privateNotes.title')}
            onBackButtonPress={() => goBackToDetailsPage(report, backTo, true)}
            onCloseButtonPress={() => Navigation.dismissModal()}
        >
            <ScrollView>
                <Text style={[styles.textSupporting, styles.ph5, styles.mb4]}>{translate('privateNotes.explanation')}</Text>
                <AttachmentContext value={{reportID, accountID, type: CONST.ATTACHMENT_TYPE.NOTE}}>
                    <SettingRow
                        description={translate('privateNotes.myNote')}
                        title={text}
                        numberOfLinesTitle={0}
                        pendingAction={pendingAction}
                        brickRoadIndicator={isEmptyObject(errors) ? undefined : CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR}
                        route={ROUTES.PRIVATE_NOTES_EDIT.getRoute(reportID, accountID, backTo)}
                    />
                </AttachmentContext>
            </ScrollView>
        </PanelPage>
    );
}

export const PrivateNotesListPage = withReportAndPrivateNotesOrNotFound('privateNotes.title')(PrivateNotesList);
