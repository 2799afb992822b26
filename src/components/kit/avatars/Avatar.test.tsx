/*
 * Renders a workspace and a person with their default picture addresses and checks that both come
 * out as inline drawings.
 */
import {CONST} from '@/CONST';
import {DEFAULT_WORKSPACE_AVATAR_URL, FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils';
import {renderInApp} from '../../../../tests/setup/renderInApp';
import {Avatar} from './Avatar';

test("the addresses of default pictures are drawn, never fetched: a workspace's as its letter", async () => {
    await renderInApp(
        <>
            <Avatar source={DEFAULT_WORKSPACE_AVATAR_URL} type={CONST.ICON_TYPE_WORKSPACE} name="Studio" />
            <Avatar source={FALLBACK_AVATAR_URL} type={CONST.ICON_TYPE_AVATAR} name="Ben" />
        </>,
    );
    // The workspace shows the first letter of "Studio"; the person's drawing has no text, so "Ben"
    // leaves no letter.
    expect([...document.querySelectorAll('svg')].map((drawing) => drawing.textContent)).toEqual(['S', '']);
    expect(document.body.innerHTML).not.toContain('.png');
});
