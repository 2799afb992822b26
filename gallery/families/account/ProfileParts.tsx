/*
 * Shows pieces of the profile settings: a grid of letter pictures, the emoji button of a status
 * and the skeleton of the account switcher. Letters keeps the chosen picture in state, so a press
 * moves the selection; the others are drawn with fixed props.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {AvatarGrid} from '@/pages/settings/Avatar/AvatarGrid';
import {useLetterAvatars} from '@/pages/settings/Avatar/useLetterAvatars';
import {AccountSwitcherSkeletonView} from '@/pages/settings/InitialSettingsPage/AccountSwitcherSkeletonView';
import {EmojiPickerButtonDropdown} from '@/pages/settings/Status/EmojiPickerButtonDropdown';
import type {Family} from '../../types';

function Letters() {
    const letters = useLetterAvatars('Ada', 'medium');
    // Starts with the second picture chosen, so that the selection is not simply at the first
    // place. With fewer than two letters the ID is undefined and nothing is chosen.
    const [selectedID, setSelectedID] = useState(letters[1]?.id);
    return (
        <AvatarGrid
            title="Choose a letter"
            choices={letters.map(({id, drawing}, index) => ({id, drawing, label: `Letter ${index + 1}`}))}
            selectedID={selectedID}
            onSelect={setSelectedID}
        />
    );
}

/**
 * The skeleton is drawn with its animation off, so it stays the same at any moment.
 */
export const profileParts: Family = {
    name: 'ProfileParts',
    examples: [
        {name: 'Pictures to choose from, one of them chosen', render: () => <Letters />},
        {
            name: 'The emoji of a status: none yet, chosen',
            render: () => (
                <View>
                    <EmojiPickerButtonDropdown value="" />
                    <EmojiPickerButtonDropdown value="🌴" />
                </View>
            ),
        },
        {name: 'Whose settings these are, while nobody knows yet', render: () => <AccountSwitcherSkeletonView shouldAnimate={false} />},
    ],
};
