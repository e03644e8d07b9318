export interface FitInitOptions {
  apiKey: string;
  /** "production", "staging", "review" or "demo"; empty means "production". */
  environment: string;
  appName: string;
  appVersion: string;
}

export interface FitLoginParams {
  name: string;
  phone?: string;
  city?: string;
  gender?: string;
  country_code?: string;
  age: number | null;
}

export interface WearableSummary {
  is_connected?: boolean;
  slug?: string;
  device_name?: string;
  last_synced?: string;
}

let state: FitInitOptions | undefined;
let member: FitLoginParams | undefined;

function getState() {
  if (!state) throw new Error("VyoFit SDK not initialized");
  return state;
}

/** The module as its host sees it. It does not talk to the fitness API or a health store yet. */
export const vyoFit = {
  initSDK(options: FitInitOptions) {
    state = { ...options, environment: options.environment || "production" };
  },

  getState,

  isInitialized: () => member !== undefined,

  async login(params: FitLoginParams) {
    getState();
    member = params;
  },

  async logout() {
    getState();
    member = undefined;
  },

  /** Whether a sync ran. */
  syncHealthData: async (_wearable?: WearableSummary) => false,
};
