import { type Action, createReducer } from "@/core/action";

export const ACTION_ADD_POSITION_ITEM = "ACTION_ADD_POSITION_ITEM";

type PositionItem = { key: string };

export const actionAddPositionItem = (
  positionItem: PositionItem,
): Action<{ positionItem: PositionItem }> => ({
  type: ACTION_ADD_POSITION_ITEM,
  payload: { positionItem },
});

type PositionState = { positions: readonly PositionItem[] };

const POSITION_INITIAL_STATE: PositionState = { positions: [] };

export const positionReducer = createReducer<PositionState>(POSITION_INITIAL_STATE, {
  [ACTION_ADD_POSITION_ITEM]: (state, { positionItem }: { positionItem: PositionItem }) =>
    state.positions.some(({ key }) => key === positionItem.key)
      ? state
      : { positions: [...state.positions, positionItem] },
});
