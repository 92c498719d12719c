/*
 * Returns the children unchanged, without an element around them or any focus handling.
 */
import type { ReactNode } from "react";

export const KeptFocus = ({ children }: { children: ReactNode }) => children;
