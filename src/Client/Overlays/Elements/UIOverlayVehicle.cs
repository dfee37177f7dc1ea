using Client.Flows;
using Client.Views.Vehicles;
using Simulation.Places;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayVehicle : UIOverlayElement<Vehicle>
{
    public Vector3 OverlayOffset = new(0, 4, 0);

    /// <summary>True while the vehicle is selected, or a gas station, which it may need.</summary>
    public bool ShouldHighlight { get; private set; }

    public override Vector3 WorldPosition => OverlayData.WorldPosition + OverlayOffset;
    public override string Name => OverlayData.Data.GetLocalizedName();
    public override int Level => OverlayData.Data.Level;

    /// <summary>The marker of one that is on its way to fuel shows without context, and must not stay behind.</summary>
    public override bool ContinuousUpdatePosition => HasContext() || OverlayData.Data.UIVehicleIsGoingForARefill;

    public override bool HasContext() => IsSelected || base.HasContext();

    public override void Select()
    {
        base.Select();
        DoHighlight();
    }

    public override void Deselect()
    {
        base.Deselect();
        DoHighlight();
    }

    public override void CheckVisibility(UIOverlayElementVisibilityData data)
    {
        base.CheckVisibility(data);
        ShouldHighlight = IsSelected || data.Type == ElementSourceType.GasStation;
    }

    public override void DoHighlight() => KeepColors(ShouldHighlight);
    public override void PlaySelectSound() => Play(UIAudioTypes.SelectVehicle);

    public void OnFuelClicked()
    {
        UIManager.RefuelVehicle(OverlayData.Data);
        UIOverlayManager.Current?.DoElementActions(OverlayData, refresh: true, checkVisibility: true, updateVisibility: true);
    }
}
