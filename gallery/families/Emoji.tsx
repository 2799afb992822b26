/*
 * Shows the emoji menu by itself and the whole picker opened from a button. The button goes
 * through EmojiPickerAction, passing its anchor and a callback, and the picks collect in local
 * state.
 */
import {useRef, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {EmojiPicker, EmojiPickerMenu} from '@/components/emoji/EmojiPicker';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {EmojiPickerAction} from '@/libs/ui/EmojiPickerAction';
import type {Family} from '../types';

const BELOW = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP, shiftVertical: 8};

function PickerButton() {
    const anchor = useRef<ViewInstance>(null);
    const [chosen, setChosen] = useState<string[]>([]);
    // The last pick is passed as the active emoji; before the first pick, at(-1) on the empty
    // array gives undefined. The ref sits on the View around the button, so that View is the
    // anchor.
    const open = () =>
        EmojiPickerAction.showEmojiPicker({
            emojiPopoverAnchor: anchor,
            anchorOrigin: BELOW,
            activeEmoji: chosen.at(-1),
            onEmojiSelected: (code) => setChosen([...chosen, code]),
        });
    return (
        <View style={{flexDirection: 'row', alignItems: 'center', gap: 16}}>
            <View ref={anchor}>
                <Button text="Choose an emoji" onPress={open} />
            </View>
            <Text testID="Chosen" fontSize={24}>
                {chosen.join('')}
            </Text>
            <EmojiPicker />
        </View>
    );
}

/**
 * The negative margin lets the menu reach past the example's padding, and the hidden overflow
 * clips it to the rounded corners.
 */
export const emoji: Family = {
    name: 'Emoji',
    examples: [
        {
            name: 'What the picker holds',
            render: () => (
                <View style={{margin: -20, alignItems: 'center', borderRadius: 16, overflow: 'hidden'}}>
                    <EmojiPickerMenu activeEmoji="😉" onEmojiSelected={() => {}} />
                </View>
            ),
        },
        {name: 'Picker at its button', render: () => <PickerButton />},
    ],
};
