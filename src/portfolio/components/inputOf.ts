import type {
  ControllerFieldState,
  ControllerRenderProps,
  FieldPath,
  FieldValues,
} from "react-hook-form";

/**
 * Returns an input's value, blur and error props for a React Hook Form field, and the ref by which
 * the form focuses the first wrong field. The caller adds the change handler, because that prop
 * differs between inputs.
 */
export const inputOf = <Values extends FieldValues, Name extends FieldPath<Values>>({
  field: { ref, value, onBlur },
  fieldState: { error },
}: {
  field: ControllerRenderProps<Values, Name>;
  fieldState: ControllerFieldState;
}) => ({ ref, value, onBlur, touched: Boolean(error), error: error?.message });
