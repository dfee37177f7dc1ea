/*
 * Picks the value a player gets under one experiment. A wrapper holds the experiment's ID, values
 * by group ID and a fallback, and GetForPlayer matches them against the player's own
 * participation.
 */
using Simulation.Players;

namespace Simulation.Configuration;

public static partial class Experiments
{
    public partial class Parameter
    {
        public interface IParameterWrapper
        {
            string GetExperimentID();
        }

        /// <summary>A value that differs by group.</summary>
        public class ParameterWrapperV1<T> : IParameterWrapper
        {
            public List<KeyValuePair<string, T?>> Groups = [];
            public string ID = "";

            /// <summary>The value for players outside the experiment.</summary>
            public T Original = default!;

            public ParameterWrapperV1() { }
            public ParameterWrapperV1(string experimentID) => ID = experimentID;

            public ParameterWrapperV1(string experimentID, T original)
            {
                ID = experimentID;
                Original = original;
            }

            public string GetExperimentID() => ID;

            public T GetForPlayer(PlayerData playerData)
            {
                if (!playerData.Experiments.Participations.TryGetValue(ID, out var participation)) return Original;

                // The first entry for the player's group decides. A null there counts as unset and
                // gives Original; for a value type such as int nothing is null, so a stored 0
                // comes back as 0.
                foreach (var (group, value) in Groups)
                    if (group == participation.Group.ID) return value ?? Original;
                return Original;
            }
        }
    }
}
