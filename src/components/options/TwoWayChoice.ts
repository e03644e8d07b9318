/** A choice between two options. The caller holds the selection. */
export type TwoWayChoice<Value extends string> = {
  values: readonly Value[];
  /** 0 or 1; anything else marks neither. */
  selectedIndex?: number | null;
  getValue: (value: Value, position: number) => void;
};
