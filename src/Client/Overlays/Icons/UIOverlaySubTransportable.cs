using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Client.Overlays.Icons;

/// <summary>Shell: the icon of a cargo over a place.</summary>
public abstract partial class UIOverlaySubTransportable : Component
{
    [NotAuthored] public Parameters.TransportableInfo Data { get; set; } = null!;
    [NotAuthored] public SandboxDataChildFacility Facility { get; set; } = null!;
}
