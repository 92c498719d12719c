import { NavigationService } from "@/navigation/navigationService";

export const openIssue = (urn: string) => NavigationService.navigate("Stock", { urn });
