namespace World.Prices;

/// <summary>Something that a company can take. Prices and worth are in notes.</summary>
/// <param name="Shelf">Where the player finds it, and what it is paid with.</param>
/// <param name="Gives">The player's gain, in words.</param>
/// <param name="Worth">The value to the company.</param>
public sealed record Offer(string Shelf, string Gives, float Price, float Worth)
{
    /// <summary>Offers of one kind on one shelf are neighbours. Most things are a kind of their own.</summary>
    public string Kind { get; init; } = Gives;

    public float Amount { get; init; } = 1;
    public QelTimespan Time { get; init; }

    /// <summary>Lorries could do the same. That is the game, so this must stay a treat.</summary>
    public bool SparesLorries { get; init; }

    /// <summary>Whoever takes the neighbour, several times if need be, has at least as much for less, or more for as much.</summary>
    public bool IsBeatenBy(Offer neighbour)
    {
        if (neighbour == this || neighbour.Shelf != Shelf || neighbour.Kind != Kind) return false;
        var times = Math.Ceiling(Amount / neighbour.Amount) * (Time.IsPositive ? Math.Ceiling(Time / neighbour.Time) : 1);
        return times * neighbour.Price < Price || times == 1 && neighbour.Price == Price && (neighbour.Amount, neighbour.Time) != (Amount, Time);
    }
}
