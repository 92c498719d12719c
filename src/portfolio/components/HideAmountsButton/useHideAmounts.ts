import { useDispatch, useSelector } from "react-redux";
import { actionToggleHideAmounts, selectHideAmounts } from "../../state/wallet";

/** Returns the app-wide setting that masks amounts of money, and its toggle. */
export function useHideAmounts() {
  const dispatch = useDispatch();
  const hideAmounts = useSelector(selectHideAmounts);
  return { hideAmounts, toggleHideAmounts: () => dispatch(actionToggleHideAmounts()) };
}
