/*
 * Answers questions about an alliance afresh from its members, applications and currencies at each
 * call and stores nothing; the register's search and the handovers and applications in Memberships
 * build on them.
 */
using Server.Society.Companies;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Server.Society.Alliances;

/// <summary>Questions to an alliance that only the server asks.</summary>
internal static class AllianceExtensions
{
    extension(AllianceData alliance)
    {
        // Throws if no member is CEO, so an alliance that has been emptied can't be asked.
        public string Head => alliance.Members.Values.First(member => member.Role == AllianceRole.CEO).Profile.ID;
        public List<string> Bots => [.. alliance.Members.Keys.Where(Bot.Owns)];
        public bool HasPlayers => !alliance.Members.Keys.All(Bot.Owns);
        public bool IsFull => alliance.Members.Count >= alliance.GetMemberCap();

        public bool HasApplicationOf(string id) => alliance.Applications.Exists(application => application.Profile.ID == id);

        /// <summary>At once, or after an application.</summary>
        public bool WouldTake(int level) =>
            alliance.EnlistmentMode != AllianceEnlistmentMode.Closed && level >= alliance.EnlistmentLevelRequirement && !alliance.IsFull;

        /// <summary>As much of it as the treasury has room for.</summary>
        public AlliancePriceTriple Fit(AlliancePriceTriple gain)
        {
            // With a limit of 100 and 90 held, a gain of 30 becomes 10. With 110 held the room
            // counts as 0, so nothing held is taken away.
            var (rules, held) = (Parameters.Current, alliance.Currencies);
            return new(
                Math.Min(gain.Notebooks, Math.Max(0, rules.AllianceCurrencyNotebook.MaxAmount - held.Notebooks)),
                Math.Min(gain.Phones, Math.Max(0, rules.AllianceCurrencyPhone.MaxAmount - held.Phones)),
                Math.Min(gain.Laptops, Math.Max(0, rules.AllianceCurrencyLaptop.MaxAmount - held.Laptops)));
        }
    }
}
