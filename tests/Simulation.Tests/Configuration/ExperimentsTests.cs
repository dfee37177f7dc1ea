/*
 * Covers how a player's experiment groups are restored from saved data, assigned to a new player
 * and used to pick a value. Each test loads Configured first, because stored groups and enrolment
 * are judged against it.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Configuration;

public class ExperimentsTests
{
    private const string Configured = """
        {
            Experiments: [
                { ID: 'prices', EnrollNewPlayers: true, Groups: [{ ID: 'low' }, { ID: 'high' }] },
                { ID: 'colours', Groups: [{ ID: 'red' }] },
                { ID: 'sounds', EnrollNewPlayers: true, Groups: [{ ID: 'loud' }] }
            ]
        }
        """;

    [Test]
    public void AParticipationThatIsNoLongerConfiguredExpires()
    {
        using var files = new DataFiles();
        files.Load(Configured);

        // The experiment colours is configured but has no group blue, and weather is not
        // configured at all, so both expire. They are appended after the entry that had expired
        // before, the list's ahead of the map's.
        var player = new Experiments.Player(JSON.From<Experiments.Player.Serialized>("""
            {
                Current: { prices: 'high', weather: 'rain' },
                Participations: [{ Experiment: 'prices', Group: 'low' }, { Experiment: 'colours', Group: 'blue' }],
                ParticipationsExpired: ['old']
            }
            """)!);

        // The map is the older form, so the list's group stands.
        Assert.That(JSON.To(new Experiments.Player.Serialized(player)), Is.EqualTo(
            """{"Current":null,"Participations":[{"Experiment":"prices","Group":"low"}],"ParticipationsExpired":["old","colours","weather"]}"""));
    }

    [Test]
    public void NewPlayersJoinWhatIsOpenToThem()
    {
        using var files = new DataFiles();
        files.Load(Configured);
        var data = new Experiments.Player.Serialized();

        data.SetExperimentForNewPlayer();

        // The experiment colours lacks EnrollNewPlayers and is left out; the others follow in
        // configured order.
        Assert.That(data.Participations!.Select(participation => participation.Experiment), Is.EqualTo(["prices", "sounds"]));
        Assert.That(data.Participations![0].Group, Is.AnyOf("low", "high"));
    }

    [TestCase("low", 5)]
    [TestCase("high", 10)]
    [TestCase(null, 10)]
    public void AValueMayDifferByGroup(string? group, int price)
    {
        using var files = new DataFiles();
        files.Load(Configured);
        var player = TestPlayer.OfLevel(1);
        if (group is not null) player.Experiments = new(new() { Participations = [new() { Experiment = "prices", Group = group }] });
        // Only the group low has a value of its own, so high and a player without a participation
        // fall back to 10.
        var wrapper = new Experiments.Parameter.ParameterWrapperV1<int>("prices", 10) { Groups = { new("low", 5) } };

        Assert.That(wrapper.GetForPlayer(player), Is.EqualTo(price));
    }
}
