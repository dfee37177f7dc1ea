/*
 * Works out in the constructor how the author of a line relates to the player. The result is
 * fixed, so a line must be wrapped again to reflect a new friendship.
 */
using Client.Interface.Lists;
using Simulation.Chat;
using Simulation.Players;

namespace Client.Chat;

/// <summary>A line of the chat as the player sees it.</summary>
public sealed class UIChatMessageData : ISelectable
{
    /// <param name="data">The line.</param>
    /// <param name="index">0 for the newest.</param>
    public UIChatMessageData(ChatMessageData data, int index)
    {
        (Data, Index) = (data, index);
        // Other lines have no author and keep the default border, no logo and both flags false.
        if (data is not ChatUserMessageData { Profile: var author }) return;

        var player = PlayerData.Client!;
        IsSelf = author.ID == player.ID;
        // The player himself is ruled out first, so IsSelf and IsFriend are never both true.
        IsFriend = !IsSelf && player.FriendsAndI.Exists(friend => friend.PlayerID == author.ID);
        (Logo, Border) = IsSelf ? (player.CompanyLogo, player.Border) : (author.CompanyLogo, author.Border);
    }

    public ChatMessageData Data { get; }
    public int Index { get; }
    public ProfileBorder Border { get; } = ProfileBorder.Default;
    public CompanyLogoData? Logo { get; }
    public bool IsFriend { get; }
    public bool IsSelf { get; }
    public bool IsSelected { get; set; }
}
