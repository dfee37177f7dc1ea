/*
 * Keeps a player's experiments as plain ID pairs for storage. One constructor flattens a live
 * Player into them, and Player's own constructor resolves them again; SetExperimentForNewPlayer
 * has to run before that to take effect.
 */
namespace Simulation.Configuration;

public static partial class Experiments
{
    public partial class Player
    {
        public class Serialized
        {
            /// <summary>How old records hold what <see cref="Participations"/> holds now.</summary>
            public SortedDictionary<string, string>? Current;

            public List<ParticipationInfo>? Participations;
            public List<string>? ParticipationsExpired;

            public Serialized() { }

            public Serialized(Player player)
            {
                Participations = [.. player.Participations.Select(participation => new ParticipationInfo { Experiment = participation.Experiment.ID, Group = participation.Group.ID })];
                // The same list object, not a copy, so later additions to the player's list show
                // here too.
                ParticipationsExpired = player.ParticipationsExpired;
            }

            /// <summary>Puts a new player into one group of each experiment that is open to new players.</summary>
            public void SetExperimentForNewPlayer()
            {
                // Pairs are appended without looking for earlier ones; if an experiment ends up
                // listed twice, Player keeps the first.
                Participations ??= [];
                foreach (var experiment in Parameters.Current.Experiments)
                    if (experiment.EnrollNewPlayers)
                        Participations.Add(new() { Experiment = experiment.ID, Group = experiment.Groups.GetRandomElement().ID });
            }

            public class ParticipationInfo
            {
                public string Experiment = "";
                public string Group = "";
            }
        }
    }
}
