export type BackKey = {
  /**
   * Android's hardware back key. The latest handler comes first, and one that answers true ends the matter.
   * Gives the function that ends it.
   */
  subscribe(handler: () => boolean): () => void;
};
