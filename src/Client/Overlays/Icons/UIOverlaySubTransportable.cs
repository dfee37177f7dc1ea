using Client.Overlays.Elements;
using Client.Views.Buildings;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>Shell: the icon of a cargo over a place.</summary>
public abstract partial class UIOverlaySubTransportable : UIOverlaySubElementBase
{
    [NotAuthored] public Parameters.TransportableInfo Data { get; set; } = null!;
    [NotAuthored] public SandboxDataChildFacility Facility { get; set; } = null!;
    public ElementSourceType SourceType;

    public override void SetOverlay(UIOverlayElementBase overlay) { }
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) { }
}
