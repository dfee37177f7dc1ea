/*
 * Checks effects laid over the world: fading to grey, borders, rings, clouds over closed areas and
 * arrows on boosted roads. Most tests add a component to a bare scene object, let the host run
 * where time matters, and then read the mesh, the renderer's values or the global shader values.
 * Those globals outlive a test, so Close resets them. Tests that need a company build a Quillow of
 * their own.
 */
using Client.Country;
using Client.Views.Roads;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Collision;

namespace Client.Tests.Country;

public class WorldLookTests
{
    private TestHost _host = null!;
    private SceneObject _object = null!;

    [SetUp]
    public void Open()
    {
        _host = new();
        _object = new("thing");
    }

    [TearDown]
    public void Close()
    {
        _host.Dispose();
        Shading.Reset();
    }

    [Test]
    public void TheWorldFadesToGreyAndBack()
    {
        var gray = _object.Add<GrayOutController>();
        gray.ChangeGrayOut(true);
        _host.Run(0.25f);
        // Half of the full 0.8 after a quarter of a second fits a fade that takes about half a
        // second.
        Assert.That(gray.Filter, Is.EqualTo(0.4f).Within(0.05f));

        gray.ChangeGrayOut(true); // asked again it goes on
        // Together with the first quarter second this completes the fade. Had the second call
        // started it afresh, 0.3 seconds would reach only about 0.48.
        _host.Run(0.3f);
        Assert.That(Shading.Globals.GetFloat(Shading.GrayoutFilter), Is.EqualTo(0.8f).Within(1e-4f));

        gray.IsDisableGrayOutWorld = true;
        gray.ChangeGrayOut(true); // refused, and the colours come back
        // The refused call must lead to zero, not just leave the filter at 0.8, and the run is
        // long enough for the whole way back.
        _host.Run(0.6f);
        Assert.That(Shading.Globals.GetFloat(Shading.GrayoutFilter), Is.Zero);
    }

    [Test]
    public void AFadeThatTurnsRoundBeginsAtItsFullValue()
    {
        var gray = _object.Add<GrayOutController>();
        gray.StartGrayOut();
        _host.Run(0.1f);
        gray.EndGrayOut();
        _host.Frame();
        // After 0.1 seconds the filter has only reached about 0.16, yet the way back starts from
        // 0.8, so one frame later it is still above 0.7.
        Assert.That(gray.Filter, Is.GreaterThan(0.7f));
    }

    [Test]
    public void OneThingStaysInColour()
    {
        MeshRenderer first = new SceneObject("first", _object).Add<MeshRenderer>(), second = new SceneObject("second", _object).Add<MeshRenderer>();
        // An inactive renderer must be switched too, and its own _Color must survive, so the
        // helper may add its value but not replace the others.
        second.Object.SetActive(false);
        second.Values.Set("_Color", 0.5f);
        var helper = _object.Add<GrayoutHelper>();

        helper.ToggleGrayout(true, GrayoutHelper.AppliesTo.NewOnly);
        Assert.That((Switch(first), Switch(second), second.Values.GetFloat("_Color")), Is.EqualTo((0f, 0f, 0.5f)));

        // Destroying a renderer that the helper already knows shows that the next toggle copes
        // with it.
        first.Object.Destroy();
        var third = new SceneObject("third", _object).Add<MeshRenderer>();
        helper.ToggleGrayout(false, GrayoutHelper.AppliesTo.NewOnly);
        Assert.That(Switch(second), Is.EqualTo(1));
        Assert.That(third.Values.Has(GrayoutHelper.GrayoutID), Is.False, "it came later");

        // The helper keeps the renderers it has found; only after a reset does it pick up the
        // third. Reapplying then uses the latest state, which is off and is written as 1.
        helper.ResetRenderers();
        helper.ReapplyGrayout();
        Assert.That(Switch(third), Is.EqualTo(1));

        // The fallback of -1 sets a value that was never written apart from the 0 and 1 that the
        // helper writes.
        static float Switch(Renderer renderer) => renderer.Values.GetFloat(GrayoutHelper.GrayoutID, -1);
    }

    /// <summary>
    /// Two points give four vertices either way. Open, they make one stretch of two triangles;
    /// closed, the way back adds two more on the same vertices.
    /// </summary>
    [TestCase(false, 2)]
    [TestCase(true, 4)]
    public void ABorderJoinsItsEnds(bool closed, int triangles)
    {
        var border = _object.Add(new BorderRenderer { MeshFilter = _object.Add<MeshRenderer>(), Path = new([new(0, 0, 0), new(0, 0, 10)], closed: closed) });
        var mesh = ((BorderRenderer)border).MeshFilter.Mesh!;
        Assert.That((mesh.VertexCount, mesh.Triangles.Length / 3), Is.EqualTo((4, triangles)));
        // The path runs along Z, so the first two vertices lie one unit to either side of its
        // start.
        if (!closed) Assert.That((mesh.Vertices[0], mesh.Vertices[1]), Is.EqualTo((new Vector3(-1, 0, 0), new Vector3(1, 0, 0))));
    }

    [Test]
    public void EveryOutlineHasOneBorder()
    {
        var strip = new SceneObject("strip", _object);
        var template = (BorderRenderer)strip.Add(new BorderRenderer { MeshFilter = strip.Add<MeshRenderer>() });
        _object.Add(new BorderColliders { Template = template });
        Shape outline = new() { Points = [new(0, 0, 0), new(9, 0, 0), new(9, 0, 9)] };

        // The counts shrink and grow again, so leftover borders must go and missing ones must come
        // back. The template serves as one of the borders: three outlines mean the template and
        // two copies.
        foreach (var count in (int[])[3, 1, 2])
        {
            BorderColliders.Create([.. Enumerable.Repeat(outline, count)]);
            var borders = _object.GetBelow<BorderRenderer>(evenInactive: true);
            Assert.That((borders.Count, borders.Contains(template)), Is.EqualTo((count, true)));
            // New borders stay hidden until Toggle shows them.
            Assert.That(borders.Exists(border => border.Object.ActiveSelf), Is.False);
        }
        BorderColliders.Toggle(true);
        // Without evenInactive only active borders are found, so this counts those that Toggle has
        // shown, for the two outlines of the last round.
        Assert.That(_object.GetBelow<BorderRenderer>(), Has.Count.EqualTo(2));
    }

    /// <summary>
    /// In these cases the segments number radius times resolution, halved when dashed: 10 * 10 / 2
    /// = 50. A ring too coarse for its dashes gets fewer, so 7 steps leave 3 of 5.
    /// </summary>
    [TestCase(1, 3, false, 5, 3, 1)]
    [TestCase(1, 7, true, 5, 3, 3)]
    [TestCase(10, 10, true, 5, 50, 5)]
    public void ARingIsFullOrBeginsWithAGap(float radius, int resolution, bool dashed, int dashes, int segments, int dashesLeft)
    {
        var ring = (CircleRenderer)_object.Add(new CircleRenderer { Radius = radius, Resolution = resolution, Dashed = dashed, DashCount = dashes });
        _host.Frame();
        var mesh = _object.Get<MeshRenderer>()!.Mesh!;
        // Six indices make one segment of two triangles. The comparer allows the segments to be
        // off by one but wants the dash count exact.
        Assert.That((mesh.Triangles.Length / 6, ring.DashCount),
            Is.EqualTo((segments, dashesLeft)).Using<(int, int)>((a, b) => Math.Abs(a.Item1 - b.Item1) <= 1 && a.Item2 == b.Item2));
        // A full ring has its first vertex straight ahead at Z = radius; a dashed one begins with
        // the gap, so its first vertex lies farther round.
        Assert.That(mesh.Vertices[0].Z == radius, Is.Not.EqualTo(dashed), "where the first piece begins");
    }

    [Test]
    public void ClosedAreasLieUnderCloudsWithTheirLevel()
    {
        using var quillow = new Quillow(level: 5); // the first two areas are open
        var markers = new SceneObject("markers");
        var container = (LevelMarkersContainer)markers.Add(new LevelMarkersContainer { Canvas = markers.Add<UiCanvas>(), Raycaster = markers.Add<HitReceiver>() });
        for (var i = 0; i < 3; i++)
        {
            var shield = new SceneObject("shield", markers);
            container.LevelMarkers.Add(new() { CloudSceneObject = new("cloud"), LevelMarkerObject = shield, TextObject = TextStyle.Body.Write(shield) });
        }
        // Init is static and isn't handed a container, so the container and its markers must be in
        // place before the call.
        LevelMarkersContainer.Init();

        // The markers get the levels 1, 4 and 7. At level 5 only the last is still closed, so it
        // alone shows its cloud and shield.
        Assert.That(container.LevelMarkers.Select(marker => (marker.TextObject.Text, marker.CloudSceneObject!.ActiveSelf, marker.LevelMarkerObject.ActiveSelf)),
            Is.EqualTo(new[] { ("1", false, false), ("4", false, false), ("7", true, true) }));
        LevelMarkersContainer.SetInteractable(false);
        Assert.That(container.Raycaster.Enabled, Is.False);
    }

    [Test]
    public void ABoostedRoadLosesAllItsArrowsAtOnce()
    {
        using var quillow = new Quillow();
        TemplateBook.Register();
        var controller = _object.Add<RoadBoosterController>();
        var view = (RoadSpline)new SceneObject("road").Add(new RoadSpline { Data = quillow.World.Roads[0] });
        controller.EnableSpeedBoosterSimple(view);
        controller.EnableSpeedBoosterSimple(view);
        Assert.That(CountStrips(), Is.EqualTo(2));
        // One call takes away whatever the two calls above have put up and returns true; the next
        // finds nothing left and returns false.
        Assert.That((controller.DisableSpeedBooster(view), controller.DisableSpeedBooster(view)), Is.EqualTo((true, false)));
        Assert.That(CountStrips(), Is.Zero);

        // Strips are known by their mesh's name alone, so the text must match the one that the
        // road code gives them.
        static int CountStrips() => Stage.FindAll<MeshRenderer>().Count(renderer => renderer.Mesh?.Name == "Generated Road Lane Mesh");
    }
}
