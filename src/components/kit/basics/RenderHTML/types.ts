import type {ComponentType, KeyboardEvent} from 'react';
import type {GestureResponderEvent, TextStyle} from 'react-native';

export type TagNode = {
    tagName: string;
    /** The names are in lower case. */
    attributes: Readonly<Record<string, string | undefined>>;
    children: HTMLNode[];
    parent: TagNode | undefined;
    /** The tag is drawn as a view and never stands inside a text. Otherwise it is part of a line, and so is all that it holds. */
    isBlock: boolean;
};

export type HTMLNode = TagNode | string;

export type RendererProps = {
    node: TagNode;
    /** The look of text at this place: that of the tag over what it inherits. */
    style: TextStyle;
};

export type RendererMap = Readonly<Record<string, ComponentType<RendererProps> | undefined>>;

export type LinkPressHandler = (event: GestureResponderEvent | KeyboardEvent | undefined, href: string) => void;
