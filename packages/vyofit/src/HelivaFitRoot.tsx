import { SafeAreaProvider } from "react-native-safe-area-context";

import { IdentityContext } from "@foundation/loading/identity";

import { FallbackUI } from "./root/FallbackUI";
import { FitStack } from "./root/FitStack";
import { useSpikeConnectionRestore } from "./runtime/useSpikeConnectionRestore";
import { fitIdentity, useAuthStore } from "./shared-core/auth/useAuthStore";
import { ToastProvider } from "./shared-core/toasts/ToastProvider";
import { vyoFit } from "./vyoFit";

/** Standalone, the module brings its own navigation container and safe area. */
type Props = { standalone?: boolean };

/** The module's screens, or the invitation to sign in. Each user gets a fresh stack. */
export function HelivaFitRoot(props: Props) {
  const userId = useAuthStore(({ isAuthenticated, user }) => (isAuthenticated ? user?.id : undefined));
  return userId === undefined ? <HelivaFitFallback /> : <HelivaFitRootInner key={userId} {...props} />;
}

/** For a host to mount inside its own navigation container. */
export const HostedFitRoot = () => <HelivaFitRoot standalone={false} />;

/**
 * A choice made once, for a host that wants a component which does not follow the sign-in.
 * @public
 */
export const getHelivaFitRoot = () => (vyoFit.isInitialized() ? HelivaFitRootInner : HelivaFitFallback);

const HelivaFitFallback = () => <FallbackUI />;

function HelivaFitRootInner({ standalone = true }: Props) {
  useSpikeConnectionRestore();

  const screens = (
    <IdentityContext value={fitIdentity}>
      <ToastProvider>
        <FitStack standalone={standalone} />
      </ToastProvider>
    </IdentityContext>
  );
  return standalone ? <SafeAreaProvider>{screens}</SafeAreaProvider> : screens;
}
