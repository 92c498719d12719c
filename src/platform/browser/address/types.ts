export type StartParameter = "os" | "device" | "fontScale" | "scheme";
