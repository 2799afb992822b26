import {StyleVariables} from '@/styles';
import type {HTMLNode, TagNode} from './types';

/** The nearest element of one of these tags around a node. */
export function findAncestor(node: TagNode, ...tagNames: string[]): TagNode | undefined {
    let ancestor = node.parent;
    while (ancestor && !tagNames.includes(ancestor.tagName)) {
        ancestor = ancestor.parent;
    }
    return ancestor;
}

export const getNodeText = (node: HTMLNode): string => (typeof node === 'string' ? node : node.children.map(getNodeText).join(''));

/** A flag counts by being there, whatever its value. */
export const hasFlag = (node: TagNode | undefined, name: string): boolean => node?.attributes[name] !== undefined;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isChildOfRBR = (node: TagNode): boolean => !!findAncestor(node, 'rbr');
export const isChildOfTaskTitle = (node: TagNode): boolean => !!findAncestor(node, 'task-title');
export const isChildOfH1 = (node: TagNode): boolean => !!findAncestor(node, 'h1');
export const isDeletedNode = (node: TagNode): boolean => !!findAncestor(node, 'del');

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const getFontSizeOfRBRChild = (node: TagNode): number =>
    hasFlag(findAncestor(node, 'rbr'), 'issmall') ? StyleVariables.fontSizeSmall : StyleVariables.fontSizeLabel;
