/*
 * Checks that an opening asked for before the picker is mounted is kept and carried out at mount.
 */
import {screen} from '@testing-library/react';
import {EmojiPickerAction} from '@/libs/ui/EmojiPickerAction';
import {signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {EmojiPicker} from '.';

test('whoever presses the emoji button before the picker is there, also twice, gets it once it has come', async () => {
    await startTestApp();
    await signInWith({});
    // Nothing is mounted yet, so neither call can reach a picker directly.
    EmojiPickerAction.showEmojiPicker({id: 'composer'});
    EmojiPickerAction.showEmojiPicker({id: 'composer'});
    await renderInApp(<EmojiPicker />);
    expect(await screen.findByRole('dialog', {name: 'Emoji'})).toBeTruthy();
    // The ID is set only when the picker really opens.
    expect(EmojiPickerAction.isActive('composer')).toBe(true);
});
