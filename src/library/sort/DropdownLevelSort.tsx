import type { TreeNode } from '../Tree';
import { Dropdown, type Choice } from './Dropdown';

export interface DropdownLevelSortProps<Node> {
  title: string;
  options: readonly Node[];
  selected?: Node;
  onSelect: (option: Node) => void;
}

/** One order out of several that stand in groups. */
export function DropdownLevelSort<Node extends TreeNode<Node>>({
  title,
  options,
  selected,
  onSelect,
}: DropdownLevelSortProps<Node>) {
  const choices = levelled(options);
  return (
    <Dropdown
      title={title}
      choices={choices}
      selected={choices.findIndex(({ node }) => node === selected)}
      onSelect={(index) => {
        const choice = choices[index];
        if (choice) onSelect(choice.node);
      }}
    />
  );
}

function levelled<Node extends TreeNode<Node>>(
  nodes: readonly Node[],
  depth = 0,
): (Choice & { node: Node })[] {
  return nodes.flatMap((node) => [
    { text: node.name, depth, node },
    ...levelled(node.children ?? [], depth + 1),
  ]);
}
