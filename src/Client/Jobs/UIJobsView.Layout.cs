/*
 * Lays out the jobs page: a scrolling list of cards at the left and a column for the level's
 * reward at the right. The view still needs Init, which finds the level range and connects the
 * reward tile.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Jobs;

public sealed partial class UIJobsView
{
    public static UIJobsView Create(Spot page)
    {
        var root = Part.Box(page, "jobs").Filling();
        var list = ScrollArea.Create(root, spacing: 16).Along(Edge.Left, 0, 1100);
        var side = Part.Plate(root, "pale").Along(Edge.Right, 0, 316);
        var column = Part.Column(side, "reward", 18, Alignment.MiddleCenter).Filling(16, 16).StretchingChildren();
        // Initializers run in the order written, so the column's parts are created from level text
        // down to hint.
        var view = new UIJobsView
        {
            JobTemplate = UIJobItem.Create(list.Content).Hidden(),
            LevelText = TextStyle.Large.Write(column, alignment: Alignment.MiddleCenter).High(44),
            RewardElement = UIJobRewardElement.Create(column),
            TotalProgress = UIProgressElement.CreateBar(column).High(32),
            Hint = TextStyle.Sentence.WriteLines(column, alignment: Alignment.UpperCenter).Tinted(Palette.SoftInk).High(120),
        };
        return root.Object.Add(view);
    }
}
