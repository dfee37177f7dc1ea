/*
 * Opens the resource tooltip at this target with the pictures, texts and grid shape from its
 * DataProvider, which other code must set first.
 */
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>Shows which kinds of cargo something takes.</summary>
public sealed class UIWarehouseTooltipTarget : UITooltipTarget
{
    [NotAuthored] public WarehouseDataProvider? DataProvider { get; set; }

    public void Toggle(bool state) => Object.SetActive(state);

    /// <summary>
    /// Replaces the text tooltip of the base class, TextProvider included. Without data nothing
    /// opens.
    /// </summary>
    public override void DoShow()
    {
        if (DataProvider is not null) UITooltipManager.ShowResourceTooltip(this, DataProvider, IsWorld);
    }

    public sealed class WarehouseDataProvider
    {
        public GridConstraint Constraint = GridConstraint.Columns;
        public Sprite?[] Data = [];
        public string Description = "";
        public string Title = "";
    }
}
