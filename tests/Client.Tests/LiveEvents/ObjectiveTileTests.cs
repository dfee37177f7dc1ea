/*
 * Checks how event objectives are gathered into tiles for a level 8 company, reading a tile as its
 * name, its points and the number of objectives in it.
 */
using Client.LiveEvents.Objectives;
using Client.Samples;
using Client.Tests.Widgets;
using Simulation.LiveEvents;

namespace Client.Tests.LiveEvents;

public sealed class ObjectiveTileTests : WidgetTest
{
    [Test]
    public void ObjectivesOfOneKindShareATile()
    {
        Sample.Company(level: 8);
        EventObjectiveBaseInfo[] objectives =
        [
            Deliver(EventObjectiveTransportInfo.TargetType.City, 5),
            Deliver(EventObjectiveTransportInfo.TargetType.City, 6),
            Deliver(EventObjectiveTransportInfo.TargetType.Any, 5),
            Deliver(EventObjectiveTransportInfo.TargetType.City, 5),
            new EventObjectiveTransportInfo { Points = 9, Resources = ["Furniture"] },
            .. Enumerable.Range(1, 7)
                .Select(static level => new EventObjectiveCityUpgradeInfo { Points = 5 * level, LevelStart = level, LevelEnd = level }),
            // nobody can enlarge a factory yet
            new EventObjectiveFacilityUpgradeInfo { Points = 50, Level = 2 },
        ];

        var tiles = ObjectiveComposing.Compose(objectives)
            .Select(static tile => $"{tile.GetName()} {tile.GetPointsDisplay()} x{tile.Contents.Count}");

        // Deliveries share a tile when target and points agree: the two City objectives of 5
        // points join, while 6 points or the target Any stand apart. Level-ups join across
        // different points and show the range 5-30, but the seventh opens a tile of its own. The
        // Furniture delivery and the factory upgrade leave no tile.
        Assert.That(tiles, Is.EqualTo(["Deliver to 5 x2", "Deliver to 6 x1", "Deliver to 5 x1", "Level up 5-30 x6", "Level up 35 x1"]));
    }

    private static EventObjectiveTransportInfo Deliver(EventObjectiveTransportInfo.TargetType target, int points) =>
        new() { Type = target, Points = points, Resources = ["Milk"] };
}
