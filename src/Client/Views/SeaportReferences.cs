using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;

namespace Client.Views;

/// <summary>Where ships lie at the quay of one level of the seaport, where they sail from there, and where vehicles bring their cargo.</summary>
public sealed partial class SeaportReferences : Component
{
    // Metres from the seaport's place. The quay's edge is the coast; ships lie with their bows to the sea.
    private const float DockDistance = 19, DockZ = 21, Waterline = -1.25f, ParkingZ = 5, ParkingWidth = 2.3f;
    private const int ParkingSpots = 3;

    private static readonly ShipPath[] Ways =
    [
        Way(ShipPathType.Short, (0, 35), (-2, 70), (-14, 105), (-38, 135)),
        Way(ShipPathType.Medium, (0, 35), (0, 75), (4, 115), (18, 155), (50, 185)),
        Way(ShipPathType.Long, (0, 35), (0, 75), (0, 120), (-8, 165), (-30, 210), (-70, 245)),
    ];

    /// <summary>Seconds after the seaport has been opened.</summary>
    public float OpenClipDelay { get; set; } = 0.25f;

    /// <summary>Seconds after the seaport has been opened.</summary>
    public float OpenParticleDelay { get; set; } = 0.75f;

    [NotAuthored] public Dock[] Docks { get; private set; } = [];

    /// <summary>Those of a model; it gets them if it has none yet.</summary>
    public static SeaportReferences Of(SceneObject model, int docks)
    {
        if (model.Get<SeaportReferences>() is { } known) return known;
        var references = model.Add<SeaportReferences>();
        references.Docks = [.. Enumerable.Range(0, docks).Select(i => MakeDock(model, (i - (docks - 1) / 2f) * DockDistance))];
        return references;
    }

    public void Verify(SeaportData data)
    {
        if (Docks.Length != data.LevelInfo.Docks) Logger.LogError("Mismatch with data!");
    }

    public SceneObject GetDockTransform(int dock) => Docks[dock].Point;

    public ShipPath? GetDockPath(int dock, ShipPathType pathType)
    {
        var path = Array.Find(Docks[dock].Path, path => path.PathType == pathType);
        if (path is null) Logger.LogError("Paths are not correct set on seaport!");
        return path;
    }

    /// <summary>Each vehicle gets the next one.</summary>
    public SceneObject GetParkingSpot(int dock) => Docks[dock].GetNextSpot();

    private static Dock MakeDock(SceneObject model, float x) => new(
        new("dock", model) { LocalPosition = new(x, Waterline, DockZ) },
        Ways,
        [.. Enumerable.Range(0, ParkingSpots).Select(i => new SceneObject("parking spot", model) { LocalPosition = new(x + (i - 1) * ParkingWidth, 0, ParkingZ) })]);

    private static ShipPath Way(ShipPathType type, params ReadOnlySpan<(float X, float Z)> corners)
    {
        List<Vector3> points = [Vector3.Zero];
        foreach (var (x, z) in corners) points.Add(new(x, 0, z));
        return new(type, new(points));
    }
}
