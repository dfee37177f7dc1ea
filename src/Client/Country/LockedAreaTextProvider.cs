using Client.Interface.Tooltips;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Country;

/// <summary>Explains on a closed area's shield when it opens.</summary>
public sealed class LockedAreaTextProvider : TooltipTextProvider
{
    [NotAuthored] public int Level { get; set; }

    public override string ProvideText() => Texts.Format("General/TOOLTIP_AREA_LOCKED_PARAM_0", Level);
}
