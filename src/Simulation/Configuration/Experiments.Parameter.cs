using System.Collections.ObjectModel;

namespace Simulation.Configuration;

/// <summary>Tests that show different groups of players different values.</summary>
public static partial class Experiments
{
    public partial class Parameter
    {
        /// <summary>New players take part.</summary>
        public bool EnrollNewPlayers;

        public Group.GroupKeyedCollection Groups = [];
        public string ID = "";

        public class Group
        {
            /// <summary>The group's label for the analytics service.</summary>
            public string GameAnalytics = "";

            public string ID = "";

            public class GroupKeyedCollection : KeyedCollection<string, Group>
            {
                protected override string GetKeyForItem(Group item) => item.ID;
            }
        }

        public class ParameterDataKeyedCollection : KeyedCollection<string, Parameter>
        {
            protected override string GetKeyForItem(Parameter item) => item.ID;
        }
    }
}
