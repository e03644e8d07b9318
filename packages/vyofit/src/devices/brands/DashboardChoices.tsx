import { useState } from "react";

import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { useBlockingAction } from "@foundation/screen/useBlockingAction";

import { logClick } from "../../shared-core/analytics";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { content } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";
import { Fill } from "../../shared-core/ui/layout";
import { CardToggleLoader } from "../progress/CardToggleLoader";
import { toastError } from "../requests";
import type { Choice, ChoiceKind } from "./choiceKinds";
import { ListItem } from "./ListItem";
import { SearchableList } from "./SearchableList";

/** Adds health cards or activity metrics to the dashboard, and removes them. */
export function DashboardChoices({ title, kind }: { title: string; kind: ChoiceKind }) {
  const { texts } = kind;
  const choices = useLoad(kind.load, [], { onError: toastError(texts.failure) });
  const [isRemoving, setIsRemoving] = useState(false);

  async function send(choice: Choice) {
    setIsRemoving(choice.isUsed);
    if (!choice.isUsed) logClick("CTA", choice.title, kind.screenName);
    await (choice.isUsed ? kind.remove : kind.add)(choice.key);
    return { ...choice, isUsed: !choice.isUsed };
  }

  const toggle = useBlockingAction(send, {
    onSuccess: (changed) =>
      choices.update((all) => all.map((choice) => (choice.key === changed.key ? changed : choice))),
    onError: toastError(texts.changeFailure),
  });

  return (
    <Fill>
      <SearchableList
        title={title}
        list={choices}
        texts={texts}
        nameOf={(choice) => choice.title}
        renderItem={(choice) => <ChoiceRow key={choice.key} choice={choice} onToggle={toggle.run} />}
      />
      <CardToggleLoader visible={toggle.busy} message={isRemoving ? texts.removing : texts.adding} />
    </Fill>
  );
}

function ChoiceRow({ choice, onToggle }: { choice: Choice; onToggle: (choice: Choice) => void }) {
  const verb = choice.isUsed ? "Remove" : "Add";

  return (
    <ListItem name={choice.title} icon={choice.icon} iconSize={24}>
      {/* A double tap must not undo what its first half did. */}
      <Touchable label={`${verb} ${choice.title}`} commits={verb} onPress={() => onToggle(choice)}>
        {choice.isUsed ? (
          <FitText variant="body3Medium" color={content.danger.emphasis}>
            Remove
          </FitText>
        ) : (
          <ImageAssets.simple_line_icons_plus size={24} color={content.primary.default} />
        )}
      </Touchable>
    </ListItem>
  );
}
