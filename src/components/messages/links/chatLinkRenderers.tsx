/*
 * Draws two tags as links that lead into chats. Both share `ChatLink` for the look and differ only
 * in what a press does.
 */
import {NodeChildren, type RendererProps} from '@/components/kit/basics/RenderHTML';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {navigateToDovettaChat, openReportFromMessage} from '@/libs/actions/Report';

/** The link has the size of the text around it, in an error too. */
function ChatLink({node, style, onPress}: RendererProps & {onPress: () => void}) {
    const styles = useThemeStyles();
    // The children get the coloured style too, so that text drawn from the nodes below matches the
    // link.
    const linkStyle = {...style, color: styles.link.color};
    return (
        <TextLink style={linkStyle} onPress={onPress}>
            <NodeChildren node={node} style={linkStyle} />
        </TextLink>
    );
}

export function DovettaLinkRenderer(props: RendererProps) {
    // The arrow function keeps anything handed to `onPress` from reaching `navigateToDovettaChat`
    // as an argument.
    return <ChatLink {...props} onPress={() => navigateToDovettaChat()} />;
}

export function AccountManagerLinkRenderer(props: RendererProps) {
    // While no ID is stored the link is still drawn, but a press does nothing.
    const [reportID] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT_MANAGER_REPORT_ID);
    return <ChatLink {...props} onPress={() => reportID && openReportFromMessage(reportID)} />;
}
