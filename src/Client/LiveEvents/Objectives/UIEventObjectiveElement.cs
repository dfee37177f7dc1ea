/*
 * Draws one composite as a card with a picture, a name and its points. Create builds the empty
 * card and binds its click to the tooltip target; Set then fills both the card and the target from
 * a composite. The tooltip therefore shows what was worked out at the last Set, not at the click.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.LiveEvents.Objectives;

/// <summary>A tile that says what brings points, and how many. A click tells the details.</summary>
public sealed class UIEventObjectiveElement : Component
{
    public const float Height = 268;

    private const int TargetPercent = 80;

    public Label MainText = null!, PointsText = null!;
    public Image ObjectiveImage = null!, ExtraDisc = null!, ExtraImage = null!;
    public UIEventObjectiveTooltipTarget TooltipTarget = null!;

    public static UIEventObjectiveElement Create(Spot parent)
    {
        var paper = Part.Plate(parent, "card").Sized(192, Height);
        var stage = Part.Panel(paper, "plate/pale").Across(Edge.Top, 6, 136, 6, 6);
        var points = Part.Row(paper, "points", 5, Alignment.MiddleCenter).Across(Edge.Bottom, 13, 42, 14, 14).Padded(8, 0);
        Part.Ground(points, "plate/note");
        Part.Picture(points, "solid/Star/gold").Sized(28, 28);
        var tile = new UIEventObjectiveElement
        {
            ObjectiveImage = Part.Slot(stage).Filling(4, 4, -6, -6),
            ExtraDisc = Part.Picture(stage, "round").At(Alignment.LowerLeft, 5, 3, 58, 58),
            MainText = TextStyle.Value.WriteLines(paper, alignment: Alignment.MiddleCenter).Across(Edge.Top, 145, 64, 6, 6),
            PointsText = TextStyle.Counter.Write(points),
            TooltipTarget = paper.Object.Add(new UIEventObjectiveTooltipTarget()),
        };
        // Sits inside the disc, so switching the disc off hides it too. It has to wait for the
        // initializer, which creates the disc.
        tile.ExtraImage = Part.Slot(tile.ExtraDisc).Inset(4);
        paper.Clickable(tile.TooltipTarget.ShowTooltip);
        return paper.Object.Add(tile);
    }

    public void Set(ObjectiveComposite composite)
    {
        var (name, target) = (composite.GetName(), composite.GetTarget());
        // Without a target the name stands alone, with no empty second line.
        MainText.Text = target.Length == 0 ? name : $"{name}\n<size={TargetPercent}%><color={Palette.SoftInk}>{target}</color></size>";
        PointsText.Text = composite.GetPointsDisplay();
        ObjectiveImage.Sprite = composite.GetMainIcon();
        // Ask only once: a transport composite picks its picture at random, and the answer and the
        // sprite must belong together. The sprite is null when the answer is false.
        ExtraDisc.SetActive(composite.HasExtraIcon(out var extra));
        ExtraImage.Sprite = extra;
        TooltipTarget.Title = composite.GetTitle();
        (TooltipTarget.GridData, TooltipTarget.LineData) = (composite.GetGridDatas(), composite.GetLineData());
    }
}
