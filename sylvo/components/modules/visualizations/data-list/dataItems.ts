/** What every component of the data display takes. */
export type DataItem = {
  /** Selection goes by it, so no two items of a component may share one. */
  label: string;
  count: number;
};

/** Items, or groups of them. */
export type DataItems = readonly DataItem[] | readonly (readonly DataItem[])[];

/** 'collapsed' is for the card around a list: the list itself then shows its preview. */
export type ViewMode = 'collapsed' | 'preview' | 'expanded';

export function useAreItemsGrouped(items: DataItems): items is readonly (readonly DataItem[])[] {
  return items.some(Array.isArray);
}

export function useFlattenedItems(items: DataItems): readonly DataItem[] {
  return [...items].flat();
}

export function useItemsTotalCount(items: DataItems): number {
  return useFlattenedItems(items).reduce((total, item) => total + item.count, 0);
}
