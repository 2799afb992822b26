import {useEffect, useState} from 'react';
import {AccessibilityInfo, Platform, StyleSheet, View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useComputed} from '@/hooks/store/useComputed';
import {isCreatedAction} from '@/libs/model/ReportActionsUtils';
import {describeReportAction, getDisplayNameForParticipant} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {ReportAction} from '@/types';

const {unseen} = StyleSheet.create({unseen: {height: 1, opacity: 0, overflow: 'hidden', pointerEvents: 'none', position: 'absolute', width: 1}});

type MessageAnnouncerProps = {
    newestAction: ReportAction | undefined;
    /** The chat is in sight and its newest messages are loaded. What becomes the newest otherwise has not just arrived. */
    isListening: boolean;
};

/** Has a screen reader say each message of somebody else as it arrives. */
export function MessageAnnouncer({newestAction, isListening}: MessageAnnouncerProps) {
    const [heard, setHeard] = useState<{until: string; isListening: boolean; action?: ReportAction}>({until: newestAction?.created ?? '', isListening});
    if (newestAction && newestAction.created > heard.until) {
        setHeard({
            until: newestAction.created,
            isListening,
            action: isListening && heard.isListening && !isCreatedAction(newestAction) ? newestAction : undefined,
        });
    } else if (heard.isListening !== isListening) {
        setHeard({...heard, isListening});
    }

    const {action} = heard;
    const sentence = useComputed(() => {
        const accountID = action?.actorAccountID;
        return action && accountID !== getCurrentUserAccountID() ? `${getDisplayNameForParticipant({accountID})}: ${describeReportAction(action).text}` : '';
    }, [action]);

    useEffect(() => {
        // It has no live regions.
        if (sentence && Platform.OS === 'ios') {
            AccessibilityInfo.announceForAccessibility(sentence);
        }
    }, [sentence]);

    return (
        <View aria-live="polite" style={unseen} testID="MessageAnnouncer">
            <Text key={action?.reportActionID}>{sentence}</Text>
        </View>
    );
}
