export const GeneralTestIds = {
  webview: "webview",
  buttonComponent: {
    button: "button",
    text: "button_text",
    icon: "button_icon",
  },
  datepickerComponent: {
    view: "datepicker_view",
    button: "datepicker_button",
    picker: "datepicker_picker",
    confirmButton: "datepicker_confirm_button",
    cancelButton: "datepicker_cancel_button",
  },
  inputModal: {
    title: "input_modal_title",
    button: "input_modal_button",
  },
  radioGroup: {
    button: "radio_button",
    text: "radio_button_text",
  },
  feedback: {
    inputModal: "feedback_inputmodal",
    closeButton: "feedback_close_button",
  },
  roundButton: {
    button: "round_button",
    icon: "round_button_icon",
  },
  modalButton: {
    button: "modal_button",
    text: "modal_button_text",
    icon: "modal_button_icon",
  },
  timelinePost: {
    title: "timeline_post_title",
  },
  emptyState: {
    view: "emptystate_view",
    icon: "emptystate_icon",
    title: "emptystate_title",
    description: "emptystate_description",
    button: "emptystate_button",
  },
} as const;
