/*
 * Measures the landscape against the start world that stands on it: heights and water under
 * facilities and roads, known spots on the map, the cloud veil, the ground mesh and the plants.
 * Shapes are judged by sampling points or adding up areas, not by comparison with stored results.
 * One Quillow and one LandForm serve the whole class, so a test must only read them. The
 * triangulation test alone needs neither and brings its own grid.
 */
using Client.Country.Land;
using Engine.Drawing;
using Simulation.Collision;
using Simulation.Configuration;

namespace Client.Tests.Country;

public class LandTests
{
    private Quillow _quillow = null!;
    private LandForm _land = null!;

    [OneTimeSetUp]
    public void Open()
    {
        _quillow = new();
        _land = new(Landscape.Load());
    }

    [OneTimeTearDown]
    public void Close() => _quillow.Dispose();

    [Test]
    public void EverythingStandsOnLevelGround()
    {
        foreach (var node in _quillow.World.DataChildFacilityList)
            Assert.That(_land.Height(node.Position.XZ()), Is.Zero, $"{node} stands on a slope or in the water");
    }

    [Test]
    public void TheHazeThinsOutTowardsOpenLandAndHasNoSeamBetweenClosedAreas()
    {
        var (meadows, lake) = (Covering(area: 1), Covering(area: 6));
        // Where two veils overlap, what shines through is multiplied, so the joint opacity is 1 -
        // (1 - a) * (1 - b): two veils of 0.5 give 0.75. Only corners that both veils share can be
        // compared.
        var together = meadows.Keys.Intersect(lake.Keys).Where(place => place.X is > 360 and < 570)
            .Select(place => 1 - (1 - meadows[place]) * (1 - lake[place]));
        // For each X between the bounds this picks the corner with the greatest Z, which is the
        // veil's edge towards open land.
        var northernRim = meadows.GroupBy(corner => corner.Key.X).Where(line => line.Key is > 360 and < 570)
            .Select(line => line.MaxBy(corner => corner.Key.Z)).ToList();

        // The check for emptiness matters, because a range check over no corners at all would
        // pass.
        Assert.That(together, Is.Not.Empty.And.All.InRange(0.6f, 0.92f));
        Assert.That(northernRim.Select(corner => corner.Value), Is.All.LessThan(0.02f));
        Assert.That(northernRim.DistinctBy(corner => corner.Key.Z).Count(), Is.GreaterThan(1), "it is no straight line");

        // Veil vertices are relative to the veil's middle, so that is added back before rounding.
        // Whole numbers make corners of two veils meet under one key. ToDictionary throws on a
        // repeated key, so two corners of one veil mustn't round to the same place.
        Dictionary<(int X, int Z), float> Covering(int area)
        {
            var (middle, veil, _) = CloudCover.Over(_land, area);
            var places = veil.Vertices.ToArray().Select(corner => (Maths.RoundToInt(corner.X + middle.X), Maths.RoundToInt(corner.Z + middle.Z)));
            return places.Zip(veil.Colors.ToArray().Select(color => color.A / 255f)).ToDictionary();
        }
    }

    [Test]
    public void RoadsStayAboveWater()
    {
        const float deck = 0.001f; // the lowest that a road is drawn
        foreach (var road in _quillow.World.Roads)
            for (var t = 0f; t <= 1; t += 0.01f)
            {
                // The road is sampled about a hundred times along its length; something narrower
                // than the gap between two samples can slip through.
                var place = road.GetWorldPoint(t).XZ();
                Assert.That(_land.Height(place), Is.LessThanOrEqualTo(deck), $"{road} runs into a hill at {place}");
                // Deep is negative on dry land, so the water level is compared only in the water
                // and close to its edge, where Deep is above -1.
                if (_land.Deep(place) > -1) Assert.That(_land.WaterLevel(place), Is.LessThan(deck), $"{road} is flooded at {place}");
            }
    }

    [TestCase(617, 815, "land")]
    [TestCase(410, 860, "water")] // Aurora Bay
    [TestCase(460, 430, "water")] // Lake Mirrin
    [TestCase(459, 668, "ford")] // of the Kettle Water
    [TestCase(434, 540, "water")] // the same river farther down
    [TestCase(750, 455, "mountain")]
    [TestCase(20, 20, "water")]
    public void AMapKnowsWhatLiesWhere(float x, float z, string what)
    {
        Vector2 place = new(x, z);
        // The order decides: height first, then dryness, and only wet places are split by their
        // water level. A ford is where the water stands higher than half of SeaLevel.
        var found = _land.Height(place) > 1 ? "mountain" : _land.Deep(place) < 0 ? "land" : _land.WaterLevel(place) > LandForm.SeaLevel / 2 ? "ford" : "water";
        Assert.That(found, Is.EqualTo(what));
    }

    [Test]
    public void TheGroundHasNeitherHolesNorFolds()
    {
        var tiles = LandBuilder.Build(_land);
        float area = 0, under = 0;
        foreach (var mesh in tiles.SelectMany(tile => new[] { tile.Ground, tile.Rock }).OfType<Mesh>())
            for (var i = 0; i < mesh.Triangles.Length; i += 3)
            {
                Vector3 a = mesh.Vertices[mesh.Triangles[i]], b = mesh.Vertices[mesh.Triangles[i + 1]], c = mesh.Vertices[mesh.Triangles[i + 2]];
                // Half the Y of the cross product is the triangle's area seen from above, positive
                // when it faces up. With a at the origin, b = (0, 0, 1) and c = (1, 0, 0) it is
                // 0.5. Upright rock faces add nothing.
                var up = Vector3.Cross(b - a, c - a).Y / 2;
                area += up;
                // Overturned pieces are summed apart, since in the total they would only make the
                // area a little smaller.
                if (up < 0) under -= up;
            }
        Assert.That(under, Is.Zero, "some ground lies upside down");

        // what is dry, counted in squares
        const int step = 4;
        // Each sample stands for a square of 4 by 4, so it adds 16. The shore runs somewhere
        // through the shallows, so the mesh must cover at least the dry squares and at most those
        // plus the squares less than 6 deep.
        float dry = 0, wet = 0;
        for (var x = 40; x < 920; x += step)
            for (var z = 90; z < 970; z += step)
                if (_land.Deep(new(x, z)) is var deep && deep < 0) dry += step * step;
                else if (deep < 6) wet += step * step;
        Assert.That(area, Is.InRange(dry, dry + wet));
    }

    [Test]
    public void PlantsLeaveWaterMountainsAndEachOthersFieldsFree()
    {
        var plants = Planting.Plan(_land).Plants;
        Assert.That(plants, Has.Count.GreaterThan(2000));
        // Plants that aren't round are the fields; round ones must keep 5 units away from a
        // field's centre.
        var fields = plants.FindAll(plant => !plant.IsRound);
        // Models whose names begin with "stepping" are exempt from both checks.
        foreach (var plant in plants.Where(plant => !plant.Model.StartsWith("stepping", StringComparison.Ordinal)))
        {
            Assert.That(_land.Height(plant.At.XZ()), Is.Zero, $"{plant} is no place to grow");
            if (plant.IsRound) Assert.That(fields.Exists(field => (field.At - plant.At).Length < 5), Is.False, $"{plant} grows in a field");
        }
    }

    [Test]
    public void OnlyWhatGivesWayGrowsWhereBuildingsStand()
    {
        // Scenery is tested as a sphere around its place with Size.X as the radius, against the
        // layer of buildings only. Plan returns it apart from Plants, which this test leaves out.
        var inTheWay = Planting.Plan(_land).Scenery.Where(plant => _quillow.World.Colliders.CollidesAll(
            new Sphere(plant.Size.X) { Position = plant.At }, ColliderDataLayer.SandboxBuildings, ignores: null));
        Assert.That(inTheWay, Is.Empty, "such as palms on the seaport's concrete");
    }

    [Test]
    public void TrianglesCoverAnyPlacesOnce()
    {
        // a grid is the hardest case: whole rows lie on one line, and four places on one circle
        List<Vector2> places = [];
        // Twelve by nine places, 3 apart, span 33 by 24, because there is one gap fewer than there
        // are places in a row.
        for (var x = 0; x < 12; x++)
            for (var z = 0; z < 9; z++) places.Add(new(x * 3, z * 3));
        var triangles = Triangulation.Join(places);

        var area = 0f;
        for (var i = 0; i < triangles.Count; i += 3)
        {
            // Only a is a place; b and c are turned into edges that start from it.
            Vector2 a = places[triangles[i]], b = places[triangles[i + 1]] - a, c = places[triangles[i + 2]] - a;
            // The signed area is positive for clockwise triangles: edges b = (0, 3) and c = (3, 0)
            // give 4.5. Zero is let through, so a flat triangle on one line doesn't fail the test.
            var clockwise = (b.Y * c.X - b.X * c.Y) / 2;
            Assert.That(clockwise, Is.GreaterThanOrEqualTo(0));
            area += clockwise;
        }
        // As no triangle counts negative, an overlap pushes the sum above 792 and a gap pulls it
        // below.
        Assert.That(area, Is.EqualTo(33 * 24).Within(0.01));
    }
}
