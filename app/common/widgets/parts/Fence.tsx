import { Component, type ReactNode } from 'react';

type Props = {
  /** What is drawn: another one is tried anew. */
  record?: unknown;
  onFailure?: () => void;
  children: () => ReactNode;
};
type State = { record?: unknown; hasFailed: boolean };

/** A fence catches what fails below it, not in itself. */
const Content = ({ draw }: { draw: () => ReactNode }) => draw();

/** Leaves out what can't be drawn, as a record that lacks a field, and the rest stays. */
export class Fence extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ record }: Props, state: State) =>
    record === state.record ? null : { record, hasFailed: false };

  override componentDidCatch() {
    this.props.onFailure?.();
  }

  override render() {
    return this.state.hasFailed ? null : <Content draw={this.props.children} />;
  }
}
