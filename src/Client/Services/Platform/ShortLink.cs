/*
 * Pairs a link's address with warnings; LaunchLinks gives an empty list.
 */
namespace Client.Services.Platform;

public sealed record ShortLink(string Address, IReadOnlyList<string> Warnings);
