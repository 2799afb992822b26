import {useEffect, useState} from 'react';
import {AccessibilityInfo, Platform, StyleSheet, View} from 'react-native';
import {getRowText} from '@/components/chat/rows/rowTexts';
import {Text} from '@/components/kit/basics/Text';
import {useComputed} from '@/hooks/store/useComputed';
import {untracked} from '@/korund';
import {isCreatedAction} from '@/libs/model/ReportActionsUtils';
import {getDisplayNameForParticipant} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getServerTime} from '@/libs/text/DateUtils';
import type {ReportAction} from '@/types';

const {unseen} = StyleSheet.create({unseen: {height: 1, opacity: 0, overflow: 'hidden', pointerEvents: 'none', position: 'absolute', width: 1}});

type MessageAnnouncerProps = {
    newestAction: ReportAction | undefined;
    /** The chat is in sight, and its rows reach to its end. */
    isInSight: boolean;
    /** The server's answer may still bring messages that are new to this device only. */
    isLoading: boolean;
};

/** Has a screen reader say each message of somebody else as it arrives. */
export function MessageAnnouncer({newestAction, isInSight, isLoading}: MessageAnnouncerProps) {
    const [openedAt] = useState(() => untracked(getServerTime));
    const isListening = isInSight && !isLoading;
    const [heard, setHeard] = useState<{until: string; isListening: boolean; action?: ReportAction}>({until: newestAction?.created ?? '', isListening});
    if (newestAction && newestAction.created > heard.until) {
        // What is written while the server is being asked comes together with its answer.
        const hasJustArrived = (isListening && heard.isListening) || (isInSight && newestAction.created > openedAt);
        setHeard({until: newestAction.created, isListening, action: hasJustArrived && !isCreatedAction(newestAction) ? newestAction : undefined});
    } else if (heard.isListening !== isListening) {
        setHeard({...heard, isListening});
    }

    const {action} = heard;
    const sentence = useComputed(() => {
        const accountID = action?.actorAccountID;
        return action && accountID !== getCurrentUserAccountID() ? `${getDisplayNameForParticipant({accountID})}: ${getRowText(action, undefined)}` : '';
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
