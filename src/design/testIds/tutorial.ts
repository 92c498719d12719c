export const TutorialTestIds = {
  logo: "tutorial_logo",
  closeButton: "tutorial_close_button",
  carousel: "tutorial_carousel",
  loginButton: "tutorial_login",
  registerButton: "tutorial_",
  caption: "tutorial_caption",
  closeButtonBottom: "tutorial_close",
  nextButton: "tutorial_next",
  title: "tutorial_title",
  description: "tutorial_description",
  image: "tutorial_image",
  view: "tutorial_view",
} as const;
