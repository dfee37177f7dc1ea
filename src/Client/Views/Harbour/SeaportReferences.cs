using Engine.Drawing;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;

namespace Client.Views.Harbour;

/// <summary>Where ships lie at the quay of one level of the seaport, where they sail from there, and where vehicles bring their cargo.</summary>
public sealed partial class SeaportReferences : Component
{
    /// <summary>Seconds after the seaport has been opened.</summary>
    public float OpenClipDelay { get; set; } = 0.25f;

    /// <summary>Seconds after the seaport has been opened.</summary>
    public float OpenParticleDelay { get; set; } = 0.75f;

    [NotAuthored] public Dock[] Docks { get; private set; } = [];

    /// <summary>All that is seen of the model. Its docks and ways may be needed for longer than that.</summary>
    public IEnumerable<Renderer> SeaportMeshRenderer => Object.GetBelow<Renderer>();

    /// <summary>
    /// Finds the docks of a model, which has a place "Dock 1" for each ship; below it are places "Parking 1",
    /// and the corners of the ways "Short", "Medium" and "Long".
    /// </summary>
    public static SeaportReferences Of(SceneObject model)
    {
        if (model.Get<SeaportReferences>() is { } known) return known;
        var references = model.Add<SeaportReferences>();
        references.Docks = [.. Below(model, "Dock ").Select(ReadDock)];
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

    private static Dock ReadDock(SceneObject dock) => new(
        dock,
        [.. from type in Enum.GetValues<ShipPathType>()
            where dock.Find(type.ToString()) is not null
            select new ShipPath(type, new([.. dock.Find(type.ToString())!.Children.Select(corner => corner.LocalPosition)]))],
        [.. Below(dock, "Parking ")]);

    private static IEnumerable<SceneObject> Below(SceneObject parent, string name) =>
        parent.Children.Where(child => child.Name.StartsWith(name, StringComparison.Ordinal));
}
