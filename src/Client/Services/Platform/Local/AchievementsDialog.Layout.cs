/*
 * Builds the sheet of the achievements dialog: a scrolling grid with one hidden row, which Show
 * later uses as the pattern for its list, and a pill in the head for the count.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Services.Platform.Local;

public sealed partial class AchievementsDialog
{
    [Screen(ScreenOrder.Dialogs)]
    public static AchievementsDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "Services/ACHIEVEMENTS_TITLE", "Trophy");
        var grid = Part.Add<GridLayout>(ScrollArea.Create(frame.Content).Content, "all").Padded(0, 6);
        (grid.CellSize, grid.Spacing) = (AchievementRow.Size, new(8, 14));
        return frame.Dress(new AchievementsDialog { Count = Pill.Create(frame.HeadExtra).Caption, Pattern = AchievementRow.Create(grid).Hidden() });
    }

    [Preview("achievements")]
    private static void ShowSample() =>
        Sample.Screen<AchievementsDialog>().Show(new PlayerHonours { Achievements = ["level_5", "level_10", "request_small"] });
}
