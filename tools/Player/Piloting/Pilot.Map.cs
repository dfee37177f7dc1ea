using System.Globalization;
using Client.Cameras;
using Client.Diagnostics.Checks;
using Client.Views;
using Engine.Cameras;
using Engine.Interface;
using Engine.Interface.Surveys;
using Engine.Pointing;
using Engine.Running;
using Engine.Typing;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Player.Piloting;

/// <summary>Things and places on the map. The view is moved with the arrow keys, which no tool takes for anything else.</summary>
public sealed partial class Pilot
{
    /// <summary>Before a name, type or ID of a thing on the map ("@Merribrook", "@BusStop#2", "@1005"), or a place ("@617,790").</summary>
    public const char MapMark = '@';

    /// <summary>The share of the picture's size, from its middle, within which a place is well in view.</summary>
    private const float Middle = 0.1f;

    private const float LongestPan = 30;

    private Camera View => CameraScript.Current?.MainCamera ?? throw Fail("There is no map");

    /// <summary>Moves the view there if it must, and fails if something else takes the click.</summary>
    public void Click(SandboxDataChildEntity entity) => Click(Locate(entity), $"the click on {Name(entity)}");

    /// <summary>Clicks what hangs over a thing on the map.</summary>
    public void Click(SandboxDataChildEntity entity, string query) => Click(LocateOver(entity, query), $"the click on \"{query}\" over {Name(entity)}");

    /// <summary>Whatever stands there. Fails if the interface is in the way.</summary>
    public void ClickGround(Vector3 place) => Click(Locate(place), $"the click on the map at {place}");

    /// <summary>Through places on the map, which must fit into the view together.</summary>
    public void DragGround(Vector3 from, params Vector3[] way)
    {
        LookAt(way.Aggregate(from, (sum, place) => sum + place) / (way.Length + 1));
        if (way.Prepend(from).Any(place => !IsInWindow(place))) throw Fail("The places of the drag don't fit into the view together");
        Hold(Locate(from));
        foreach (var place in way) Host.DragTo(View.WorldToScreen(place), FramesOfADrag);
        LetGo();
    }

    /// <summary>Brings a place near the middle of the window, as far as the view can go.</summary>
    public void LookAt(Vector3 place) => PanTo(place);

    public void LookAt(string query) => PanTo(FindPlace(query));

    /// <summary>Where a thing on the map is, or the place that two numbers name.</summary>
    public Vector3 FindPlace(string query) => query.TrimStart(MapMark).Split(',') is [var x, var z]
        ? new(float.Parse(x, CultureInfo.InvariantCulture), 0, float.Parse(z, CultureInfo.InvariantCulture))
        : PlaceOf(FindEntity(query));

    /// <summary>Where a place shows now.</summary>
    public Vector2 PixelOf(Vector3 place) => Lookout.Flip(View.WorldToScreen(place));

    /// <summary>The same, after moving the view if the place is outside it or under the interface.</summary>
    public Vector2 Locate(Vector3 place)
    {
        if (!IsFree()) PanTo(place);
        if (TryPlayUntil(IsFree, LongestWait)) return PixelOf(place);
        throw Fail($"The map at {place} can't be reached: {NameCover(View.WorldToScreen(place))}");

        // The points of a tool hang in the world, and are meant.
        bool IsFree() => IsInWindow(place) && Pointer.RaycastAll(View.WorldToScreen(place)) is not [{ Distance: 0 }, ..];
    }

    public Vector2 Locate(SandboxDataChildEntity entity)
    {
        for (var waited = 0f; ; waited += Glance)
        {
            if (entity.GetClientScript() is { IsVisible: true } view)
            {
                if (FindPixel(view) is { } pixel) return Lookout.Flip(pixel);
                if (waited > 1) PartSigns(View.WorldToScreen(PlaceOf(entity)));
                if (PanTo(PlaceOf(entity))) waited += 1;
            }
            if (waited > LongestWait)
                throw Fail(entity.GetClientScript() is { IsVisible: true }
                    ? $"{Name(entity)} can't be clicked: {NameCover(View.WorldToScreen(PlaceOf(entity)))}"
                    : $"{Name(entity)} doesn't show on the map");
            Play(Glance);
        }
    }

    /// <param name="query">See <see cref="MapMark"/>. Among several, those in open areas come first.</param>
    public SandboxDataChildEntity FindEntity(string query)
    {
        query = query.TrimStart(MapMark);
        var (name, number) = query.Split('#') is [var first, var second] ? (first, int.Parse(second, CultureInfo.InvariantCulture)) : (query, 1);
        return World.DataChildEntityList.Union(World.VehicleList).Union(World.BrokenVehicles)
            .Where(entity => GetNames(entity).Contains(name, StringComparer.OrdinalIgnoreCase))
            .OrderByDescending(entity => World.GetArea(PlaceOf(entity)) is { Unlocked: true })
            .ElementAtOrDefault(number - 1) ?? throw Fail($"There is no \"{query}\" on the map");

        static string[] GetNames(SandboxDataChildEntity entity) => [$"{entity.ID}", entity.GetLocalizedName(), entity.TypeName, KindOf(entity)];
    }

    /// <summary>Everything that stands in the view, with places as in a picture.</summary>
    public string DescribeMap() => string.Concat(ListThingsInView().Select(thing => FormattableString.Invariant(
        $"  {PixelOf(thing.Place).X,4:F0} {PixelOf(thing.Place).Y,4:F0}  {Name(thing.Entity)} at {MapMark}{thing.Place.X:F0},{thing.Place.Z:F0}\n")));

    internal IEnumerable<(SandboxDataChildEntity Entity, Vector3 Place)> ListThingsInView() => World.DataChildEntityList.Union(World.BrokenVehicles)
        .Where(entity => entity is not RoadJunctionData && entity.GetClientScript() is { IsVisible: true } && IsInWindow(PlaceOf(entity)))
        .Select(entity => (entity, PlaceOf(entity)));

    private static string KindOf(SandboxDataChildEntity entity) => entity.GetType().Name.Replace("Data", "");
    private static string Name(SandboxDataChildEntity entity) =>
        $"{MapMark}{entity.ID} ({$"{KindOf(entity)} {entity.GetLocalizedName().ReplaceLineEndings(" ")}".Trim()})";
    private static Vector3 PlaceOf(SandboxDataChildEntity entity) =>
        entity is RoadData road ? road.GetWorldPoint(0.5f) : entity.GetClientScript()?.WorldPosition ?? entity.Position;

    private static string NameCover(Vector2 pixel) =>
        !ScreenSurvey.Window.Contains(pixel) ? "the view can't be moved there"
            : Reach.FindHit(pixel) is { } hit ? $"{PartNames.PathOf(hit)} takes the click"
            : "nothing takes the click";

    private bool IsInWindow(Vector3 place) => View.WorldToViewport(place) is { X: > 0.02f and < 0.98f, Y: > 0.02f and < 0.98f };

    private Vector2 LocateOnMap(string query)
    {
        var parts = query[1..].Split(Lookout.Near, 2);
        if (parts[0].Contains(',')) return Locate(FindPlace(query));
        return parts is [var name, var over] ? LocateOver(FindEntity(name), over) : Locate(FindEntity(parts[0]));
    }

    /// <summary>Finds the nearest to the entity of all things on the map that the query names, if that is near at all.</summary>
    private Vector2 LocateOver(SandboxDataChildEntity entity, string query)
    {
        PanTo(PlaceOf(entity));
        return Locate($"{query}\" over \"{Name(entity)}", look =>
            [.. look.Find(query).Where(target => target.IsOnMap && Distance(target) < Screen.Size.Y / 3).OrderBy(Distance).Take(1)]);

        float Distance(Target target) => Vector2.Distance(target.Box.Center, View.WorldToScreen(PlaceOf(entity)));
    }

    private Vector2? FindPixel(DataChildComponent view)
    {
        var pixels = view.GetData() is RoadData road
            ? Enumerable.Range(0, 17).Select(i => (Vector2)View.WorldToScreen(road.GetWorldPoint(0.5f + (i % 2 == 0 ? i : -i - 1) / 40f)))
            : view.Object.GetBelow<Collider>().SelectMany(collider => Reach.Spread(Enclose(collider.Bounds)));
        return pixels.Where(pixel => ScreenSurvey.Window.Contains(pixel) && Reach.FindTaker(Reach.FindHit(pixel))?.IsWithin(view.Object) == true)
            .Cast<Vector2?>().FirstOrDefault();

        Rect Enclose(Bounds bounds)
        {
            Vector2 low = View.WorldToScreen(bounds.Min), high = View.WorldToScreen(bounds.Max);
            return new Rect(low.X, low.Y, 0, 0).Around(new(high.X, high.Y, 0, 0));
        }
    }

    /// <summary>Signs hang over a short road as long as the view is far away.</summary>
    private void PartSigns(Vector2 pixel)
    {
        if (Reach.FindHit(pixel)?.GetAbove<UiCanvas>()?.Root.IsWorld == true) Host.Wheel(pixel, 1);
    }

    /// <returns>Whether the view has moved.</returns>
    private bool PanTo(Vector3 place)
    {
        var start = View.Object.Position;
        for (var panned = 0f; panned < LongestPan; panned += FrameLength)
        {
            var before = View.Object.Position;
            if (!Steer(place)) break;
            Host.Frame();
            // The edge of the country, or somebody holds the view.
            if (panned > Glance && Vector3.Distance(before, View.Object.Position) < 0.05f) break;
        }
        foreach (var key in (KeyboardKey[])[KeyboardKey.Left, KeyboardKey.Right, KeyboardKey.Up, KeyboardKey.Down]) Keyboard.KeyUp(key);
        if (View.Object.Position == start) return false;

        var last = start;
        TryPlayUntil(() => Vector3.Distance(last, last = View.Object.Position) < 0.01f, 2);
        return true;
    }

    /// <summary>False when it is near enough. The ground is asked, not the picture: a far place may lie behind the lens.</summary>
    private bool Steer(Vector3 place)
    {
        var lens = View.Object;
        var way = (place - CameraScript.Instance.Object.Position).X0Z();
        var near = Middle * 2 * -CameraScript.Instance.CurrentDistance * MathF.Tan(View.FieldOfView * MathF.PI / 360);
        var (sideways, onwards) = (Vector3.Dot(way, lens.Right), Vector3.Dot(way, lens.Forward.X0Z().Normalized));
        return Set(KeyboardKey.Right, sideways > near) | Set(KeyboardKey.Left, sideways < -near)
            | Set(KeyboardKey.Up, onwards > near) | Set(KeyboardKey.Down, onwards < -near);

        static bool Set(KeyboardKey key, bool isHeld)
        {
            if (!isHeld) Keyboard.KeyUp(key);
            else if (!Keyboard.IsHeld(key)) Keyboard.KeyDown(new(key));
            return isHeld;
        }
    }
}
