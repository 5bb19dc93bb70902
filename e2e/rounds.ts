/** To open every page takes long on a busy machine, so several tests share them. */
export const rounds = [1, 2, 3];

export const pagesOf = (round: number, paths: readonly string[]): string[] =>
  paths.filter((_, index) => index % rounds.length === round - 1);
