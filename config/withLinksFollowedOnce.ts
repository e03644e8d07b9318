/*
 * Patches the generated MainActivity with two pieces of Kotlin, one that drops a stale link at
 * creation and one that keeps a link arriving before React Native is ready.
 */
import { CodeGenerator, type ConfigPlugin, withMainActivity } from "expo/config-plugins";

/**
 * It has to run before super.onCreate, so that whatever starts there finds the emptied intent.
 */
const FORGET_OLD_LINK = `    // Android rebuilds a window, or opens it from the list of recent apps, with the link that it followed long ago.
    val fromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || fromHistory != 0) intent = android.content.Intent()`;

const KEEP_NEW_LINK = `  // With no scripts yet to hear of a link, it waits where they look for one when they start.
  override fun onNewIntent(intent: android.content.Intent) {
    if ((application as com.facebook.react.ReactApplication).reactHost?.currentReactContext == null) setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Offset 0 inserts above the matched line and 1 below it, so the second section becomes the first
 * member of the class.
 */
const SECTIONS = [
  { tag: "forget-old-link", newSrc: FORGET_OLD_LINK, anchor: /super\.onCreate/, offset: 0 },
  { tag: "keep-new-link", newSrc: KEEP_NEW_LINK, anchor: /^class MainActivity/, offset: 1 },
];

/** Has the app follow each link that opens it, and only once. */
export const withLinksFollowedOnce: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    // Each merge works on the text that the one before returned, so both sections end up in the
    // file.
    mod.modResults.contents = SECTIONS.reduce(
      (src, section) => CodeGenerator.mergeContents({ src, comment: "//", ...section }).contents,
      mod.modResults.contents,
    );
    return mod;
  });
