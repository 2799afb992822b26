/*
 * Lays out the app's menu rows in the states they can be asked to show: settings, form values,
 * people and workspaces, a list built from data, and context menus. Nearly everything is fixed by
 * props, and presses lead to an empty handler. The one row with state of its own is the switch.
 * Groups of full-width rows sit in a wrapper with negative margins that cancels the padding of the
 * gallery's card.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Switch} from '@/components/kit/buttons/Switch';
import {ContextMenuItem} from '@/components/kit/menus/ContextMenuItem';
import {MenuItem, MenuItemList, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {LedgerraIcons} from '@/styles';
import type {Family} from '../types';

/**
 * Rows get a handler even though nothing should happen, so that they are shown as rows that can be
 * pressed.
 */
const doNothing = () => {};
/** Rows run from edge to edge, and the cards of the gallery have a padding. */
const edges = {marginHorizontal: -20, marginVertical: -12} as const;

/**
 * The row itself is not interactive, which leaves the switch as the one control in it. The switch
 * repeats the title as its accessibility label, because it needs a name of its own; the two
 * strings should change together.
 */
function LiveSwitchRow() {
    const [isOn, setIsOn] = useState(true);
    return (
        <MenuItem
            title="Mute all sounds"
            icon={LedgerraIcons.Eye}
            interactive={false}
            shouldShowRightComponent
            rightComponent={<Switch isOn={isOn} onToggle={setIsOn} accessibilityLabel="Mute all sounds" />}
        />
    );
}

/**
 * Four of the five groups use the wrapper `edges`; the context menus stand in a plain view and
 * keep the padding of the card.
 */
export const menuItems: Family = {
    name: 'MenuItems',
    examples: [
        {
            name: 'Settings: icon, arrow, badge, dots, spinner, disabled',
            // One feature is added per row, so a difference between two neighbours can be traced
            // to a single prop or two. 'Exporting' is both disabled and loading and has no arrow,
            // while 'Delete account' is disabled alone. Disabled rows still receive `onPress`,
            // which shows that the look comes from `disabled` and not from a lacking handler.
            render: () => (
                <View style={edges}>
                    <MenuItem title="Profile" icon={LedgerraIcons.FallbackAvatar} shouldShowRightIcon onPress={doNothing} />
                    <MenuItem title="Wallet" icon={LedgerraIcons.Copy} badgeText="$84.20" shouldShowRightIcon onPress={doNothing} />
                    <MenuItem title="Security" icon={LedgerraIcons.Shield} brickRoadIndicator="error" shouldShowRightIcon onPress={doNothing} />
                    <MenuItem title="Workspaces" icon={LedgerraIcons.Map} brickRoadIndicator="info" shouldShowRightIcon onPress={doNothing} />
                    <MenuItem title="Exporting" icon={LedgerraIcons.QrCode} shouldShowLoadingSpinnerIcon disabled onPress={doNothing} />
                    <MenuItem title="Delete account" icon={LedgerraIcons.Trashcan} disabled shouldShowRightIcon onPress={doNothing} />
                    <LiveSwitchRow />
                </View>
            ),
        },
        {
            name: 'Form rows: value, empty, required, error, hint, long, highlighted',
            // A row without a `title` stands for a field that has no value yet, as with 'Merchant'
            // and 'Tag'. The category has a value and an error together, so the message appears
            // beside a filled field. The long description is limited to two lines by
            // `numberOfLinesTitle`. For the account number, the text to copy is given separately
            // from the title: the row shows 'XXXX 4821', but `copyValue` is '00184821'. The last
            // two rows are not interactive and so take no `onPress`.
            render: () => (
                <View style={edges}>
                    <MenuItemWithTopDescription description="Amount" title="$42.00" shouldShowRightIcon onPress={doNothing} />
                    <MenuItemWithTopDescription description="Merchant" rightLabel="Required" shouldShowRightIcon onPress={doNothing} />
                    <MenuItemWithTopDescription
                        description="Category"
                        title="Meals and entertainment"
                        errorText="This category is no longer in the workspace."
                        brickRoadIndicator="error"
                        shouldShowRightIcon
                        onPress={doNothing}
                    />
                    <MenuItemWithTopDescription description="Tag" hintText="Tags are set by your workspace." shouldShowRightIcon onPress={doNothing} />
                    <MenuItemWithTopDescription
                        description="Description"
                        numberOfLinesTitle={2}
                        title="Dinner with the Lisbon team after the planning week, with two guests from the partner office who joined late"
                        shouldShowRightIcon
                        onPress={doNothing}
                    />
                    <MenuItemWithTopDescription description="Date" title="2026-12-24" interactive={false} />
                    <MenuItemWithTopDescription description="Account number" title="XXXX 4821" copyable copyValue="00184821" interactive={false} />
                </View>
            ),
        },
        {
            name: 'People and workspaces, with a helper text',
            // `iconType` tells a person from a workspace, and the workspace also passes an
            // `avatarID`. Being selected takes two props there: `isSelected` gives the state, and
            // `shouldShowSelectedItemCheck` asks for the check mark. The third row does without an
            // icon and puts a label and a helper text around its title.
            render: () => (
                <View style={edges}>
                    <MenuItem
                        title="Amara Osei"
                        description="amara@harbourlane.test"
                        icon={LedgerraIcons.FallbackAvatar}
                        iconType={CONST.ICON_TYPE_AVATAR}
                        shouldShowRightIcon
                        onPress={doNothing}
                    />
                    <MenuItem
                        title="Harbour Lane"
                        description="12 members"
                        icon={LedgerraIcons.FallbackWorkspaceAvatar}
                        iconType={CONST.ICON_TYPE_WORKSPACE}
                        avatarID="harbour"
                        isSelected
                        shouldShowSelectedItemCheck
                        onPress={doNothing}
                    />
                    <MenuItem
                        label="Default workspace"
                        title="Harbour Lane"
                        helperText="New expenses go here unless you choose another workspace."
                        shouldShowRightIcon
                        onPress={doNothing}
                    />
                </View>
            ),
        },
        {
            name: 'List: unsent, refused',
            // Here the rows are data, and the `key` in each object has to be unique within the
            // list. 'unsent' only forces the faded look, with no pending action behind it.
            // 'refused' carries a pending update, an error and a handler for dismissing it. Errors
            // are an object of messages under keys, so there can be several. The first entry has a
            // `link` besides its `onPress`.
            render: () => (
                <View style={edges}>
                    <MenuItemList
                        shouldUseSingleExecution
                        menuItems={[
                            {key: 'terms', title: 'Terms of service', icon: LedgerraIcons.Copy, link: 'https://harbourlane.test/terms', onPress: doNothing},
                            {key: 'unsent', title: 'Being saved', icon: LedgerraIcons.Pencil, shouldForceOpacity: true, onPress: doNothing},
                            {
                                key: 'refused',
                                title: 'Not saved',
                                icon: LedgerraIcons.Pencil,
                                pendingAction: 'update',
                                error: {one: 'The server could not be reached.'},
                                onPendingActionDismiss: doNothing,
                                onPress: doNothing,
                            },
                        ]}
                    />
                </View>
            ),
        },
        {
            name: 'Context menu: rows, and the compact menu',
            // The same component serves both menus, and `isMini` picks the compact form. The roles
            // differ to match: a `menu` of full rows, then a `toolbar` of small buttons in a line.
            // Only the copying entries have a success icon and text, since they are the ones with
            // a result to confirm. Compact entries still pass `text`, so what they do is known in
            // words as well.
            render: () => (
                <View>
                    <View role="menu">
                        <ContextMenuItem
                            icon={LedgerraIcons.Copy}
                            text="Copy to clipboard"
                            description="harbourlane.test"
                            successIcon={LedgerraIcons.Checkmark}
                            successText="Copied!"
                            onPress={doNothing}
                        />
                        <ContextMenuItem icon={LedgerraIcons.Pencil} text="Edit comment" isFocused={false} onPress={doNothing} />
                        <ContextMenuItem icon={LedgerraIcons.Trashcan} text="Delete comment" disabled shouldShowLoadingSpinnerIcon onPress={doNothing} />
                    </View>
                    <View role="toolbar" style={{flexDirection: 'row', gap: 4, marginTop: 12}}>
                        <ContextMenuItem
                            isMini
                            icon={LedgerraIcons.Copy}
                            text="Copy link"
                            successIcon={LedgerraIcons.Checkmark}
                            successText="Copied!"
                            onPress={doNothing}
                        />
                        <ContextMenuItem isMini icon={LedgerraIcons.Pin} text="Pin" onPress={doNothing} />
                        <ContextMenuItem isMini icon={LedgerraIcons.ThreeDots} text="Menu" onPress={doNothing} />
                    </View>
                </View>
            ),
        },
    ],
};
