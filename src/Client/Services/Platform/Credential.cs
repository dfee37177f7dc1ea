namespace Client.Services.Platform;

/// <summary>A user who has signed in. A mere password tells nothing but the ID. No record, so that it never prints what it holds.</summary>
public sealed class Credential(string userId)
{
    public string UserId { get; } = userId;
    public string? Email { get; init; }
    public byte[] IdentityToken { get; init; } = [];
    public byte[] AuthorizationCode { get; init; } = [];
    public (string Default, string Abbreviated, string Short)? PersonName { get; init; }
}
