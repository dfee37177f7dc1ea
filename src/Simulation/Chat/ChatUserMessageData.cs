/*
 * Holds what one player wrote together with his profile, and gives the text back unchanged,
 * without any localization.
 */
using Simulation.Players;

namespace Simulation.Chat;

/// <summary>A line that somebody has written.</summary>
public sealed partial class ChatUserMessageData(ProfileInfo profile, string message) : ChatMessageData
{
    public ProfileInfo Profile { get; } = profile;
    public override IEnumerable<ProfileInfo> Profiles => [Profile];

    public override string GetMessage() => message;
}
