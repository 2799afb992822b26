import {use} from 'react';
import type {TextStyle} from 'react-native';
import {addTrailingForwardSlash} from '@/common/url';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {LinkPressContext} from './contexts';
import {isDeletedNode} from './HTMLNodeUtils';
import type {LinkPressHandler, TagNode} from './types';

const OUTSIDE_LINK = /^(?:https?:\/\/|mailto:|tel:|sms:)/i;
/** A path, or the app's own scheme. */
const PAGE_OF_APP = /^(?:(?:new-)?ledgerra:\/\/\/*|\/(?![/\\]))/i;
/** A page's own handler knows what it stands for. */
const WORD = /^[\w#-]*$/;

/** Where a link in HTML may lead: other people write them, and any other scheme could run code or reach into the device. */
export function getSafeLink(href = ''): string | undefined {
    const address = href.trim();
    if (OUTSIDE_LINK.test(address)) {
        return address;
    }
    return PAGE_OF_APP.test(address) ? addTrailingForwardSlash(getKnownEnvironmentURL()) + address.replace(PAGE_OF_APP, '') : undefined;
}

type Link = {href: string | undefined; onPress: ((event?: Parameters<LinkPressHandler>[0]) => void) | undefined; style: TextStyle};

/** What an `a` element does and how it looks. Nothing for one that may not be followed. */
export function useLink(node: TagNode, style: TextStyle): Link | undefined {
    const styles = useThemeStyles();
    const onLinkPress = use(LinkPressContext);
    const written = node.attributes.href ?? '';
    const href = getSafeLink(written);
    if (!href && !(onLinkPress && WORD.test(written))) {
        return undefined;
    }
    return {
        href,
        onPress: onLinkPress && ((event) => onLinkPress(event, written)),
        style: {...style, color: styles.link.color, textDecorationLine: isDeletedNode(node) ? 'underline line-through' : 'underline'},
    };
}
