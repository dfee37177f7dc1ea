/*
 * Samples the land's height and its distance from the shores at scattered places, joins them to
 * triangles and sorts these by square into meshes for ground, rock and water. Both surfaces take
 * the same path, each with a Scatter of its own: the places that matter most go in first,
 * Triangulation joins them, and a triangle goes to the tile under its middle. The water's corners
 * are joined on another thread while the ground is laid, but only the calling thread fills the
 * tiles.
 */
namespace Client.Country.Land;

/// <summary>Makes meshes from the form of the land: wide triangles where it is level, small ones along shores and on mountains.</summary>
public sealed class LandBuilder(LandForm form)
{
    private const float TileSize = 80;
    private const float OpenSea = 2400, OpenSeaTileSize = 480; // as far out as anybody can look, in larger squares
    private const float Seabed = -1.6f; // nobody sees the ground below

    private static readonly Vector2 Low = new(40, 90), High = new(920, 970);
    private static readonly Color Shallow = new Color32(0x7A, 0xDB, 0xF2), Middle = new Color32(0x4F, 0xC3, 0xEC), Deep = new Color32(0x2B, 0xA6, 0xE0);

    private readonly Dictionary<(bool IsOnMap, int X, int Z), (Facets Ground, Facets Rock, Facets Water)> _tiles = [];

    public static List<LandTile> Build(LandForm form)
    {
        var builder = new LandBuilder(form);
        var water = Task.Run(builder.JoinWater);
        builder.LayGround();
        builder.LayWater(water.Result);
        // The tiles are complete by now, so their meshes can be made side by side. A kind without
        // any triangles becomes null.
        return [.. builder._tiles.Values.AsParallel().AsOrdered().Select(tile =>
            new LandTile(Finish(tile.Ground, "ground"), Finish(tile.Rock, "rock"), Finish(tile.Water, "water")))];

        static Engine.Drawing.Mesh? Finish(Facets facets, string name) => facets.IsEmpty ? null : facets.ToMesh(name);
    }

    /// <summary>
    /// Whatever comes first keeps its place, as Scatter turns away latecomers: rows along the
    /// banks, then summits and rims, then the fine filling, and the coarse one where 3 m of room is
    /// left.
    /// </summary>
    private void LayGround()
    {
        var places = new Scatter();
        // ShoreHeight takes the lowest of all banks, so a row is dropped where other water cuts
        // through it: at height 0 across a river bed at -1.15 it is off by 1.15, far over 0.1.
        foreach (var bank in form.Banks)
            foreach (var (outwards, height) in bank.Slope)
                foreach (var place in bank.Row(outwards))
                    if (MathF.Abs(form.ShoreHeight(place) - height) < 0.1f) places.TryAdd(place, 0.9f);
        foreach (var corner in form.Peaks.SelectMany(peak => peak.Corners())) places.TryAdd(corner, 0.8f);
        foreach (var (at, inwards) in form.MountainRims)
            foreach (var up in (ReadOnlySpan<float>)[0, 2.4f]) places.TryAdd(at + inwards * up, 1.6f);
        places.Fill(Low, High, 3.4f, 2.4f, place => form.Mountain(place) > 1 || form.Height(place) is < -0.05f and > Seabed);
        places.Fill(Low, High, 5, 3, place => form.Height(place) >= 0);

        // The triangles refer to places by index, so the corners must stay in the same order.
        var corners = places.Places.AsParallel().AsOrdered().Select(place => new Vector3(place.X, form.Height(place), place.Y)).ToArray();
        var triangles = Triangulation.Join(places.Places);
        for (var i = 0; i < triangles.Count; i += 3) LayGround(corners[triangles[i]], corners[triangles[i + 1]], corners[triangles[i + 2]]);
    }

    /// <summary>
    /// Sorts by height: corners at -0.3, 0 and 0 make a beach, three at 0 make grass, and 0, 0 and
    /// 0.3 have their middle at 0.1 and make rock.
    /// </summary>
    private void LayGround(Vector3 a, Vector3 b, Vector3 c)
    {
        if (MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) < Seabed) return;
        var middle = (a + b + c) / 3;
        var place = middle.XZ();
        var tile = TileAt(place);
        if (MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) < -0.02f && middle.Y < 0.3f) tile.Ground.Add(a, b, c, GroundLook.Beach(place, middle.Y));
        else if (middle.Y < 0.02f) tile.Ground.Add(a, b, c, form.Ground.Grass(place, form.Wood(place) > 0));
        else tile.Rock.Add(a, b, c, form.Ground.Rock(place, middle.Y, form.Peaks.MaxBy(peak => peak.HeightAt(place))));
    }

    /// <summary>
    /// The row at -1.3 lies under the land, so that the water reaches in beneath the shore and
    /// leaves no gap. Corners grow sparser outwards: 0.9 m apart at the edge, 12.3 m in the row at
    /// 38.
    /// </summary>
    private (List<Vector2> Places, List<int> Triangles) JoinWater()
    {
        // a row of corners for each step of the colour, close together where foam follows the shore
        ReadOnlySpan<float> rows = [-1.3f, 0, 1.2f, 3, 6, 10, 16, 25, 38];
        var places = new Scatter();
        foreach (var bank in form.Banks)
            foreach (var deep in rows)
                foreach (var place in bank.Row(bank.WaterLine + deep))
                    if (MathF.Abs(form.Deep(place) - deep) < 0.25f) places.TryAdd(place, 0.9f + MathF.Max(0, deep) * 0.3f);
        places.Fill(Low, High, 3, 1.9f, place => form.Deep(place) is > -1 and < 5);
        places.Fill(Low - Vector2.One * 60, High + Vector2.One * 60, 26, 13, place => form.Deep(place) > 10);
        places.Fill(Low - Vector2.One * OpenSea, High + Vector2.One * OpenSea, OpenSeaTileSize / 2, OpenSeaTileSize / 4, place => form.Deep(place) > 50);
        return (places.Places, Triangulation.Join(places.Places));
    }

    private void LayWater((List<Vector2> Places, List<int> Triangles) water)
    {
        var deep = water.Places.AsParallel().AsOrdered().Select(form.Deep).ToArray();
        var corners = water.Places.Select((place, i) => (new Vector3(place.X, form.WaterLevel(place), place.Y), Look(deep[i], form.IsRiver(place)))).ToArray();
        for (var i = 0; i < water.Triangles.Count; i += 3)
        {
            int a = water.Triangles[i], b = water.Triangles[i + 1], c = water.Triangles[i + 2];
            // Drops what lies wholly under land; one corner nearer to the water than 0.9 m keeps
            // the triangle.
            if (MathF.Max(deep[a], MathF.Max(deep[b], deep[c])) < -0.9f) continue;
            TileAt((water.Places[a] + water.Places[b] + water.Places[c]) / 3).Water.Add([corners[a], corners[b], corners[c]]);
        }
    }

    /// <summary>Alpha tells how near the shore is: foam goes by it.</summary>
    private static Color Look(float deep, bool isRiver)
    {
        // Both halves give Middle at 8, so the colour has no seam there. A river 1.5 m out counts
        // as 6.5, which gives alpha 0.65 instead of 0.15.
        var color = deep < 8 ? Color.Lerp(Shallow, Middle, (deep - 1) / 7) : Color.Lerp(Middle, Deep, (deep - 8) / 18);
        // waves don't run towards the banks of rivers
        var shore = isRiver && deep > 0.5f ? 0.5f + (deep - 0.5f) * 6 : deep;
        return color.WithAlpha(Maths.Clamp01(shore / 10));
    }

    private (Facets Ground, Facets Rock, Facets Water) TileAt(Vector2 place)
    {
        // IsOnMap belongs to the key because the two sizes of squares share numbers: 500 / 80 and
        // 3000 / 480 both come to 6.
        var isOnMap = place.X > Low.X && place.X < High.X && place.Y > Low.Y && place.Y < High.Y;
        var size = isOnMap ? TileSize : OpenSeaTileSize;
        var at = (isOnMap, Maths.FloorToInt(place.X / size), Maths.FloorToInt(place.Y / size));
        if (!_tiles.TryGetValue(at, out var tile)) _tiles[at] = tile = (new(), new(), new());
        return tile;
    }
}
