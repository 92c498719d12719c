import { Component, type ComponentType, type ReactNode } from "react";

export type FallbackProps = { error: unknown; resetErrorBoundary: () => void };

type ErrorBoundaryProps = {
  children: ReactNode;
  /** Stands in for what cannot be drawn; nothing does unless given. */
  FallbackComponent?: ComponentType<FallbackProps>;
};

type Failure = { error: unknown };

/** A view that fails to draw takes only itself down. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failure?: Failure }> {
  static getDerivedStateFromError = (error: unknown) => ({ failure: { error } });

  override state: { failure?: Failure } = {};

  private readonly reset = () => this.setState({ failure: undefined });

  override render() {
    const { children, FallbackComponent } = this.props;
    const { failure } = this.state;
    if (!failure) return children;
    return (
      FallbackComponent && (
        <FallbackComponent error={failure.error} resetErrorBoundary={this.reset} />
      )
    );
  }
}
