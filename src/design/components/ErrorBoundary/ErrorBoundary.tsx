import { Component, type ComponentType, type ReactNode } from "react";

export type FallbackProps = { resetErrorBoundary: () => void };

type ErrorBoundaryProps = {
  children: ReactNode;
  /** The component to render after an error. By default nothing is rendered. */
  FallbackComponent?: ComponentType<FallbackProps>;
};

type State = { children?: ReactNode; hasFailed: boolean };

/** Catches render errors in its children, and tries again when it receives new children. */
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
