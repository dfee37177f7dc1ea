/*
 * Adds to the tooltip target the data it tells about: a title, a description, pictures and a grid
 * constraint, null until somebody assigns it.
 */
using Engine.Interface;
using Engine.Pictures;

namespace Client.Interface.Tooltips.Kinds;

/// <summary>Shell: tells which goods a warehouse stores.</summary>
public sealed partial class UIWarehouseTooltipTarget : UITooltipTarget
{
    [Engine.Scenes.NotAuthored] public WarehouseDataProvider? DataProvider { get; set; }

    public sealed class WarehouseDataProvider
    {
        public GridConstraint Constraint;
        public Sprite?[] Data = [];
        public string Description = "";
        public string Title = "";
    }
}
