namespace Simulation.Players;

public static partial class SessionManager
{
    /// <summary>How often and on how many days somebody has played.</summary>
    public class Data
    {
        public int ActiveDays;
        public Timestamp BeginTimestamp;
        public int Count;

        /// <summary>The last pause, until the session goes on.</summary>
        public Timestamp EndTimestamp;

        /// <summary>The player's own date, as "yyyy-MM-dd"; empty before the first.</summary>
        public string LastActiveDay = "";

        public Data() { }

        /// <summary>From a record that is older than this one.</summary>
        public Data(PlayerData.Serialized player)
        {
            BeginTimestamp = player.LastSessionStart;
            Count = player.SessionCounter;
            EndTimestamp = player.LastSessionEnd > player.LastSeen ? player.LastSessionEnd : player.LastSeen;
        }
    }
}
