using Client.Overlays.Elements;
using Engine.Pictures;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>Marks a factory that vehicles can't reach, unload at or load at.</summary>
public sealed class UIOverlaySubFacilityProblem : UIOverlaySubProblem<UIOverlayFacility>
{
    public FactoryProblem Problem;

    protected override bool HasProblem => Overlay.OverlayData.Data.CheckProblem(Problem);
    protected override bool IsAboutRoad => Problem == FactoryProblem.MissingRoad;
    protected override Sprite? Warning => UIOverlayManager.GetEffectSprite(Problem, HasProblem);
}
