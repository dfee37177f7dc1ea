namespace Client.Cameras;

/// <summary>The kinds of things on the map that hear taps.</summary>
[Flags]
public enum RaycastFlags
{
    None = 0,
    Vehicle = 1,
    City = 2,
    Terrain = 4,
    Facility = 8,
    BusStop = 16,
    GasStation = 32,
    Building = 64,
    PlaceableBuilding = 128,
    Warehouse = 256,
    RoadSpline = 512,
    DoubleTap = 1024,
    Seaport = 2048,
    All = 4095,
}
