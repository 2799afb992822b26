/*
 * Shows the parts around a chat's messages: its header, the loading skeletons, the loaders at the
 * ends of the list and the floating counter. The header examples use the sample reports shared
 * with the other chat families, and the handlers do nothing, so pressing back or the counter
 * leaves the gallery where it is.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {AvatarWithDisplayName, HeaderView, ReportHeaderSkeletonView} from '@/components/chat/header';
import {FloatingMessageCounter} from '@/components/chat/list/FloatingMessageCounter';
import {ListBoundaryLoader} from '@/components/chat/list/ListBoundaryLoader';
import {ReportActionsSkeletonView} from '@/components/chat/list/ReportActionsSkeletonView';
import {EXPENSE_REPORT, ROOM} from '../chatExamples';
import type {Family} from '../types';

const {HEADER, FOOTER} = CONST.LIST_COMPONENTS;
const stay = () => {};

/**
 * The counter is active in both cases, so it is the flag alone that tells new messages below from
 * a list merely scrolled far up. The View reserves a height of 48 for it.
 */
const pill = (hasNewMessages: boolean) => (
    <View style={{height: 48}}>
        <FloatingMessageCounter isActive hasNewMessages={hasNewMessages} onClick={stay} />
    </View>
);

export const chatScreen: Family = {
    name: 'ChatScreen',
    examples: [
        {name: 'Header', isWide: true, render: () => <HeaderView report={ROOM} parentReportAction={undefined} onBackButtonPress={stay} />},
        {name: 'Title of an expense report', isWide: true, render: () => <AvatarWithDisplayName report={EXPENSE_REPORT} shouldDisplayStatus />},
        {
            name: 'Loading',
            isWide: true,
            // The two skeletons are stacked as header and messages, with room for four content
            // items.
            render: () => (
                <>
                    <ReportHeaderSkeletonView onBackButtonPress={stay} />
                    <ReportActionsSkeletonView possibleVisibleContentItems={4} />
                </>
            ),
        },
        {name: 'Newer messages are loading', render: () => <ListBoundaryLoader type={HEADER} isLoadingNewerReportActions />},
        {name: 'A page has failed', render: () => <ListBoundaryLoader type={FOOTER} hasError />},
        {name: 'New messages lie below', render: () => pill(true)},
        {name: 'The end lies far below', render: () => pill(false)},
    ],
};
