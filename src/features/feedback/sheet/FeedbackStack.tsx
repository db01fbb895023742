import { createStackNavigator } from "@react-navigation/stack";
import type { FeedbackRoute, FeedbackSheetData } from "@/features/feedback/sheetData";
import { SheetNavigationTree } from "@/navigation/stacks/SheetNavigationTree";
import { useNestedSheetNavigatorScreenOptions } from "@/navigation/stacks/useNestedSheetNavigatorScreenOptions";
import { FeedbackFlowContext, useFeedbackFlow } from "./feedbackFlow";
import { MoreOptionsSheet } from "./MoreOptionsSheet";
import { ReasonsSheet } from "./ReasonsSheet";
import { ReportDetailsSheet } from "./ReportDetailsSheet";
import type { FeedbackRoutes } from "./routes";
import { SectionMenu } from "./SectionMenu";

const Stack = createStackNavigator<FeedbackRoutes>();

interface Props {
  data: FeedbackSheetData;
  initialRoute: FeedbackRoute;
  dismissModal: () => void;
}

/** The small stack of screens inside the feedback sheet. Each draws its own header. */
export function FeedbackStack({ data, initialRoute, dismissModal }: Props) {
  const screenOptions = useNestedSheetNavigatorScreenOptions({ onCancel: dismissModal });
  return (
    <FeedbackFlowContext value={useFeedbackFlow(data, dismissModal)}>
      <SheetNavigationTree>
        <Stack.Navigator
          initialRouteName={initialRoute}
          screenOptions={(props) => ({ ...screenOptions(props), headerShown: false })}
        >
          <Stack.Screen name="FeedbackReasonsSheet" component={ReasonsSheet} />
          <Stack.Screen name="MoreOptionsSheet" component={MoreOptionsSheet} />
          <Stack.Screen name="SectionOverflowMenu" component={SectionMenu} />
          <Stack.Screen name="ContentReportNonEUDetailsSheet" component={ReportDetailsSheet} />
        </Stack.Navigator>
      </SheetNavigationTree>
    </FeedbackFlowContext>
  );
}
