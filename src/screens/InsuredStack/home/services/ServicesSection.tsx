/*
 * Lists the home's service tiles and, for a tile that needs one, a sheet to choose a speciality
 * from. A pressed tile goes to openService, which either navigates or calls back through the
 * context to open the sheet. A choice in the sheet then goes on to openSpeciality, together with
 * the tile and visit type kept in state.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import type { InsuredHomeData, InsuredSpeciality } from "@/model/insuredHome";
import { useAppDispatch, useSelectedLocation } from "@/state/hooks";
import type { Load } from "@foundation/loading/useLoad";

import { DataList } from "./DataList";
import { HelivaCareSpecialtiesSheet } from "./HelivaCareSpecialtiesSheet";
import { openService, openSpeciality, type ServiceContext, type VisitType } from "./openService";
import { joinWords, serviceTiles, type Tile } from "./tiles";

type Props = { data: InsuredHomeData; specialities: Record<VisitType, Load<InsuredSpeciality[]>> };

export function ServicesSection({ data, specialities }: Props) {
  // The tile is kept while its sheet slides away.
  const [sheet, setSheet] = useState<{ tile: Tile; type: VisitType; isOpen: boolean }>();
  // Only the flag changes, so the title and list stay filled during the slide. Before any sheet
  // was opened the state stays undefined.
  const closeSheet = () => setSheet(sheet && { ...sheet, isOpen: false });

  const context: ServiceContext = {
    navigation: useNavigation(),
    dispatch: useAppDispatch(),
    location: useSelectedLocation(),
    opdBalance: data.package?.opd_balance,
    askForSpeciality: (tile, type) => setSheet({ tile, type, isOpen: true }),
  };

  return (
    <>
      <DataList
        heading={data.covered_options?.length ? "Your Package Covers:" : undefined}
        data={serviceTiles(data)}
        onItemPress={(tile) => openService(tile, context)}
      />
      {sheet && (
        <HelivaCareSpecialtiesSheet
          title={joinWords(sheet.tile.light_text, sheet.tile.bold_text)}
          isVisible={sheet.isOpen}
          specialities={specialities[sheet.type]}
          closeModal={closeSheet}
          specialtyPressed={(speciality) => {
            closeSheet();
            // The sheet read here is the one this render captured, so its tile and type are still
            // at hand although closeSheet has just set a new state.
            openSpeciality(speciality, sheet, context);
          }}
        />
      )}
    </>
  );
}
