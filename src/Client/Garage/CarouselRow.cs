using Client.Interface.Lists;

namespace Client.Garage;

/// <summary>The content of a shop's card: a type, or one of the player's own of that type.</summary>
public abstract class CarouselRow : ISelectable
{
    public int Index { get; set; }

    /// <summary>Which of the owned ones the card shows; -1 for the type itself.</summary>
    public int SubIndex { get; set; } = -1;

    /// <summary>An unlock waits for the server.</summary>
    public bool IsPending { get; set; }
    public bool IsSelected { get; set; }
    public int OwnedCount => Owned?.Count ?? 0;

    /// <summary>None until a card has shown the row; it begins with the last of them.</summary>
    protected IReadOnlyList<object>? Owned
    {
        get;
        set
        {
            if (field is null) SubIndex = (value?.Count ?? 0) - 1;
            field = value;
        }
    }
}
