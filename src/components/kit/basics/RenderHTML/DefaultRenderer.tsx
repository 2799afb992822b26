import {type ReactNode, use} from 'react';
import {type TextStyle, View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {HTMLRenderersContext} from './contexts';
import {getNodeStyle} from './getNodeStyle';
import {isTag} from './parseHTML';
import {splitIntoParts} from './splitIntoParts';
import type {HTMLNode, RendererProps, TagNode} from './types';
import {useLink} from './useLink';

type DefaultRendererProps = RendererProps & {
    /** For each text between two blocks. */
    numberOfLines?: number;
};

function Element({node, inherited}: {node: TagNode; inherited: TextStyle}) {
    const styles = useThemeStyles();
    const Renderer = use(HTMLRenderersContext)[node.tagName] ?? (node.tagName === 'a' ? PlainLink : DefaultRenderer);
    return <Renderer node={node} style={getNodeStyle(node, inherited, styles)} />;
}

function drawLines(nodes: readonly HTMLNode[], style: TextStyle): ReactNode[] {
    return nodes.map((node, index) => {
        if (typeof node === 'string') {
            return node;
        }
        // biome-ignore lint/suspicious/noArrayIndexKey: a node is known by its place
        return node.tagName === 'br' ? '\n' : <Element key={index} node={node} inherited={style} />;
    });
}

/** What a node holds. That of a block belongs into a view, all else into a text. */
export function NodeChildren({node, style, numberOfLines}: DefaultRendererProps): ReactNode {
    if (!node.isBlock) {
        return drawLines(node.children, style);
    }
    return splitIntoParts(node).map((part, index) =>
        Array.isArray(part) ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: a part is known by its place
            <Text key={index} style={style} numberOfLines={numberOfLines}>
                {drawLines(part, style)}
            </Text>
        ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: a part is known by its place
            <Element key={index} node={part} inherited={style} />
        ),
    );
}

function PlainLink({node, style}: RendererProps) {
    const link = useLink(node, style);
    if (!link || node.isBlock) {
        return <DefaultRenderer node={node} style={style} />;
    }
    return (
        <TextLink {...link}>
            <NodeChildren node={node} style={link.style} />
        </TextLink>
    );
}

function getMarker(item: TagNode): string {
    const list = item.parent;
    return list?.tagName === 'ol' ? `${list.children.filter((child) => isTag(child, 'li')).indexOf(item) + 1}.` : '\u2022';
}

/** Draws a node as the engine does when its tag has no renderer. */
export function DefaultRenderer({node, style, numberOfLines}: DefaultRendererProps) {
    const styles = useThemeStyles();
    const children = <NodeChildren node={node} style={style} numberOfLines={numberOfLines} />;
    if (!node.isBlock) {
        return <Text style={style}>{children}</Text>;
    }
    const boxStyle = styles.webViewStyles.boxStyles[node.tagName];
    if (node.tagName !== 'li') {
        return <View style={boxStyle}>{children}</View>;
    }
    return (
        <View style={boxStyle}>
            <Text style={[style, styles.webViewStyles.listMarker]}>{getMarker(node)}</Text>
            <View style={styles.flex1}>{children}</View>
        </View>
    );
}
