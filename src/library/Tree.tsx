import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface TreeNode<Node> {
  name: string;
  children?: readonly Node[];
}

export interface TreeProps<Node> {
  nodes: readonly Node[];
  /** Called for a node without nodes below it; the others open and close. */
  onPress: (node: Node) => void;
}

/** Nodes below each other, each opening to those that belong to it. */
export function Tree<Node extends TreeNode<Node>>({ nodes, onPress }: TreeProps<Node>) {
  return (
    <View>
      {nodes.map((node, index) => (
        <Branch key={index} node={node} onPress={onPress} />
      ))}
    </View>
  );
}

function Branch<Node extends TreeNode<Node>>({
  node,
  onPress,
}: {
  node: Node;
  onPress: (node: Node) => void;
}) {
  const [expanded, setExpanded] = useState(false);
  const { name, children = [] } = node;
  const isLeaf = children.length === 0;
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={isLeaf ? undefined : { expanded }}
        style={styles.node}
        onPress={() => (isLeaf ? onPress(node) : setExpanded(!expanded))}
      >
        <QZText style={styles.sign}>{isLeaf ? '·' : expanded ? '−' : '+'}</QZText>
        <QZText style={styles.name}>{name}</QZText>
      </TouchableOpacity>
      {expanded ? (
        <View style={styles.below}>
          <Tree nodes={children} onPress={onPress} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  node: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  sign: { width: 20, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER13, textAlign: 'center' },
  name: { flex: 1, fontSize: FontSize.CHARACTER14 },
  below: { paddingStart: 20 },
});
