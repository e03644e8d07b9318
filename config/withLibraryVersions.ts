/*
 * Adds a block of Gradle rules to the Android project's root build file, to fix one SDK version
 * and give library modules the root project's compileSdk.
 */
import { CodeGenerator, type ConfigPlugin, withProjectBuildGradle } from "expo/config-plugins";

const RULES = `// Meta's library would otherwise take whatever is newest.
ext.facebookSdkVersion = '18.0.2'
// Some libraries name an older Android than the code that they use asks for.
subprojects { library ->
  library.plugins.withId('com.android.library') {
    library.androidComponents.finalizeDsl({ it.compileSdk = rootProject.ext.compileSdkVersion } as Action)
  }
}`;

/** Settles for all libraries at once what their own build files leave open or get wrong. */
export const withLibraryVersions: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (mod) => {
    // The tag marks the block, so that a repeated run replaces it and adds no second one. Offset 1
    // puts it below the anchor's line.
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: RULES,
      tag: "library-versions",
      anchor: /com\.facebook\.react\.rootproject/,
      offset: 1,
      comment: "//",
    }).contents;
    return mod;
  });
