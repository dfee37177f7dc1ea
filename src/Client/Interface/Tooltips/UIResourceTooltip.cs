/*
 * Shows a title, a description and a grid of pictures in a pointed tooltip. Create builds the
 * labels, the grid and a hidden template; after that SetTexts and SetSprites fill the view, in
 * either order and as often as needed.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;

namespace Client.Interface.Tooltips;

/// <summary>A title, a sentence and pictures of cargo.</summary>
public sealed class UIResourceTooltip : UIPointedTooltip
{
    public Label DescriptionText = null!;
    public GridLayout GridGroup = null!;
    public Image ResourceTemplate = null!;

    /// <summary>The pictures make a square.</summary>
    public bool UseDynamicColumnCount;

    /// <summary>
    /// Counts only while UseDynamicColumnCount is off; Create lowers it to 4.
    /// </summary>
    public int MaxColumnCount = 8;

    public static UIResourceTooltip Create(Spot area)
    {
        var view = Create(area, new UIResourceTooltip { MaxColumnCount = 4 }, out var column);
        view.TooltipText = UITooltipManager.AddText(column, TextStyle.Value);
        view.DescriptionText = UITooltipManager.AddText(column, TextStyle.Body);
        view.GridGroup = AddGrid(column, 40);
        view.ResourceTemplate = Part.Slot(view.GridGroup).Hidden();
        return view;
    }

    public void SetTexts(string title, string desc)
    {
        WriteOrHide(TooltipText!, title);
        WriteOrHide(DescriptionText, desc);
    }

    public void SetSprites(Sprite?[] sprites, GridConstraint constraint)
    {
        ResourceTemplate.ShowEach(sprites, static (image, sprite) => image.Sprite = sprite);
        // An empty array hides the whole grid, so the count of 0 set below has no visible effect.
        GridGroup.SetActive(sprites.Length > 0);
        GridGroup.Constraint = constraint;
        // With 7 sprites the dynamic count is 3, the rounded root of 7; otherwise it is 4 in a
        // view from Create, the smaller of 7 and 4.
        GridGroup.ConstraintCount = UseDynamicColumnCount ? (int)MathF.Round(MathF.Sqrt(sprites.Length)) : Math.Min(sprites.Length, MaxColumnCount);
    }
}
