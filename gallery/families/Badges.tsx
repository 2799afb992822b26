/*
 * Shows small status elements: badges, spinners, a line of notice and a loading skeleton. Most are
 * given fixed props, but the badges for report states are read from the theme, so they follow its
 * colours and its list of states.
 */
import {View} from 'react-native';
import {Badge} from '@/components/kit/basics/Badge';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {InlineSystemMessage} from '@/components/kit/status/InlineSystemMessage';
import {SkeletonViewLines} from '@/components/kit/status/SkeletonViewLines';
import {useTheme} from '@/hooks/look/useTheme';
import {LedgerraIcons} from '@/styles';
import type {Family} from '../types';

/**
 * The as const keeps literal types such as 'row', which the style type asks for.
 */
const row = {flexDirection: 'row', gap: 12, alignItems: 'center', flexWrap: 'wrap'} as const;

/**
 * This is a component of its own because useTheme is a hook and must run while a component
 * renders, not when the family is built. The keys of reportStatusBadge serve as labels with the
 * first letter raised, so a key "paid" would read "Paid"; a state added to the theme appears here
 * by itself.
 */
function ReportStates() {
    const {reportStatusBadge} = useTheme();
    return (
        <View style={row}>
            {Object.entries(reportStatusBadge).map(([name, {backgroundColor, textColor}]) => (
                <Badge key={name} text={name[0]?.toUpperCase() + name.slice(1)} badgeStyles={{backgroundColor}} textStyles={{color: textColor}} />
            ))}
        </View>
    );
}

export const badges: Family = {
    name: 'Badges',
    examples: [
        {
            name: 'Badge',
            isWide: true,
            render: () => (
                <View style={row}>
                    <Badge text="Admin" />
                    <Badge text="Linked" success />
                    <Badge text="Overdue" error />
                    <Badge text="Day 2" icon={LedgerraIcons.Map} />
                    <Badge text="Press me" pressable success />
                </View>
            ),
        },
        {name: 'States of a report', isWide: true, render: () => <ReportStates />},
        {
            name: 'Spinner',
            render: () => (
                <View style={row}>
                    <ActivityIndicator size="small" />
                    <ActivityIndicator size="large" />
                </View>
            ),
        },
        {name: 'Notice in a line', render: () => <InlineSystemMessage message="This report is waiting for your bank." />},
        {name: 'Loading message', isWide: true, render: () => <SkeletonViewLines numberOfRows={3} shouldAnimate />},
    ],
};
