/*
 * Shows the page header with its variants of title, subtitle, menu and buttons. Most examples are
 * plain props turned into a render function by one helper; the central page needs a hook for its
 * illustration and so has a component.
 */
import {HeaderWithBackButton, type HeaderWithBackButtonProps} from '@/components/kit/layout/HeaderWithBackButton';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {LedgerraIcons} from '@/styles';
import type {Family} from '../types';

const nothing = () => {};
const ACTIONS = [{text: 'Delete', icon: LedgerraIcons.Close, onSelected: nothing}];

/**
 * Returns a function, so the element is created when the gallery calls render and not when the
 * module loads. The empty back handler comes before the spread, so an example can replace it.
 */
const header = (props: HeaderWithBackButtonProps) => () => <HeaderWithBackButton onBackButtonPress={nothing} {...props} />;

/**
 * The illustration is loaded lazily through a hook, which can't be called in the props of a
 * module-level constant.
 */
function CentralHeader() {
    const {FolderOpen} = useMemoizedLazyIllustrations(['FolderOpen']);
    return <HeaderWithBackButton title="Workspaces" icon={FolderOpen} shouldUseHeadlineHeader shouldShowBackButton={false} />;
}

export const headers: Family = {
    name: 'Headers',
    examples: [
        {name: 'Page', render: header({title: 'Display name'})},
        {name: 'Subtitle', render: header({title: 'Description', subtitle: 'Taxi to the airport'})},
        {name: 'Menu', render: header({title: 'Tag', threeDotsMenuItems: ACTIONS, shouldShowThreeDotsButton: true})},
        {name: 'Close', render: header({title: 'Private notes', onCloseButtonPress: nothing})},
        {name: 'Beside a sidebar', render: header({title: 'Preferences', shouldShowBackButton: false})},
        {name: 'Central page', render: CentralHeader},
        {
            name: 'Long title',
            render: header({
                title: 'Reimbursements for the spring meeting in Lisbon and the days after it',
                shouldShowThreeDotsButton: true,
                threeDotsMenuItems: ACTIONS,
            }),
        },
    ],
};
