/*
 * Defines the saved form of each system line, nested in the class of the line it stands for.
 * ChatData.Serialized fills these forms from live lines, and ChatData.LoadMessages builds the
 * lines again by looking up the IDs. The fields hold data only, and the time comes from the common
 * base.
 */
using Simulation.Alliances;

namespace Simulation.Chat;

/// <summary>The lines that the game itself writes into an alliance's channel. Players are named by their IDs.</summary>
public abstract partial class ChatSystemMessageData
{
    /// <summary>
    /// Adds no field; it sets the forms of system lines apart from those of players' lines.
    /// </summary>
    public abstract class SerializedSystem : ChatMessageData.SerializedBase;

    public partial class BoosterActivate
    {
        public class Serialized : SerializedSystem
        {
            /// <summary>
            /// The booster's type ID, or empty if the line had none; loading looks it up among the
            /// current AllianceBoosters.
            /// </summary>
            public string Booster = "";
            public string Profile = "";
        }
    }

    public partial class BoosterUpgrade
    {
        public class Serialized : SerializedSystem
        {
            public string Booster = "";
            public string Profile = "";
        }
    }

    public partial class Demote
    {
        public class Serialized : SerializedSystem
        {
            public string Profile = "";

            /// <summary>The new one.</summary>
            public AllianceRole Role;

            public string Target = "";
        }
    }

    public partial class Donate
    {
        public class Serialized : SerializedSystem
        {
            /// <summary>
            /// Stored as the value itself, so loading needs no lookup for it.
            /// </summary>
            public AlliancePrice Donation;
            public string Profile = "";
        }
    }

    public partial class Join
    {
        public class Serialized : SerializedSystem
        {
            public string Profile = "";
        }
    }

    public partial class Kick
    {
        public class Serialized : SerializedSystem
        {
            public string Profile = "";
            public string Target = "";
        }
    }

    public partial class Leave
    {
        public class Serialized : SerializedSystem
        {
            public string Profile = "";
        }
    }

    public partial class LevelUpBooster
    {
        /// <summary>
        /// Has only the inherited time, and loading creates the line without arguments.
        /// </summary>
        public class Serialized : SerializedSystem;
    }

    public partial class LevelUpPerk
    {
        public class Serialized : SerializedSystem;
    }

    public partial class PerkUpgrade
    {
        public class Serialized : SerializedSystem
        {
            /// <summary>
            /// The perk's type ID, or empty if the line had none; loading looks it up among the
            /// current AlliancePerks.
            /// </summary>
            public string Perk = "";
            public string Profile = "";
        }
    }

    public partial class Promote
    {
        public class Serialized : SerializedSystem
        {
            public string Profile = "";

            /// <summary>The new one.</summary>
            public AllianceRole Role;

            /// <summary>
            /// A player's ID like Profile; loading passes Profile first and Target second, so the
            /// two must not be swapped.
            /// </summary>
            public string Target = "";
        }
    }
}
