namespace Client.Services.Platform;

/// <summary>A link to be shortened, the campaign that it counts for, and what a preview of it says.</summary>
public sealed record DynamicLinkRequest(string Link, string Source, string Medium, string Campaign, string Title, string Description);
