import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {PRESET_AVATAR_CATALOG_ORDERED} from '@/styles';
import type {Family} from '../types';

const row = {flexDirection: 'row', gap: 12, alignItems: 'center', flexWrap: 'wrap'} as const;

export const avatars: Family = {
    name: 'Avatars',
    examples: [
        {
            name: 'Sizes',
            isWide: true,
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
            render: () => (
                <View style={row}>
                    {['Northwind', 'Blue Fern', 'Öresund Travel', '7 Bridges', 'Kestrel', 'Marigold', ''].map((name) => (
                        <Avatar key={name} type={CONST.ICON_TYPE_WORKSPACE} size={CONST.AVATAR_SIZE.MEDIUM} name={name} avatarID={name} />
                    ))}
                </View>
            ),
        },
        {name: 'No picture', render: () => <Avatar size={CONST.AVATAR_SIZE.MEDIUM} />},
        {name: 'A picture that fails', render: () => <Avatar size={CONST.AVATAR_SIZE.MEDIUM} source="/nowhere.png" />},
    ],
};
