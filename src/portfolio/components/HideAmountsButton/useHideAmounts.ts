import { useDispatch, useSelector } from "react-redux";
import { actionToggleHideAmounts, selectHideAmounts } from "../../state/wallet";

/** Whether amounts of money are masked, everywhere in the app at once. */
export function useHideAmounts() {
  const dispatch = useDispatch();
  const hideAmounts = useSelector(selectHideAmounts);
  return { hideAmounts, toggleHideAmounts: () => dispatch(actionToggleHideAmounts()) };
}
