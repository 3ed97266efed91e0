/** One of a few views or filters to choose from. */
export type TabItem = {
  /** Unique in its list. */
  id: string;
  label: string;
  /** Has to bring the new `activeId`: a press changes nothing by itself. */
  onChange?: (id: string) => void;
};
