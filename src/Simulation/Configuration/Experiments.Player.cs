/*
 * Turns stored experiment and group IDs into links to the current configuration. The constructor
 * sends each stored pair through Resolve, which adds either a Participation or an expired ID, so
 * Parameters.Current must be loaded first.
 */
using System.Collections.ObjectModel;

namespace Simulation.Configuration;

public static partial class Experiments
{
    /// <summary>The experiments that a player takes part in.</summary>
    public partial class Player
    {
        public Participation.ParticipationKeyedCollection Participations = [];

        /// <summary>Experiments of the player that are no longer configured.</summary>
        public List<string> ParticipationsExpired;

        public Player(Serialized data)
        {
            ParticipationsExpired = data.ParticipationsExpired ?? [];
            // The newer form goes first because the first group counts: with A in x here and A in
            // y under Current, the player stays in x.
            foreach (var stored in data.Participations ?? []) Resolve(stored.Experiment, stored.Group);
            foreach (var (experiment, group) in data.Current ?? []) Resolve(experiment, group);
        }

        private void Resolve(string experimentID, string groupID)
        {
            // An experiment that is still configured also expires for the player when the stored
            // group is gone from it.
            if (!Parameters.Current.Experiments.TryGetValue(experimentID, out var experiment) || !experiment.Groups.TryGetValue(groupID, out var group))
                ParticipationsExpired.Add(experimentID);
            // A record may name an experiment twice; the first group counts.
            else if (!Participations.Contains(experimentID))
                Participations.Add(new() { Experiment = experiment, Group = group });
        }

        public class Participation
        {
            public Parameter Experiment = null!;
            public Parameter.Group Group = null!;

            public class ParticipationKeyedCollection : KeyedCollection<string, Participation>
            {
                /// <summary>
                /// Read on adding, so Experiment must be set by then.
                /// </summary>
                protected override string GetKeyForItem(Participation item) => item.Experiment.ID;
            }
        }
    }
}
