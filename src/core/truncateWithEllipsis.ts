const longest = 37;

/** Shortens what would not fit into a field. */
export const truncateWithEllipsis = (text: string): string =>
  text.length > longest ? `${text.slice(0, longest)}...` : text;
