using Client.Country;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>The yard between a road and a building. Vehicles that come to load and those that come to unload each take its places in turn.</summary>
public sealed class RoadLoadingStation : Component, IRoadSnapTarget
{
    private const float BayWidth = 2.3f, BayMiddle = 0.7f, Kerb = 0.35f, Depth = 3.7f; // metres, as the yards are painted

    private int _loadingNext, _unloadingNext;
    private RoadPaving _paving = null!;
    private float _width;

    public List<SceneObject> LoadingSlots = [];
    public List<SceneObject> UnloadingSlots = [];

    [NotAuthored] public bool IsSnapped { get; private set; }

    /// <summary>A yard from the pool.</summary>
    /// <param name="bays">Vehicles that can be served at once.</param>
    public static RoadLoadingStation Take(int bays)
    {
        var yard = FPool.GetObject(ObjectParams.Current.FacilityLoadUnloadStationsTemplates[bays - 1]?.Load(), trackObject: true)!;
        yard.SetParent(ClientGlobalSceneObjects.Junctions);
        if (yard.Get<RoadLoadingStation>() is { } known) return known;
        var station = yard.Add<RoadLoadingStation>();
        station.Furnish(bays);
        return station;
    }

    /// <summary>Lets the roads of its building run into it, once it lies in its place.</summary>
    public void Pave(SandboxDataChildNode building) => _paving.LayYard(building, new(_width, Depth));

    public SceneObject GetNextSlot(bool hasCargo, bool moveIndex) => hasCargo
        ? Take(UnloadingSlots, ref _unloadingNext, moveIndex)
        : Take(LoadingSlots, ref _loadingNext, moveIndex);

    public bool IsSnapValid() => true;
    public void OnSnapReceived(Vector3 from) => IsSnapped = true;
    public void OnSnapReleased() => IsSnapped = false;
    public int GetID() => -1;
    public List<IRoadSnapTarget>? GetRelatedTargets() => null;
    public float GetColliderSize() => 10;
    public bool HasLoadingStation() => false;

    /// <summary>A place in each bay, and one on either side for those that wait. Whoever unloads begins at the other end.</summary>
    private void Furnish(int bays)
    {
        (_paving, _width) = (RoadPaving.Create(Object), bays * BayWidth + 2 * Kerb);
        for (var i = 0; i < bays; i++) LoadingSlots.Add(AddSlot((i - (bays - 1) / 2f) * BayWidth));
        UnloadingSlots.AddRange(LoadingSlots.AsEnumerable().Reverse());
        var beside = (bays + 1) / 2f * BayWidth;
        SceneObject left = AddSlot(-beside), right = AddSlot(beside);
        LoadingSlots.AddRange([left, right]);
        UnloadingSlots.AddRange([right, left]);
    }

    private SceneObject AddSlot(float x) => new("slot", Object) { LocalPosition = new(x, 0, BayMiddle) };

    private static SceneObject Take(List<SceneObject> slots, ref int next, bool moveIndex)
    {
        var slot = slots[next];
        if (moveIndex) next = (next + 1) % slots.Count;
        return slot;
    }
}
