namespace Simulation.Collision;

/// <summary>The kinds of things in the collision index. Each thing has one bit; the combined values are masks to ask with.</summary>
[Flags]
public enum ColliderDataLayer
{
    Nothing = 0,
    Buildings = 1,
    Roads = 2,
    Foliage = 4,
    City = 8,
    Ground = 16,
    Facilities = 32,
    Seaport = 64,
    BusStops = 128,
    SandboxBuildings = Buildings | City | Facilities | Seaport | BusStops,
    SandboxEntities = SandboxBuildings | Roads,
    Everything = 255,
}
