import { Component, type ComponentType, type ReactNode } from "react";

export type FallbackProps = { resetErrorBoundary: () => void };

type ErrorBoundaryProps = {
  children: ReactNode;
  /** Stands in for what cannot be drawn; nothing does unless given. */
  FallbackComponent?: ComponentType<FallbackProps>;
};

type State = { children?: ReactNode; hasFailed: boolean };

/** A view that fails to draw takes only itself down, until it is given something else to draw. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ children }: ErrorBoundaryProps, state: State) =>
    children === state.children ? null : { children, hasFailed: false };

  override state: State = { hasFailed: false };

  private readonly reset = () => this.setState({ hasFailed: false });

  override render() {
    const { children, FallbackComponent } = this.props;
    if (!this.state.hasFailed) return children;
    return FallbackComponent && <FallbackComponent resetErrorBoundary={this.reset} />;
  }
}
