import { useNavigation } from "@react-navigation/native";

import type { InsuredServiceOption } from "@/model/insuredHome";
import { NavigateTo } from "@/navigation/NavigationHelpers";

import { DataList } from "./DataList";
import { claimTile, tracksClaims } from "./tiles";

export function ClaimsSection({ options }: { options: InsuredServiceOption[] }) {
  const navigation = useNavigation();
  if (options.length === 0) return null;

  return (
    <DataList
      heading="Manage your Claims"
      data={options.map(claimTile)}
      onItemPress={(tile) => NavigateTo({ navigation }, tracksClaims(tile) ? "ClaimListing" : "ClaimManagement")}
    />
  );
}
