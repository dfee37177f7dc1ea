/*
 * Sorts the link that the program was started with into an invitation, a message or neither.
 * LaunchAddress gives the link only if it fits one of two strict patterns, and ListenForMessages
 * hands it to the matching callback before it returns. No link is shortened: a request gets its
 * own link back.
 */
using System.Text.RegularExpressions;
using Engine.Application;

namespace Client.Services.Platform.Local;

/// <summary>The one way in for a link is the command line. Whoever wrote it is a stranger, so only the two known forms count.</summary>
internal sealed partial class LaunchLinks : ILinkService
{
    private const int LongestLink = 200;

    public string LaunchAddress => App.LaunchAddress is { } link && (IsInvitation(link) || ReadMessage(link) is not null) ? link : "";

    [GeneratedRegex(@"\Avelora://invite\?referrer=[A-Z0-9]{6,10}&type=[a-z]{1,20}\z")]
    private static partial Regex InvitationForm { get; }

    /// <summary>
    /// A trailing &amp; spoils the match, while an empty value, as in "Reason=", is allowed.
    /// </summary>
    [GeneratedRegex(@"\Avelora://open\?(?:(?<key>DeepLink|Reason|Variant)=(?<value>[A-Za-z0-9_./-]*)(?:&(?!\z)|\z))+\z")]
    private static partial Regex MessageForm { get; }

    /// <summary>Nothing is registered with the system, so none comes later.</summary>
    public void ListenForDeepLinks(Action<string> received) { }

    public void ListenForMessages(Action<Uri> dynamicLink, Action<PushMessage?> message, Action<string> token)
    {
        if (App.LaunchAddress is not { } link) return;

        if (IsInvitation(link)) dynamicLink(new(link));
        else if (ReadMessage(link) is { } opened) message(opened);
        else Engine.Logs.Log.Warning("The link is none of this game's, and is left out.");
    }

    public Task<ShortLink> GetShortLinkAsync(DynamicLinkRequest request) => Task.FromResult(new ShortLink(request.Link, []));

    private static bool IsInvitation(string link) => InvitationForm.IsMatch(link);

    private static PushMessage? ReadMessage(string link)
    {
        // The length is tested first, so the repeated group never has to run over a long text.
        if (link.Length > LongestLink || MessageForm.Match(link) is not { Success: true } match) return null;

        Dictionary<string, string> data = [];
        // Both groups capture once per pair, so Zip joins each key to its own value. A key that
        // comes twice makes the whole link count as no message.
        foreach (var (key, value) in match.Groups["key"].Captures.Zip(match.Groups["value"].Captures))
            if (!data.TryAdd(key.Value, value.Value)) return null;
        return new(NotificationOpened: true, data);
    }
}
