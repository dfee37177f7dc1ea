/*
 * Rebuilds a tutorial marker from its serialized form; Create also adds it to the sandbox's
 * Markers, which the constructor alone does not do.
 */
using Simulation.Model.Entities;

namespace Simulation.Model;

/// <summary>A named spot that tutorial steps point at.</summary>
public sealed partial class TutorialMarkerData : SandboxDataChildEntity
{
    public TutorialMarkerData(Serialized data)
    {
        Name = data.Name;
        Position = data.Position;
    }

    public string Name { get; }

    public static TutorialMarkerData Create(SandboxData sandbox, Serialized data)
    {
        var marker = new TutorialMarkerData(data);
        sandbox.Markers.Add(marker);
        return marker;
    }
}
