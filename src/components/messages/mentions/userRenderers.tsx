/*
 * Draws the elements that name people: mentions of everybody present, of an account, of a short
 * login, and bold names. The lookups run through useComputed, so a changed name in the store
 * reaches the drawn text. A short mention is first judged and then handed to one of the other two
 * mention renderers or left as plain text.
 */
import {findAncestor, getNodeText, NodeChildren, type RendererProps} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {UserDetailsTooltip} from '@/components/kit/overlays/Tooltip';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {isOptimisticPersonalDetail} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {getUserMentionDetails, whoIsMentionedInShort} from './getUserMentionDetails';
import {Mention} from './Mention';

/**
 * Without onPress the shared Mention draws plain text, so this one is highlighted but leads
 * nowhere.
 */
export function MentionHereRenderer({node, style}: RendererProps) {
    return (
        <Mention isHighlighted style={style}>
            {getNodeText(node)}
        </Mention>
    );
}

export function MentionUserRenderer({node, style}: RendererProps) {
    const showMenu = useMessageMenu();
    const mention = useComputed(() => getUserMentionDetails(node.attributes.accountid, getNodeText(node)), [node]);
    // There are no details when the element has neither a usable ID nor a name.
    if (!mention) {
        return null;
    }
    const {accountID, displayName, login, isCurrentUser} = mention;
    const text = `@${displayName}`;
    // The route that is open now is asked for at the press, not while drawing, as it may have
    // changed by then. The address given to Mention as its route leaves it out.
    const openProfile = () => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getReportRHPActiveRoute(), login));
    return (
        <UserDetailsTooltip accountID={accountID} fallbackUserDetails={{displayName}}>
            <Mention
                isHighlighted={isCurrentUser}
                style={style}
                route={ROUTES.PROFILE.getRoute(accountID, undefined, login)}
                onPress={findAncestor(node, 'a') ? undefined : openProfile}
                onLongPress={showMenu}
            >
                {text}
            </Mention>
        </UserDetailsTooltip>
    );
}

/** "@" and a word is a mention only where that word is somebody. */
export function ShortMentionRenderer({node, style}: RendererProps) {
    const text = getNodeText(node);
    const mentioned = useComputed(() => whoIsMentionedInShort(text), [text]);
    if (mentioned === 'currentUser') {
        return <MentionHereRenderer node={node} style={style} />;
    }
    return mentioned ? <MentionUserRenderer node={node} style={style} /> : <Text style={style}>{text}</Text>;
}

/** A name in bold that leads to the profile. */
export function UserDetailsRenderer({node, style}: RendererProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // A missing or unreadable ID gives NaN, which is as falsy as 0. Both end in the bare content,
    // without tooltip or link.
    const accountID = Number.parseInt(node.attributes.accountid ?? '', 10);
    // An account that exists only optimistically keeps its tooltip but gets no link to a profile.
    const hasProfile = useComputed(() => !!accountID && !isOptimisticPersonalDetail(accountID), [accountID]);
    if (!accountID) {
        return <NodeChildren node={node} style={style} />;
    }
    // The order matters: the inherited style may replace the colour and the missing underline, but
    // not the bold font, which is spread last.
    const nameStyle = {color: theme.text, textDecorationLine: 'none', ...style, ...styles.textStrong} as const;
    const name = <NodeChildren node={node} style={nameStyle} />;
    return (
        <UserDetailsTooltip accountID={accountID}>
            {hasProfile ? (
                <TextLink style={nameStyle} onPress={() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()))}>
                    {name}
                </TextLink>
            ) : (
                <Text style={nameStyle}>{name}</Text>
            )}
        </UserDetailsTooltip>
    );
}
