/*
 * Shows the larger blocks of a page with fixed texts: sections, a feature list, empty states, a
 * confirmation, a banner and a drop area. Blocks that need a hook, for styles, pictures or state,
 * are components of their own, while the others are written inline in the family at the end. State
 * lives in two places, the first toggle of Settings and the file name in DropZone, and neither
 * shares it. Most other handlers are one function that does nothing.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {PlaidCardFeedIcon} from '@/components/cards/PlaidCardFeedIcon';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {DragAndDropConsumer, DragAndDropProvider} from '@/components/kit/files/DragAndDrop';
import {CopyableTextField} from '@/components/kit/inputs/CopyableTextField';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {EmptyStateComponent} from '@/components/kit/layout/EmptyStateComponent';
import {FeatureList} from '@/components/kit/layout/FeatureList';
import {Section} from '@/components/kit/layout/Section';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {UserDetailsTooltip} from '@/components/kit/overlays/Tooltip';
import {Banner} from '@/components/kit/status/Banner';
import {TableListItemSkeleton} from '@/components/kit/status/Skeletons';
import {WorkspaceEmptyStateSection} from '@/components/workspace/WorkspaceEmptyStateSection';
import {PersonalDetailsProvider} from '@/hooks/account/usePersonalDetails';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {colors, LedgerraIcons, LottieAnimations} from '@/styles';
import type {Family} from '../types';

/**
 * as const keeps the literal names instead of widening them to string. Advice, Features and
 * EmptyList pass this same list and each takes out just the pictures it draws, so a name used
 * there must be listed here.
 */
const PICTURES = ['ShieldYellow', 'PendingTravel', 'Tag', 'PerDiem', 'FolderOpen'] as const;
const nothing = () => {};

/**
 * The first row is driven by state: onToggle is setIsActive itself, so the value the row reports
 * becomes the next isActive. The second has isActive fixed at false and handlers that do nothing,
 * so neither a press nor closing the error changes its props.
 */
function Settings() {
    const styles = useThemeStyles();
    const [isActive, setIsActive] = useState(true);
    return (
        <Section title="Approvals" subtitle="Who looks at a report before it is paid." subtitleMuted illustration={LottieAnimations.Safe}>
            <ToggleSettingOptionRow title="Approve automatically" subtitle="For reports without mistakes." isActive={isActive} onToggle={setIsActive}>
                <MenuItemWithTopDescription
                    description="Up to"
                    title="$100.00"
                    shouldShowRightIcon
                    onPress={nothing}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
            </ToggleSettingOptionRow>
            <ToggleSettingOptionRow
                title="Prevent self-approval"
                isActive={false}
                onToggle={nothing}
                errors={{1: 'This could not be saved.'}}
                onCloseError={nothing}
            />
        </Section>
    );
}

function Advice() {
    const {ShieldYellow} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <Section
            title="Keep your money safe"
            icon={ShieldYellow}
            menuItems={[{title: 'Secure your account', icon: LedgerraIcons.Shield, shouldShowRightIcon: true, onPress: nothing}]}
        >
            <Text>A second step keeps others out, even if they can read your mail.</Text>
        </Section>
    );
}

/**
 * The menu items take translation keys, such as 'common.tag', while the title, subtitle and button
 * take finished text.
 */
function Features() {
    const {PendingTravel, Tag, PerDiem} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <FeatureList
            title="Travel"
            subtitle="Book a trip, and its expenses file themselves."
            illustration={PendingTravel}
            illustrationBackgroundColor={colors.blue700}
            menuItems={[
                {icon: Tag, translationKey: 'common.tag'},
                {icon: PerDiem, translationKey: 'common.date'},
            ]}
            ctaText="Get started"
            onCtaPress={nothing}
        />
    );
}

function EmptyList() {
    const {FolderOpen} = useMemoizedLazyIllustrations(PICTURES);
    return <WorkspaceEmptyStateSection icon={FolderOpen} title="No dimensions yet" subtitle="Add one to code expenses by it." />;
}

function DropZone() {
    const styles = useThemeStyles();
    const [fileName, setFileName] = useState('Drag a file here');
    // Shared by the box and the overlay, so both centre their text and have the same border.
    const box = [styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.border];
    // Only the first file counts: dropping a.pdf and b.pdf together shows a.pdf. A drop without
    // files, such as dragged text, falls through the optional chain to an empty name instead of
    // throwing. The outer View has a fixed height because the flexible box inside has none of its
    // own.
    return (
        <View style={{height: 100}}>
            <DragAndDropProvider>
                <View style={box}>
                    <Text>{fileName}</Text>
                </View>
                <DragAndDropConsumer onDrop={({dataTransfer}) => setFileName(dataTransfer?.files[0]?.name ?? '')}>
                    <View style={[box, styles.fileDropOverlay]}>
                        <Text>Let it go</Text>
                    </View>
                </DragAndDropConsumer>
            </DragAndDropProvider>
        </View>
    );
}

/**
 * Where render is a component itself, such as Settings, its hooks run in whatever calls render. It
 * must therefore be mounted as a component, or be called from one in the same order each time.
 */
export const sections: Family = {
    name: 'Sections',
    examples: [
        {name: 'Settings', render: Settings},
        {name: 'A feature to begin with', render: Features},
        {name: 'Advice', render: Advice},
        {
            name: 'Before the first entry',
            isWide: true,
            // SkeletonComponent takes the component and not an element, so it is passed without
            // angle brackets.
            render: () => (
                <EmptyStateComponent
                    headerMedia={LottieAnimations.WorkspacePlanet}
                    SkeletonComponent={TableListItemSkeleton}
                    title="You have no workspaces"
                    subtitle="Track receipts, pay people back and manage travel."
                    buttons={[{success: true, buttonText: 'New workspace', buttonAction: nothing}]}
                />
            ),
        },
        {name: 'An empty list in a page', render: EmptyList},
        {name: 'Done', render: () => <ConfirmationPage heading="Your card is on its way" shouldShowButton buttonText="Got it" onButtonPress={nothing} />},
        {name: 'Banner', render: () => <Banner shouldShowIcon shouldRenderHTML text={'You can’t write here. <a href="https://example.com">Learn why</a>.'} />},
        {name: 'To be pasted elsewhere', render: () => <CopyableTextField value="ledgerra-verification=4f1c9a77b2e04d5c8a31f0e6d9b7c215" />},
        {name: 'Files', render: DropZone},
        {
            name: 'Who is this, and a bank without its sign',
            // The provider wraps only the tooltip and its avatar; the bank icon stands outside it.
            // The tooltip gets fallback details and no account id, so the name and login it is
            // given are the ones written here.
            render: () => (
                <View style={{flexDirection: 'row', alignItems: 'center', gap: 16}}>
                    <PersonalDetailsProvider>
                        <UserDetailsTooltip fallbackUserDetails={{displayName: 'Amara Osei', login: 'amara@example.com'}}>
                            <Avatar testID="Person" />
                        </UserDetailsTooltip>
                    </PersonalDetailsProvider>
                    <PlaidCardFeedIcon plaidUrl="" />
                </View>
            ),
        },
    ],
};
