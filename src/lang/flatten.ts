export interface TextTree {
  [name: string]: string | TextTree;
}

/**
 * One flat table from dotted key to text. Looked up whole, a name, a date line or a group's own name
 * is no key and stays as it is, whatever dots and colons it holds.
 */
export const flatten = (tree: TextTree, path = ''): Record<string, string> =>
  Object.assign(
    {},
    ...Object.entries(tree).map(([name, value]) =>
      typeof value === 'string' ? { [path + name]: value } : flatten(value, `${path}${name}.`),
    ),
  );
