import type {
  ControllerFieldState,
  ControllerRenderProps,
  FieldPath,
  FieldValues,
} from "react-hook-form";

/**
 * What an input shows of its field in a form; how it reports changes is its own.
 *
 *     render={(its) => <TextInput {...inputOf(its)} onChangeText={its.field.onChange} />}
 */
export const inputOf = <Values extends FieldValues, Name extends FieldPath<Values>>({
  field: { value, onBlur },
  fieldState: { error },
}: {
  field: ControllerRenderProps<Values, Name>;
  fieldState: ControllerFieldState;
}) => ({ value, onBlur, touched: Boolean(error), error: error?.message });
