using Client.Interface.Navigation;
using Client.Views.Roads;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayRoad : UIOverlayElement<RoadSpline>
{
    public override int Level => OverlayData.Data.Level;

    public override bool HasContext() => IsSelected;

    public override void Select()
    {
        base.Select();
        DoHighlight();
        OverlayData.EnableHighlight();
    }

    public override void Deselect()
    {
        base.Deselect();
        DoHighlight();
        OverlayData.DisableHighlight();
    }

    public override void DoHighlight()
    {
        if (UIManager.IsPlacementActive) OverlayData.ExcludeGrayout();
        else KeepColors(HasContext());
    }

    public override void PlaySelectSound() => Play(UIAudioTypes.SelectRoad);
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.Road;
}
