using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>Tokens are earned up to a limit, but may be bought beyond it.</summary>
public sealed partial class PlayerData
{
    public void AddToken(PlayerToken token, bool isPurchase)
    {
        var amount = token.Amount;
        if (!isPurchase) CheckTokenLimit(token.Amount, token.Type, out amount);
        ChangeTokens(token.Type, amount);
    }

    /// <summary>Whether there is room for less than that.</summary>
    /// <param name="addition">The tokens to add.</param>
    /// <param name="tokenType">The kind of tokens.</param>
    /// <param name="delta">The number that can be added.</param>
    public bool CheckTokenLimit(int addition, PlayerToken.TokenType tokenType, out int delta)
    {
        Tokens.TryAdd(tokenType, 0);
        var levelInfo = Sandbox is { Seaports: [var seaport] } ? seaport.LevelInfo : Parameters.Current.SeaportInfo.LevelInfos[0];
        var room = (long)levelInfo.PlayerVoyageTokensMaximum - Tokens[tokenType];
        if (tokenType == PlayerToken.TokenType.Voyage && addition > room)
        {
            delta = (int)Math.Max(0, room);
            return true;
        }
        if (IsClient) Presenters.Players.TokensChanged();
        delta = addition;
        return false;
    }

    /// <summary>Adds an amount, up to the limit, or takes a negative one.</summary>
    public void ModifyTokens(PlayerToken playerToken)
    {
        if (playerToken.Amount > 0) AddToken(playerToken, false);
        else ChangeTokens(playerToken.Type, playerToken.Amount);
    }

    public void PayWithToken(PlayerToken token) => ChangeTokens(token.Type, -token.Amount);

    private void ChangeTokens(PlayerToken.TokenType type, int change)
    {
        Tokens[type] = int.CreateSaturating((long)Tokens.GetValueOrDefault(type) + change);
        if (IsClient) Presenters.Players.TokensChanged();
    }
}
