/*
 * Turns a SocialData into plain lists of IDs, with the profiles beside them so that names and
 * levels can be shown after loading. The SocialData constructor reads the lists back and takes a
 * missing one as empty.
 */
using Simulation.Players;

namespace Simulation.Friends;

public sealed partial class SocialData
{
    /// <summary>Players are named by their IDs.</summary>
    public sealed class Serialized
    {
        /// <summary>Earlier name of <see cref="BlocksOut"/>; only read.</summary>
        public List<string>? Blocked;

        public List<string>? BlocksIn;
        public List<string>? BlocksOut;
        public List<string>? InvitesIn;
        public List<string>? InvitesOut;
        public List<string>? InvitesOutAccepted;
        public List<ProfileInfo.Serialized>? ProfileInfos;

        public Serialized() { }

        public Serialized(SocialData data)
        {
            (BlocksIn, BlocksOut) = ([.. data.BlocksIn], [.. data.BlocksOut.Keys]);
            (InvitesIn, InvitesOut, InvitesOutAccepted) = ([.. data.InvitesIn.Keys], [.. data.InvitesOut.Keys],
                [.. data.InvitesOutAccepted.Keys]);
            // Players who appear only in BlocksIn get no entry, because Profiles leaves that set
            // out.
            ProfileInfos = [.. data.Profiles.Select(profile => new ProfileInfo.Serialized(profile))];
        }
    }
}
