/*
 * Shows avatars in their sizes, the preset catalog, workspace avatars, groups and the cases
 * without a usable picture. The people in the groups are cut from the preset catalog, so the
 * examples follow that catalog when it changes.
 */
import {Fragment} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {AvatarGroup} from '@/components/kit/avatars/ReportActionAvatars';
import {PRESET_AVATAR_CATALOG_ORDERED} from '@/styles';
import type {Family} from '../types';

/**
 * Without as const, the strings would widen to string and no longer fit the style types of View.
 */
const row = {flexDirection: 'row', gap: 12, alignItems: 'center', flexWrap: 'wrap'} as const;

const {SMALL, DEFAULT, X_LARGE} = CONST.AVATAR_SIZE;
/**
 * Seven people are enough to show a group with more icons than a pair. The catalog's local picture
 * is renamed to source, the field that the group's icons carry here.
 */
const PEOPLE = PRESET_AVATAR_CATALOG_ORDERED.slice(0, 7).map(({id, local}) => ({id, source: local, type: CONST.ICON_TYPE_AVATAR}));
const WORKSPACE = {id: 'studio', name: 'Studio', source: '', type: CONST.ICON_TYPE_WORKSPACE};

export const avatars: Family = {
    name: 'Avatars',
    examples: [
        {
            name: 'Sizes',
            isWide: true,
            // The index pairs each size with a different preset: the first size gets the first
            // picture, and so on. Should there be more sizes than presets, the optional chaining
            // passes undefined as the source instead of throwing.
            render: () => (
                <View style={row}>
                    {Object.entries(CONST.AVATAR_SIZE).map(([name, size], index) => (
                        <Avatar key={name} size={size} source={PRESET_AVATAR_CATALOG_ORDERED[index]?.local} />
                    ))}
                </View>
            ),
        },
        {
            name: 'To choose from',
            isWide: true,
            render: () => (
                <View style={row}>
                    {PRESET_AVATAR_CATALOG_ORDERED.map(({id, local}) => (
                        <Avatar key={id} size={CONST.AVATAR_SIZE.MEDIUM} source={local} />
                    ))}
                </View>
            ),
        },
        {
            name: 'Workspaces',
            isWide: true,
            // The name doubles as key and avatarID, so the names in this list must stay distinct.
            // They vary on purpose: one word, two words, a letter outside ASCII and a leading
            // digit.
            render: () => (
                <View style={row}>
                    {['Northwind', 'Blue Fern', 'Öresund Travel', '7 Bridges', 'Kestrel', 'Marigold', ''].map((name) => (
                        <Avatar key={name} type={CONST.ICON_TYPE_WORKSPACE} size={CONST.AVATAR_SIZE.MEDIUM} name={name} avatarID={name} />
                    ))}
                </View>
            ),
        },
        {
            name: 'Several together',
            isWide: true,
            // For each of three sizes there is a person with a workspace, a pair of people, and
            // all seven. The two horizontal groups follow outside the loop, the last without a
            // size so that the component's default shows. The later gap of 24 overrides the 12
            // from row, which keeps neighbouring groups apart.
            render: () => (
                <View style={[row, {gap: 24}]}>
                    {[SMALL, DEFAULT, X_LARGE].map((size) => (
                        <Fragment key={size}>
                            <AvatarGroup size={size} icons={[...PEOPLE.slice(0, 1), WORKSPACE]} />
                            <AvatarGroup size={size} icons={PEOPLE.slice(0, 2)} />
                            <AvatarGroup size={size} icons={PEOPLE} />
                        </Fragment>
                    ))}
                    <AvatarGroup size={SMALL} icons={PEOPLE.slice(0, 3)} horizontalStacking />
                    <AvatarGroup icons={PEOPLE} horizontalStacking />
                </View>
            ),
        },
        {name: 'No picture', render: () => <Avatar size={CONST.AVATAR_SIZE.MEDIUM} />},
        {name: 'A picture that fails', render: () => <Avatar size={CONST.AVATAR_SIZE.MEDIUM} source="/nowhere.png" />},
    ],
};
