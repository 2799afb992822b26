import {useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {FaceRow} from '@/components/expenses/confirmation/ParticipantRows';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {addAttachmentWithComment, addComment, openNewReport} from '@/libs/actions/Report';
import {canUserPerformWriteAction, getAncestors, getCommentLength, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {FileObject, ShareTempFile, Timezone} from '@/types';
import {AttachmentPreview} from './AttachmentPreview';
import {findSizeError, getSharedFile, getSharedItem, isText, showErrorAlert} from './sharedItem';
import {getShareTarget, type ShareTarget} from './shareTarget';

function post({report, newPerson}: ShareTarget, message: string, file: FileObject | undefined, timezone: Timezone | undefined): void {
    const {reportID} = report;
    if (newPerson) {
        const {login, accountID} = newPerson;
        openNewReport(report, login ? {logins: [login]} : {accountIDs: [accountID]});
    }
    if (file) {
        addAttachmentWithComment(reportID, reportID, getAncestors(report), file, message, timezone);
    } else {
        addComment(reportID, reportID, getAncestors(report), message, timezone);
    }
    Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID), {forceReplace: true});
}

function ShareForm({item, target}: {item: ShareTempFile; target: ShareTarget}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {timezone} = useCurrentUserPersonalDetails();
    const file = useComputed(getSharedFile, []);
    const [message, setMessage] = useState(isText(item) ? item.content : '');
    const isTooLong = useComputed(() => getCommentLength(message) > CONST.MAX_COMMENT_LENGTH, [message]);
    // The button stays on the screen while the page leaves.
    const isUnderWay = useRef(false);

    const confirm = async () => {
        if (isUnderWay.current) {
            return;
        }
        isUnderWay.current = true;
        KeyboardUtils.dismiss();
        const fault = file && (await findSizeError(file.uri));
        if (fault) {
            showErrorAlert(translate(fault[0]), translate(fault[1]));
        } else {
            post(target, message, file, timezone);
        }
    };
    const showFile = () => {
        KeyboardUtils.dismiss();
        Navigation.navigate(ROUTES.SHARE_DETAILS_ATTACHMENT);
    };

    const {text, alternateText, icons} = target.option;
    return (
        <>
            <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.pb3}>
                <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt2]}>{translate('common.to')}</Text>
                <FaceRow text={text} alternateText={alternateText} icons={icons} />
                <View style={[styles.ph5, styles.mv3]}>
                    <TextInput
                        label={translate('share.messageInputLabel')}
                        accessibilityLabel={translate('share.messageInputLabel')}
                        value={message}
                        multiline
                        autoGrowHeight
                        maxAutoGrowHeight={200}
                        errorText={isTooLong ? translate('share.messageTooLong') : undefined}
                        onChangeText={setMessage}
                    />
                </View>
                {!isText(item) && <AttachmentPreview file={file} onPress={showFile} />}
            </ScrollView>
            <FixedFooter>
                <Button success large text={translate('common.send')} isDisabled={isTooLong || (isText(item) ? !message.trim() : !file)} onPress={confirm} />
            </FixedFooter>
        </>
    );
}

/** The last step on the way into a chat: who gets the item, and a message to go with it. */
export function ShareDetailsPage({route}: {route: ScreenRoute<typeof SCREENS.SHARE.SHARE_DETAILS>}) {
    const {translate} = useLocalize();
    const {reportOrAccountID} = route.params;
    const item = useComputed(getSharedItem, []);
    const target = useComputed(() => {
        const found = getShareTarget(reportOrAccountID);
        return found && canUserPerformWriteAction(found.report, isReportIDArchived(reportOrAccountID)) ? found : undefined;
    }, [reportOrAccountID]);
    return (
        <PanelPage
            testID="ShareDetailsPage"
            title={translate('share.shareToLedgerra')}
            isAllowed={!!item && !!target}
            onBackButtonPress={() => Navigation.goBack()}
        >
            {!!item && !!target && <ShareForm key={item.content} item={item} target={target} />}
        </PanelPage>
    );
}
