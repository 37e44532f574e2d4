import {Component, type PropsWithChildren, type ReactNode} from 'react';
import {crashReports} from '@/shared/platform/crash-reports';

type Props = PropsWithChildren<{instead: (error: Error, tryAgain: () => void) => ReactNode}>;

/** An error thrown while the children are drawn is reported, and something else is drawn instead of them. */
export class CrashBoundary extends Component<Props, {error: Error | null}> {
  override state = {error: null};

  static getDerivedStateFromError(error: Error) {
    return {error};
  }

  override componentDidCatch(error: Error) {
    crashReports.capture(error);
  }

  tryAgain = () => this.setState({error: null});

  override render() {
    const {error} = this.state;
    return error ? this.props.instead(error, this.tryAgain) : this.props.children;
  }
}
